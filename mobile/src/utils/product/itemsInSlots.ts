import { type ChildSlot, getFlatProducts } from '@corvane/core';

// A combo's items stand in the order of its slots. Another restaurant's combo may have its drink first, or a slot more.

type Item = { productId: string };
/** An item with the place of its slot in the menu from which it was chosen. Null stands for a slot left empty. */
type Placed = { position: number; item: Item | null };
type SlotEntry<Entry> = { id: string; relatedProducts?: string[]; products?: Entry[] };

/** The slot’s entry for an item: the same, or else another size of it. */
export function slotEntryFor<Entry extends SlotEntry<Entry>>({ productId }: Item, slot?: { products: Entry[] }) {
  const offered = getFlatProducts(slot && [slot]);
  return (
    offered.find(({ id }) => id === productId) ??
    offered.find(({ relatedProducts }) => relatedProducts?.includes(productId))
  );
}

/**
 * The latest choice for each slot, by the slot's position. An item that its own slot doesn't offer looks for one that does. A slot is
 * left empty only if no item has its place there.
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

/** The items by their slots, with a gap for each empty one. What none of the slots offers takes the gaps, then the places behind. */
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
