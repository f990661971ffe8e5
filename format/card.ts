/** Returns a masked card number, which shows only the last four digits: "************1111". */
export const getMaskedLongNameForCard = (cardNumber = ''): string => `${'*'.repeat(12)}${cardNumber.slice(-4)}`;
