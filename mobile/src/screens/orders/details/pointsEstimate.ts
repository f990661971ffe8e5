/** Ten points for each dollar. Half a point is rounded down. */
function totalToPointsConverter(total: number): number {
  const points = total * 10;
  return points % 1 <= 0.5 ? Math.floor(points) : Math.ceil(points);
}

/** Returns `undefined` if the order is too small, which hides `SignupSection`. */
export function estimatePoints(subTotal: number | undefined = 0, isPerDollar = false): number | undefined {
  if (isPerDollar) return subTotal > 0 ? totalToPointsConverter(subTotal) : undefined;
  return subTotal > 10 ? Math.floor(subTotal / 10) * 100 : undefined;
}
