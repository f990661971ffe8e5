/** Use it before a spread, where `undefined` would override other values. */
export function definedOnly<Values extends object>(values: Values): Partial<Values>;
export function definedOnly(values: object): object {
  return Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined));
}
