import { type ChildSlot, getFlatProducts } from '@corvane/core';

// At another restaurant, a combo can have other slots, so its items may need other positions.

type Item = { productId: string };
/** `position` is the index of the slot for which the item was chosen. `null` means an empty slot. */
type Placed = { position: number; item: Item | null };
type SlotEntry<Entry> = { id: string; relatedProducts?: string[]; products?: Entry[] };

/** If the slot doesn't offer the product, returns another size. */
export function slotEntryFor<Entry extends SlotEntry<Entry>>({ productId }: Item, slot?: { products: Entry[] }) {
  const offered = getFlatProducts(slot && [slot]);
  return (
    offered.find(({ id }) => id === productId) ??
    offered.find(({ relatedProducts }) => relatedProducts?.includes(productId))
  );
}

/** Keyed by the index of the slot. If a choice's own slot doesn't offer its item, uses a free slot that does. */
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
  // Add emptied slots, too, or `useChildProducts` would fill them with default items.
  for (const choice of empty) place(choice, choice.position);
  return placed;
}

/** Contains `undefined` for an empty slot. */
export function itemsBySlot<Chosen extends Item>(
  items: readonly Chosen[] = [],
  slots: readonly ChildSlot[] = [],
): (Chosen | undefined)[] {
  const choices = items.map((item, position) => ({ item, position }));
  const placed = placeInSlots(choices, slots);
  // No free slot offers these items. Keep them anyway, so that `problemsOf` can report them.
  const others = choices.filter((choice) => ![...placed.values()].includes(choice));
  const inSlots = slots.map((_, position) => placed.get(position) ?? others.shift());
  return [...inSlots, ...others].map((choice) => choice?.item);
}
