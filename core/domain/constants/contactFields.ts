/**
 * The fields of an order with the customer's contact details. Guests type in these details at checkout. For members,
 * the app reads them from the profile.
 */
export const CONTACT_FIELDS = ['lastName', 'firstName', 'email', 'phoneNumber'] as const;

export type ContactField = (typeof CONTACT_FIELDS)[number];
export type ContactDetails = Record<ContactField, string>;

/** Returns an object with the result of `read` for each contact field, such as `{ lastName: 'Smith', … }`. */
export const mapContactFields = <Value>(read: (field: ContactField) => Value) =>
  Object.fromEntries(CONTACT_FIELDS.map((field) => [field, read(field)])) as Record<ContactField, Value>;
