function shiftPoint(value: number, places: number): number {
  const [digits, exponent = 0] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}

/** Rounds to cents, half a cent up: 1.005 becomes 1.01, although its binary value is slightly less. */
export function roundToCents(amount: number): number {
  const cents = Math.round(amount * 100);
  const isFarFromHalfCent = Math.abs(amount * 100 - cents) < 0.49;
  // `+ 0` turns -0 into 0. React and Jest compare values with `Object.is`, which treats -0 and 0 as different.
  if (isFarFromHalfCent) return cents / 100 + 0;
  return shiftPoint(Math.round(shiftPoint(amount, 2)), -2);
}

/** Formats a number with two decimals. Anything else, such as `undefined` or the string "12.5", becomes "0.00". */
export const roundPriceToString = (value: unknown): string =>
  typeof value === 'number' && Number.isFinite(value) ? roundToCents(value).toFixed(2) : '0.00';

export const inDollars = (amount: number | undefined): string => `$${roundPriceToString(amount)}`;
