/** "(312) 555-0100" becomes "3125550100". Returns a value that isn't a string unchanged. */
export function replaceFormattedPhoneNumber<Value>(value: Value): Exclude<Value, string> | string;
export function replaceFormattedPhoneNumber(value: unknown) {
  return typeof value === 'string' ? value.replace(/[-() ]/g, '') : value;
}

/** Removes accents, the signs ®, © and ™, tildes and typographic apostrophes. */
export const removeSpecialCharacters = (text = '') => text.normalize('NFD').replace(/[\u0300-\u036f]|[®©™~’]/g, '');
