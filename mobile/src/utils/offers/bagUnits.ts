import { LINE_ID_STEP } from '@corvane/core';

/** One unit of a line, with a line id of its own. */
export type BagUnit<Item> = { item: Item; lineId: number };

/**
 * Splits the items into single units, with the line ids 101, 201, 301 and so on. The ids in between are for the items
 * of a combo. A hundred that contains one of the `reservedIds` is skipped: if 203 is reserved, no unit gets the id 201.
 */
export function splitOrderItems<Item>(
  items: readonly Item[],
  quantityOf: (item: Item) => number,
  reservedIds: readonly number[] = [],
  toUnitItem: (item: Item) => Item = (item) => item,
): BagUnit<Item>[] {
  const blocked = new Set(reservedIds.map((id) => Math.floor(id / LINE_ID_STEP)));
  let number = 0;
  const nextId = () => {
    do number += 1;
    while (blocked.has(number));
    return number * LINE_ID_STEP + 1;
  };
  return items.flatMap((item) =>
    Array.from({ length: quantityOf(item) }, () => ({ item: toUnitItem(item), lineId: nextId() })),
  );
}

/**
 * Returns the units of these products, or all units if there are no `productIds`. The cheapest come first, and units
 * without a price last.
 */
export function selectDiscountedBagItems<Item, Unit extends BagUnit<Item>>(
  units: readonly (Unit & BagUnit<Item>)[],
  priceOf: (item: Item) => number | undefined,
  productIdOf: (item: Item) => string,
  productIds: readonly string[] = [],
): Unit[] {
  const wanted = new Set(productIds);
  const rankOf = ({ item }: BagUnit<Item>) => priceOf(item) ?? Number.MAX_VALUE;
  return units
    .filter(({ item }) => wanted.size === 0 || wanted.has(productIdOf(item)))
    .sort((a, b) => rankOf(a) - rankOf(b));
}
