/**
 * Returns a copy without the fields that are `undefined`. If the copy is spread into another object, they can't
 * override anything there.
 */
export function definedOnly<Values extends object>(values: Values): Partial<Values>;
export function definedOnly(values: object): object {
  return Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined));
}
