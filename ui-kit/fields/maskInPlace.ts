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
  field.value = text;
  // Put the cursor after `beforeCursor`. The old position can be wrong, because the mask adds or removes characters.
  let cursor = beforeCursor.length;
  // A full field can ignore a typed digit. Then put the cursor back to where it was before the digit was typed.
  if (!text.startsWith(beforeCursor)) cursor = text.length - (value.length - selectionStart);
  // After the Delete key, move the cursor past separators. The mask inserts a deleted separator again, so the cursor
  // would never get past it.
  if (typing instanceof InputEvent && typing.inputType === 'deleteContentForward') {
    while (cursor < text.length && mask(text.slice(0, cursor) + text.slice(cursor + 1)) === text) cursor++;
  }
  field.setSelectionRange(cursor, cursor);
}
