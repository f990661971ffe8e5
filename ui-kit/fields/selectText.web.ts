/** The browser places the cursor only after the field has got the focus. On a busy page, a key can come even before that. */
export function selectText(field: unknown): void {
  if (!(field instanceof HTMLInputElement)) return;

  const select = () => {
    clearTimeout(timer);
    removeEventListener('keydown', select, true);
    if (document.activeElement !== field) return;
    field.select();
    field.addEventListener('mousedown', unselect, { once: true });
  };
  const timer = setTimeout(select);
  addEventListener('keydown', select, true);
}

/** Lets the second touch place the cursor. On a selected text, it would only show the selection's handles. */
function unselect({ currentTarget: field }: Event) {
  if (!(field instanceof HTMLInputElement) || field.selectionStart === field.selectionEnd) return;
  field.setSelectionRange(field.value.length, field.value.length);
}
