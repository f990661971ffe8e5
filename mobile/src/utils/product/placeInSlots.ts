import { type ChildLine, type FilledChildSlot, type FilledSlotEntry, getFlatProducts } from '@corvane/core';

/** An item of a combo, with the place of its slot in the menu from which it was chosen. Null stands for a slot left empty. */
type Placed = { position: number; item: ChildLine | null };

/** What the slot offers for an item: the same, or else another size of it. */
export function offerFor(item: ChildLine, slot?: FilledChildSlot): FilledSlotEntry | undefined {
  const offered = getFlatProducts(slot && [slot]);
  const isSize = ({ relatedProducts }: FilledSlotEntry) => relatedProducts?.includes(item.productId);
  return offered.find(({ id }) => id === item.productId) ?? offered.find(isSize);
}

/**
 * The latest choice for each slot, by the slot's position. Another restaurant may have the slots in another order, so an item that its
 * own slot doesn't offer looks for one that does.
 */
export function placeInSlots<Choice extends Placed>(
  choices: readonly Choice[],
  slots: readonly FilledChildSlot[],
): Map<number, Choice> {
  const placed = new Map<number, Choice>();
  const latestFirst = [...choices].reverse();
  const isFor = ({ item }: Choice, position: number) =>
    position < slots.length && !placed.has(position) && (!item || !!offerFor(item, slots[position]));
  for (const choice of latestFirst) {
    if (isFor(choice, choice.position)) placed.set(choice.position, choice);
  }
  for (const choice of latestFirst) {
    if (!choice.item || offerFor(choice.item, slots[choice.position])) continue;
    const position = slots.findIndex((_, at) => isFor(choice, at));
    if (position >= 0) placed.set(position, choice);
  }
  return placed;
}
