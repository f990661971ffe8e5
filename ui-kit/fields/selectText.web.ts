/** The browser places the cursor only after the field has got the focus. On a busy page, a key can come even before that. */
export function selectText(field: unknown): void {
  if (!(field instanceof HTMLInputElement)) return;

  const select = () => {
    clearTimeout(timer);
    removeEventListener('keydown', select, true);
    if (document.activeElement === field) field.select();
  };
  const timer = setTimeout(select);
  addEventListener('keydown', select, true);
}
