/**
 * Selects the text of a field that has just got the focus. The browser sets the cursor after the focus event, so this
 * waits for the next task, or for a key that comes sooner.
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
