/**
 * A browser puts the cursor at the end of a field whose text is replaced. Masking the text right away, with the cursor
 * behind the same digit, lets a customer mend the middle of a number.
 */
export function maskInPlace(field: unknown, typing: object, mask: (text: string) => string): void {
  if (!(field instanceof HTMLInputElement)) return;
  const { value, selectionStart } = field;
  if (selectionStart === null || selectionStart === value.length) return;

  field.value = mask(value);
  let cursor = mask(value.slice(0, selectionStart)).length;
  // The mask puts a deleted separator back, so the Delete key would stick in front of it.
  if (typing instanceof InputEvent && typing.inputType === 'deleteContentForward') {
    cursor += Math.max(0, field.value.slice(cursor).search(/\d/));
  }
  field.setSelectionRange(cursor, cursor);
}
