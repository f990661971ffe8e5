import type { BagLine } from '../../domain/records/bagLine';

/**
 * A discount's answer rewrites the bag, but leaves out some lines, such as those marked for removal. Each of them stays below
 * the lines that it followed, because the customer looks for it there. Gives all lines.
 */
export function keepInPlace(
  leftOut: readonly BagLine[],
  rewritten: readonly BagLine[],
  bagLines: readonly BagLine[],
): BagLine[] {
  const leftOutIds = leftOut.map(({ lineItemId }) => lineItemId);

  /** The answer can split lines and number them anew. A new one came from a line of the same product. */
  function formerPlaceOf({ lineItemId, productId }: BagLine): number {
    const sameProduct = bagLines.filter((line) => line.productId === productId);
    const origin =
      sameProduct.find((line) => line.lineItemId === lineItemId) ??
      sameProduct.find((line) => !leftOutIds.includes(line.lineItemId));
    return origin ? bagLines.indexOf(origin) : -1;
  }

  const lines = [...rewritten];
  for (const line of leftOut) {
    const place = formerPlaceOf(line);
    lines.splice(lines.findLastIndex((other) => formerPlaceOf(other) <= place) + 1, 0, line);
  }
  return lines;
}
