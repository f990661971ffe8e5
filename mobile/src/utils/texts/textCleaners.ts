/**
 * Removes spaces, hyphens and parentheses from a phone number: "(312) 555-0100" → "3125550100". A value that isn't a
 * string is returned unchanged.
 */
export function replaceFormattedPhoneNumber<Value>(value: Value): Exclude<Value, string> | string;
export function replaceFormattedPhoneNumber(value: unknown) {
  return typeof value === 'string' ? value.replace(/[-() ]/g, '') : value;
}

/** Removes accents ("é" → "e"), the signs ®, © and ™, tildes and typographic apostrophes. */
export const removeSpecialCharacters = (text = '') => text.normalize('NFD').replace(/[\u0300-\u036f]|[®©™~’]/g, '');
