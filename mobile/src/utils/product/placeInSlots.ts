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
 * own slot doesn't offer looks for one that does. A slot is left empty only if no item has its place there.
 */
export function placeInSlots<Choice extends Placed>(
  choices: readonly Choice[],
  slots: readonly FilledChildSlot[],
): Map<number, Choice> {
  const placed = new Map<number, Choice>();
  function place(choice: Choice, position: number) {
    if (slots[position] && !placed.has(position)) placed.set(position, choice);
  }
  const isOfferedIn = ({ item }: Choice, position: number) => !!item && !!offerFor(item, slots[position]);

  const latestFirst = [...choices].reverse();
  const own = latestFirst.filter((choice) => isOfferedIn(choice, choice.position));
  const moved = latestFirst.filter((choice) => choice.item && !own.includes(choice));
  const empty = latestFirst.filter(({ item }) => !item);
  for (const choice of own) place(choice, choice.position);
  for (const choice of moved) {
    place(
      choice,
      slots.findIndex((_, position) => !placed.has(position) && isOfferedIn(choice, position)),
    );
  }
  for (const choice of empty) place(choice, choice.position);
  return placed;
}
