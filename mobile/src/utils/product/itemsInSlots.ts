import { type ChildSlot, getFlatProducts } from '@corvane/core';

// Assigns the items of a combo to its slots. A combo's items are saved in the order of its slots. But another
// restaurant may have the slots in another order, or an additional slot.

type Item = { productId: string };
/** An item, and the position of its slot in the menu from which it was chosen. `null` stands for an empty slot. */
type Placed = { position: number; item: Item | null };
type SlotEntry<Entry> = { id: string; relatedProducts?: string[]; products?: Entry[] };

/** Returns the slot's entry for an item, or else the entry for another size of it. */
export function slotEntryFor<Entry extends SlotEntry<Entry>>({ productId }: Item, slot?: { products: Entry[] }) {
  const offered = getFlatProducts(slot && [slot]);
  return (
    offered.find(({ id }) => id === productId) ??
    offered.find(({ relatedProducts }) => relatedProducts?.includes(productId))
  );
}

/**
 * Returns the latest choice for each slot, by the slot's position. An item that its own slot doesn't offer moves to a
 * free slot that offers it. A slot that the customer has emptied stays empty only if no item is placed there.
 */
export function placeInSlots<Choice extends Placed, Entry extends SlotEntry<Entry>>(
  choices: readonly Choice[],
  slots: readonly { products: Entry[] }[],
): Map<number, Choice> {
  const placed = new Map<number, Choice>();
  function place(choice: Choice, position: number) {
    if (slots[position] && !placed.has(position)) placed.set(position, choice);
  }
  const isOfferedIn = ({ item }: Choice, position: number) => !!item && !!slotEntryFor(item, slots[position]);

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

/**
 * Returns the items in the order of the slots, with `undefined` for an empty slot. Items that no slot offers fill the
 * empty slots. If more of them are left, they follow after the last slot.
 */
export function itemsBySlot<Chosen extends Item>(
  items: readonly Chosen[] = [],
  slots: readonly ChildSlot[] = [],
): (Chosen | undefined)[] {
  const choices = items.map((item, position) => ({ item, position }));
  const placed = placeInSlots(choices, slots);
  const others = choices.filter((choice) => ![...placed.values()].includes(choice));
  const inSlots = slots.map((_, position) => placed.get(position) ?? others.shift());
  return [...inSlots, ...others].map((choice) => choice?.item);
}
