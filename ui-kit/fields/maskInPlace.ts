/**
 * A browser puts the cursor at the end of a field whose text is replaced. Masking the text right away, with the cursor
 * behind the same digit, lets a customer mend the middle of a number.
 */
export function maskInPlace(field: unknown, mask: (text: string) => string): void {
  if (!(field instanceof HTMLInputElement)) return;
  const { value, selectionStart } = field;
  if (selectionStart === null || selectionStart === value.length) return;

  const cursor = mask(value.slice(0, selectionStart)).length;
  field.value = mask(value);
  field.setSelectionRange(cursor, cursor);
}
