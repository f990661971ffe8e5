import { LINE_ID_STEP } from '@corvane/core';

/** Two colas are two units, each with its own line id. */
export type BagUnit<Item> = { item: Item; lineId: number };

export function splitOrderItems<Item>(
  items: readonly Item[],
  quantityOf: (item: Item) => number,
  /** The ids of other bag lines. The units must not get these ids. */
  reservedIds: readonly number[] = [],
  toUnitItem: (item: Item) => Item = (item) => item,
): BagUnit<Item>[] {
  // If line 201 is a combo, its items use the ids 202 to 299. So block the whole hundred.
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

/** The cheapest units come first. Without `productIds`, returns all units. */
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
