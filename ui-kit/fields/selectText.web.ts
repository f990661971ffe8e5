/** Selects the text of a field that has just got the focus. */
export function selectText(field: unknown): void {
  if (!(field instanceof HTMLInputElement)) return;

  const select = () => {
    clearTimeout(timer);
    removeEventListener('keydown', select, true);
    if (document.activeElement === field) field.select();
  };
  // Wait, because the browser sets the cursor after the focus event, which would undo the selection.
  const timer = setTimeout(select);
  // If a key is pressed before the timer ends, select the text at once, so that the key replaces it.
  addEventListener('keydown', select, true);
}
