/**
 * Selects the text of a field that has just got the focus. The browser sets the cursor after the focus event, which
 * would undo the selection. So the text is selected in the next task, or before the next typed key if that comes
 * sooner.
 */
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
