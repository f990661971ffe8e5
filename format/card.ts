/** Returns a card number (not a name) with only the last four digits visible: "************1111". */
export const getMaskedLongNameForCard = (cardNumber = ''): string => `${'*'.repeat(12)}${cardNumber.slice(-4)}`;
