/** Leaves out unchanged fields, because sending them could overwrite newer values on the server. */
export function changedFields<Values extends Record<string, string | undefined>>(
  values: Values,
  shown: Values,
): Partial<Values> {
  const changes: Partial<Values> = { ...values };
  for (const name in changes) {
    if (changes[name] === shown[name]) delete changes[name];
  }
  return changes;
}
