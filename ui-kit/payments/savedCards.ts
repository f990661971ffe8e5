/** As the back end sends it. A year can have two or four digits. */
export type ExpiryPart = number | string;

/** A card is valid until the end of its month. */
export function checkIsCardExpired(month?: ExpiryPart, year?: ExpiryPart, today = new Date()): boolean {
  const thisYear = today.getFullYear();
  const fullYear = Number(year) < 100 ? thisYear - (thisYear % 100) + Number(year) : Number(year);
  return fullYear < thisYear || (fullYear === thisYear && Number(month) < today.getMonth() + 1);
}

const twoDigits = (part: ExpiryPart) => String(Number(part) % 100).padStart(2, '0');

/** Such as "05/27" for May 2027, or "" if a part is missing. */
export const formatExpiry = (month?: ExpiryPart, year?: ExpiryPart) =>
  month === undefined || year === undefined ? '' : `${twoDigits(month)}/${twoDigits(year)}`;

/** "XXXXXXXXXXXX4242" and "4242" both become "****4242". */
export function formatCardNumber(maskedNumber = ''): string {
  if (maskedNumber.length === 4) return `****${maskedNumber}`;
  return maskedNumber.slice(Math.floor(maskedNumber.length / 2)).replace(/x/gi, '*');
}
