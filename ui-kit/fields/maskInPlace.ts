/**
 * A browser puts the cursor at the end of a field whose text is replaced. Masking the text right away, with the cursor
 * behind the same digit, lets a customer mend the middle of a number.
 */
export function maskInPlace(field: unknown, typing: object, mask: (text: string) => string): void {
  if (!(field instanceof HTMLInputElement)) return;
  const { value, selectionStart } = field;
  if (selectionStart === null || selectionStart === value.length) return;

  const text = mask(value);
  const beforeCursor = mask(value.slice(0, selectionStart));
  field.value = text;
  // A key that the mask refuses leaves the cursor where it was. Too many digits of a phone number stay as they were typed.
  let cursor = text.startsWith(beforeCursor) ? beforeCursor.length : selectionStart - value.length + text.length;
  // The mask puts a deleted separator back, so the Delete key would stick in front of it.
  if (typing instanceof InputEvent && typing.inputType === 'deleteContentForward') {
    while (cursor < text.length && mask(text.slice(0, cursor) + text.slice(cursor + 1)) === text) cursor++;
  }
  field.setSelectionRange(cursor, cursor);
}
