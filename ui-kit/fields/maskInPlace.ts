/**
 * Formats a browser's text field, and keeps the cursor in its place. React's own update would move the cursor to the
 * end.
 */
export function maskInPlace(field: unknown, typing: object, mask: (text: string) => string): void {
  if (!(field instanceof HTMLInputElement)) return;
  const { value, selectionStart } = field;
  // Do nothing if the cursor is at the end, because React's update leaves the cursor at the end.
  if (selectionStart === null || selectionStart === value.length) return;

  const text = mask(value);
  const beforeCursor = mask(value.slice(0, selectionStart));
  field.value = text;
  // Use the length after formatting, because the mask can add or remove characters before the cursor.
  let cursor = beforeCursor.length;
  // If a full field ignores a typed digit, `beforeCursor` is too long. Then calculate the position from the unchanged
  // text after the cursor.
  if (!text.startsWith(beforeCursor)) cursor = text.length - (value.length - selectionStart);
  // After the Delete key, move the cursor past separators. The mask inserts a deleted separator again, so the cursor
  // would never get past it.
  if (typing instanceof InputEvent && typing.inputType === 'deleteContentForward') {
    while (cursor < text.length && mask(text.slice(0, cursor) + text.slice(cursor + 1)) === text) cursor++;
  }
  field.setSelectionRange(cursor, cursor);
}
