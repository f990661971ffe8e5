import type { PricedLine } from '../../domain/records/tally';

const lineOf = (line: PricedLine, known: PricedLine | undefined): PricedLine => ({
  ...known,
  ...line,
  modifierGroups: line.modifierGroups?.length ? line.modifierGroups : known?.modifierGroups,
  childItems: withKnownLines(line.childItems, known?.childItems),
});

const hasToppings = ({ modifierGroups }: PricedLine) =>
  !!modifierGroups?.some(({ modifiers }) => modifiers?.some(({ quantity }) => quantity > 0));

/** An order's lines as an answer has them, with what only the phone knows of them. An empty list tells nothing. */
export function withKnownLines(lines?: PricedLine[], known?: PricedLine[]): PricedLine[] | undefined {
  if (!lines?.length) return known ?? lines;
  const tellsToppings = lines.some(hasToppings);
  const left = [...(known ?? [])];
  return lines.map((line) => {
    const same = left.filter(({ productId }) => productId === line.productId);
    // One dish may stand in several lines, and the answer may have them in another order.
    const alike = tellsToppings ? same.find((other) => hasToppings(other) === hasToppings(line)) : undefined;
    const match = alike ?? same[0];
    if (match) left.splice(left.indexOf(match), 1);
    return lineOf(line, match);
  });
}
