import { type ChildSlot, getFlatProducts } from '@corvane/core';

// These functions find the slot, such as "drink", for each item of a combo. If the customer changes the restaurant, the
// combo's slots may differ, and items may need other positions.

type Item = { productId: string };
/** An item, and the index of the slot for which it was chosen. `null` means that the slot is empty. */
type Placed = { position: number; item: Item | null };
type SlotEntry<Entry> = { id: string; relatedProducts?: string[]; products?: Entry[] };

/**
 * Finds an item's product in a combo's slot, such as "drink". If the slot doesn't offer the product, returns another
 * size.
 */
export function slotEntryFor<Entry extends SlotEntry<Entry>>({ productId }: Item, slot?: { products: Entry[] }) {
  const offered = getFlatProducts(slot && [slot]);
  return (
    offered.find(({ id }) => id === productId) ??
    offered.find(({ relatedProducts }) => relatedProducts?.includes(productId))
  );
}

/**
 * Returns a combo's choices, keyed by the index of the slot that they fill. If the slot at a choice's `position`
 * doesn't offer its item, looks for a free slot that does.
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
  // If an item's own slot doesn't offer it, put the item into a free slot that does.
  for (const choice of moved) {
    place(
      choice,
      slots.findIndex((_, position) => !placed.has(position) && isOfferedIn(choice, position)),
    );
  }
  // Finally, add the slots that the customer has emptied. Otherwise, `useChildProducts` would fill them with default
  // items.
  for (const choice of empty) place(choice, choice.position);
  return placed;
}

/**
 * Returns a combo's items in the order of its slots, such as "drink" and "side". For an empty slot, the list contains
 * `undefined`.
 */
export function itemsBySlot<Chosen extends Item>(
  items: readonly Chosen[] = [],
  slots: readonly ChildSlot[] = [],
): (Chosen | undefined)[] {
  const choices = items.map((item, position) => ({ item, position }));
  const placed = placeInSlots(choices, slots);
  // No free slot offers these items. Put them into free slots anyway, or at the end, so that `problemsOf` can report
  // them.
  const others = choices.filter((choice) => ![...placed.values()].includes(choice));
  const inSlots = slots.map((_, position) => placed.get(position) ?? others.shift());
  return [...inSlots, ...others].map((choice) => choice?.item);
}
