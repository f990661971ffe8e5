import type { PricedLine } from '../../domain/records/tally';

/** An empty list tells nothing. */
const toppingsOf = (line?: PricedLine) => (line?.modifierGroups?.length ? line.modifierGroups : undefined);

/** An order's lines as an answer has them, with what only the phone knows of them. */
export function withKnownLines(lines?: PricedLine[], known?: PricedLine[]): PricedLine[] | undefined {
  if (!lines?.length) return known ?? lines;
  const left = [...(known ?? [])];
  return lines.map((line) => {
    const isSameDish = ({ productId }: PricedLine) => productId === line.productId;
    const ofDish = left.filter(isSameDish);
    const own = ofDish.find(({ lineItemId }) => lineItemId === line.lineItemId) ?? ofDish[0];
    if (own) left.splice(left.indexOf(own), 1);
    // An answer that names the toppings of one burger would name those of the other, too.
    const isPlain = lines.filter(isSameDish).some(toppingsOf);
    return {
      ...own,
      ...line,
      modifierGroups: toppingsOf(line) ?? (isPlain ? undefined : toppingsOf(own)),
      childItems: withKnownLines(line.childItems, own?.childItems),
    };
  });
}
