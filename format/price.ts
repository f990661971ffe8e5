function shiftPoint(value: number, places: number): number {
  const [digits, exponent = 0] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}

/** Rounds the decimal digits, halves up: 1.005 gives 1.01, although the nearest binary number lies below the half. */
export const roundToCents = (amount: number): number => shiftPoint(Math.round(shiftPoint(amount, 2)), -2);

/** Two decimals and no currency sign. Anything but a number, a numeric text included, gives "0.00". */
export const roundPriceToString = (value: unknown): string =>
  typeof value === 'number' && Number.isFinite(value) ? roundToCents(value).toFixed(2) : '0.00';
