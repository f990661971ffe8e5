/**
 * Returns only the fields that the customer has changed in a form. The other fields may have been changed elsewhere
 * since the form was opened.
 */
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
