/** Guests type these in at checkout. For members, they come from the profile. */
export const CONTACT_FIELDS = ['lastName', 'firstName', 'email', 'phoneNumber'] as const;

export type ContactField = (typeof CONTACT_FIELDS)[number];
export type ContactDetails = Record<ContactField, string>;

/** Such as `{ lastName: 'Smith', … }`. */
export const mapContactFields = <Value>(read: (field: ContactField) => Value) =>
  Object.fromEntries(CONTACT_FIELDS.map((field) => [field, read(field)])) as Record<ContactField, Value>;
