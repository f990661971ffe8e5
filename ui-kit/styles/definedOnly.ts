/** Removes fields with the value `undefined`, so that they don't override anything when the object is spread. */
export function definedOnly<Values extends object>(values: Values): Partial<Values>;
export function definedOnly(values: object): object {
  return Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined));
}
