/**
 * The contact details of an order. The guest's form, its error messages, the pay buttons, and the requests for an order
 * and its price all use this list.
 */
export const CONTACT_FIELDS = ['lastName', 'firstName', 'email', 'phoneNumber'] as const;

export type ContactField = (typeof CONTACT_FIELDS)[number];
export type ContactDetails = Record<ContactField, string>;

/** Returns a record with the result of `read` for each contact field. */
export const mapContactFields = <Value>(read: (field: ContactField) => Value) =>
  Object.fromEntries(CONTACT_FIELDS.map((field) => [field, read(field)])) as Record<ContactField, Value>;
