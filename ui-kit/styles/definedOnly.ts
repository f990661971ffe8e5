/** Drops the members without a value, so that laying the record over another one erases nothing. */
export function definedOnly<Values extends object>(values: Values): Partial<Values>;
export function definedOnly(values: object): object {
  return Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined));
}
