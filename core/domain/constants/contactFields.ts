/**
 * What an order tells about the person it is for. The guest's form, the pay buttons, the words for what is missing and
 * both requests go by this list.
 */
export const CONTACT_FIELDS = ['lastName', 'firstName', 'email', 'phoneNumber'] as const;

export type ContactField = (typeof CONTACT_FIELDS)[number];
export type ContactDetails = Record<ContactField, string>;

/** A record with a value for each contact field. */
export const mapContactFields = <Value>(read: (field: ContactField) => Value) =>
  Object.fromEntries(CONTACT_FIELDS.map((field) => [field, read(field)])) as Record<ContactField, Value>;
