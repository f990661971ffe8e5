/** Returns a card number with only the last four digits visible, such as "************1111". */
export const getMaskedLongNameForCard = (cardNumber = ''): string => `${'*'.repeat(12)}${cardNumber.slice(-4)}`;
