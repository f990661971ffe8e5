const WHOLE_NUMBER = /^(0|[1-9]\d*)$/;
const AFTER_ALL_NUMBERS = 2 ** 32 - 1;

const rankOf = (id: string) => (WHOLE_NUMBER.test(id) ? Math.min(Number(id), AFTER_ALL_NUMBERS) : AFTER_ALL_NUMBERS);

/** A group is never empty. */
export type Group<Item> = [Item, ...Item[]];

/** The groups are in the order of their first items. */
export function groupByKey<Item>(items: readonly Item[], keyOf: (item: Item) => string): Group<Item>[] {
  const groups = new Map<string, Group<Item>>();
  for (const item of items) {
    const key = keyOf(item);
    const group = groups.get(key);
    if (group) group.push(item);
    else groups.set(key, [item]);
  }
  return [...groups.values()];
}

/** Groups with numeric ids come first, in ascending order. */
export const groupByProductId = <Item extends { productId: string }>(items: readonly Item[]): Group<Item>[] =>
  groupByKey(items, ({ productId }) => productId).sort(([a], [b]) => rankOf(a.productId) - rankOf(b.productId));
