import { type ChildSlot, getFlatProducts } from '@corvane/core';

// Assigns the items of a combo to its slots, such as "side" and "drink". The order of the saved items isn't enough for
// that, because another restaurant may have the slots in another order, or an additional slot.

type Item = { productId: string };
/**
 * An item of a combo, and the index of the slot for which it was chosen. The item is `null` if the customer has emptied
 * the slot.
 */
type Placed = { position: number; item: Item | null };
type SlotEntry<Entry> = { id: string; relatedProducts?: string[]; products?: Entry[] };

/** Returns the product that the slot offers for an item: the same product, or else another size of it. */
export function slotEntryFor<Entry extends SlotEntry<Entry>>({ productId }: Item, slot?: { products: Entry[] }) {
  const offered = getFlatProducts(slot && [slot]);
  return (
    offered.find(({ id }) => id === productId) ??
    offered.find(({ relatedProducts }) => relatedProducts?.includes(productId))
  );
}

/**
 * Returns the latest choice for each slot, with the slot's index as the key. If a slot doesn't offer its item, the item
 * moves to a free slot that offers it, even to one that the customer has emptied.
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
 * Returns the items in the order of the slots, with `undefined` for an empty slot. Items that fit into no slot aren't
 * lost: they fill the empty slots, and the rest follows after the last slot.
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
