/** A missing amount counts as 0. */
export const sumOf = <Item>(items: readonly Item[] | undefined, amountOf: (item: Item) => number | null | undefined) =>
  (items ?? []).reduce((sum, item) => sum + (amountOf(item) ?? 0), 0);

/** If two items have the same key, the later one wins. */
export const keyedBy = <Item>(items: readonly Item[], keyOf: (item: Item) => string): Record<string, Item> =>
  Object.fromEntries(items.map((item) => [keyOf(item), item]));

export function intersectWith<First, Second>(
  first: readonly First[] = [],
  second: readonly Second[] = [],
  matches: (first: First, second: Second) => boolean = Object.is,
): First[] {
  return first.filter((item) => second.some((other) => matches(item, other)));
}
