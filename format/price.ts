function shiftPoint(value: number, places: number): number {
  const [digits, exponent = 0] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}

/** Rounds the decimal digits, halves up: 1.005 gives 1.01, although the nearest binary number lies below the half. */
export function roundToCents(amount: number): number {
  const cents = Math.round(amount * 100);
  // Reading the digits is slow, and matters only near a half. Adding 0 turns -0 into 0.
  if (Math.abs(amount * 100 - cents) < 0.49) return cents / 100 + 0;
  return shiftPoint(Math.round(shiftPoint(amount, 2)), -2);
}

/** Two decimals and no currency sign. Anything but a number, a numeric text included, gives "0.00". */
export const roundPriceToString = (value: unknown): string =>
  typeof value === 'number' && Number.isFinite(value) ? roundToCents(value).toFixed(2) : '0.00';

/** Writes an amount for the customer: "$4.50". */
export const inDollars = (amount: number | undefined): string => `$${roundPriceToString(amount)}`;
