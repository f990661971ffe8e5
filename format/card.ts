export const getMaskedLongNameForCard = (cardNumber = ''): string => `${'*'.repeat(12)}${cardNumber.slice(-4)}`;
