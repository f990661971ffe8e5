/**
 * Formats a browser's text field, and keeps the cursor in its place. React's own update would move the cursor to the
 * end.
 */
export function maskInPlace(field: unknown, typing: object, mask: (text: string) => string): void {
  if (!(field instanceof HTMLInputElement)) return;
  const { value, selectionStart } = field;
  // If the cursor is at the end, let React update the field. React then shows the formatted text, and leaves the cursor
  // at the end.
  if (selectionStart === null || selectionStart === value.length) return;

  const text = mask(value);
  const beforeCursor = mask(value.slice(0, selectionStart));
  const lengthAfterCursor = value.length - selectionStart;
  field.value = text;
  // False, for example, if the field ignores the typed digit because its number is already complete.
  const keepsTextBeforeCursor = text.startsWith(beforeCursor);
  // Compute the cursor's new position. `selectionStart` may be wrong now, because the mask can add or remove characters
  // before the cursor.
  let cursor = keepsTextBeforeCursor ? beforeCursor.length : text.length - lengthAfterCursor;
  // After the Delete key, move the cursor past separators. The mask inserts a deleted separator again, so the cursor
  // would never get past it.
  if (typing instanceof InputEvent && typing.inputType === 'deleteContentForward') {
    while (cursor < text.length && mask(text.slice(0, cursor) + text.slice(cursor + 1)) === text) cursor++;
  }
  field.setSelectionRange(cursor, cursor);
}
