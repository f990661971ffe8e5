/** Formats a browser's text field without moving the cursor to its end, as React's own update would. */
export function maskInPlace(field: unknown, typing: object, mask: (text: string) => string): void {
  if (!(field instanceof HTMLInputElement)) return;
  const { value, selectionStart } = field;
  // If the cursor is at the end, React's own update is right.
  if (selectionStart === null || selectionStart === value.length) return;

  const text = mask(value);
  const beforeCursor = mask(value.slice(0, selectionStart));
  const lengthAfterCursor = value.length - selectionStart;
  field.value = text;
  // False, for example, if the number was already complete, so that the typed digit is ignored.
  const keepsTextBeforeCursor = text.startsWith(beforeCursor);
  // The mask can add or remove characters before the cursor.
  let cursor = keepsTextBeforeCursor ? beforeCursor.length : text.length - lengthAfterCursor;
  // After the Delete key, step over separators, which the mask would insert again.
  if (typing instanceof InputEvent && typing.inputType === 'deleteContentForward') {
    while (cursor < text.length && mask(text.slice(0, cursor) + text.slice(cursor + 1)) === text) cursor++;
  }
  field.setSelectionRange(cursor, cursor);
}
