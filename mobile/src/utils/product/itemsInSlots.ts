import { type ChildSlot, getFlatProducts, type MenuProducts } from '@corvane/core';

// A combo's items stand in the order of its slots. Another restaurant's combo may have its drink first, or a slot more.

type Slot = Pick<ChildSlot, 'products'>;
type Item = { productId: string };

const offers = (slot: Slot | undefined, { productId }: Item) =>
  !!slot && getFlatProducts([slot]).some(({ id }) => id === productId);

/** The item for each slot, or none where the slot doesn't offer any of these. */
export function itemsBySlot<Chosen extends Item>(items: readonly Chosen[], slots: readonly Slot[]) {
  const left = items.filter((item, position) => !offers(slots[position], item));
  return slots.map((slot, position): Chosen | undefined => {
    const own = items[position];
    if (own && offers(slot, own)) return own;
    const moved = left.find((item) => offers(slot, item));
    if (moved) left.splice(left.indexOf(moved), 1);
    return moved;
  });
}

/** All the items in the order of these slots. What none of them offers takes the places that are left. */
export function inSlotOrder<Chosen extends Item>(items: readonly Chosen[], slots: readonly Slot[] = []): Chosen[] {
  const placed = itemsBySlot(items, slots);
  const others = items.filter((item) => !placed.includes(item));
  const ordered = [...placed.map((item) => item ?? others.shift()), ...others];
  const filled = ordered.slice(0, items.length).flatMap((item) => item ?? []);
  return filled.length === items.length ? filled : [...items];
}

/** The slots of a combo in the bag for which it has no item, as its restaurant had fewer. */
export const unfilledSlots = (
  { productId, childItems = [] }: { productId: string; childItems?: readonly unknown[] },
  products?: MenuProducts,
): ChildSlot[] => (childItems.length > 0 ? (products?.[productId]?.childProducts?.slice(childItems.length) ?? []) : []);
