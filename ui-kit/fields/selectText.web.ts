/** For a field that has just got the focus. */
export function selectText(field: unknown): void {
  if (!(field instanceof HTMLInputElement)) return;

  const select = () => {
    clearTimeout(timer);
    removeEventListener('keydown', select, true);
    if (document.activeElement === field) field.select();
  };
  // The browser sets the cursor after the focus event, which would undo the selection.
  const timer = setTimeout(select);
  // A key that is pressed before the timer ends must replace the text.
  addEventListener('keydown', select, true);
}
