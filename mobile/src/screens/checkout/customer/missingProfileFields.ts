type Profile = { firstName?: string; lastName?: string; email?: string };

/** The words for the details that an order needs and the customer has not given. */
export function getMissingProfileFields({ lastName, firstName, email }: Profile, phone?: string): string[] {
  const details = { 'last name': lastName, 'first name': firstName, email, 'phone number': phone };
  return Object.entries(details).flatMap(([words, value]) => (value ? [] : words));
}
