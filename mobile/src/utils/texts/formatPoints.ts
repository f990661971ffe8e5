/** 12345.7 becomes "12,345", or "12,345.70" with decimals. Anything but a finite number becomes "0". */
export function formatPoints(points: unknown, { shouldFormatDecimal = false } = {}): string {
  if (typeof points !== 'number' || !Number.isFinite(points)) return '0';
  const digits = shouldFormatDecimal && !Number.isInteger(points) ? points.toFixed(2) : String(Math.floor(points));
  return digits.replace(/\B(?=(\d{3})+(?!\d))/g, ',');
}
