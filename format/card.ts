/** Masks a card number, and not the cardholder's name. Only the last four digits stay visible: "************1111". */
export const getMaskedLongNameForCard = (cardNumber = ''): string => `${'*'.repeat(12)}${cardNumber.slice(-4)}`;
