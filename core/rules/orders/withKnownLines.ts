import type { PricedLine } from '../../domain/records/tally';

const lineOf = (line: PricedLine, known: PricedLine | undefined): PricedLine => ({
  ...known,
  ...line,
  modifierGroups: line.modifierGroups?.length ? line.modifierGroups : known?.modifierGroups,
  childItems: withKnownLines(line.childItems, known?.childItems),
});

/** An order's lines as an answer has them, with what only the phone knows of them. An empty list tells nothing. */
export function withKnownLines(lines?: PricedLine[], known?: PricedLine[]): PricedLine[] | undefined {
  if (!lines?.length) return known ?? lines;
  const left = [...(known ?? [])];
  return lines.map((line) => {
    const at = left.findIndex(({ productId }) => productId === line.productId);
    return lineOf(line, at < 0 ? undefined : left.splice(at, 1)[0]);
  });
}
