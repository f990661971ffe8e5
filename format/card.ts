/** Hides all digits of a card number but the last four: "************1111". */
export const getMaskedLongNameForCard = (cardNumber = ''): string => `${'*'.repeat(12)}${cardNumber.slice(-4)}`;
