/**
 * Masks a field's value at once, and keeps the cursor after the same digit. Otherwise, browsers move the cursor to the
 * end, and the customer couldn't correct a digit in the middle.
 */
export function maskInPlace(field: unknown, typing: object, mask: (text: string) => string): void {
  if (!(field instanceof HTMLInputElement)) return;
  const { value, selectionStart } = field;
  if (selectionStart === null || selectionStart === value.length) return;

  const text = mask(value);
  const beforeCursor = mask(value.slice(0, selectionStart));
  field.value = text;
  // If the mask has removed what was typed, the cursor returns to its old place.
  let cursor = text.startsWith(beforeCursor) ? beforeCursor.length : selectionStart - value.length + text.length;
  // After the Delete key, move the cursor past separators. The mask inserts a deleted separator again, so the cursor
  // would never get past it.
  if (typing instanceof InputEvent && typing.inputType === 'deleteContentForward') {
    while (cursor < text.length && mask(text.slice(0, cursor) + text.slice(cursor + 1)) === text) cursor++;
  }
  field.setSelectionRange(cursor, cursor);
}
