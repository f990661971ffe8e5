/**
 * Returns only the fields that the customer has changed in a form. If the other fields were sent, too, they would
 * overwrite changes that were made elsewhere since the form was opened.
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
