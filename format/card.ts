/**
 * Returns a masked card number, not a name. The result has twelve asterisks and the last four digits:
 * "************1111".
 */
export const getMaskedLongNameForCard = (cardNumber = ''): string => `${'*'.repeat(12)}${cardNumber.slice(-4)}`;
