/** Returns, for example, "12 34 56 78". */
export const formatOfferCode = (code: string): string => code.replace(/(\d{2})(?=\d)/g, '$1 ');
