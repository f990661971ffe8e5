import {
  type ChildLine,
  collectProductChildItems,
  createSelectedChildProduct,
  type FilledChildSlot,
  type FilledSlotEntry,
  fitSelection,
  getFlatProducts,
  isDeepEqual,
  type ModifierChoice,
  type RemovalModifierTest,
  type SelectedModifierGroup,
  upgradeModifiers,
} from '@corvane/core';
import { useState } from 'react';
import { createReplacementItem } from '../../utils/product/createReplacementItem';
import { placeInSlots, slotEntryFor } from '../../utils/product/itemsInSlots';
import { useIgnoreSecondBackAfterChange } from './useIgnoreSecondBackAfterChange';
import { useLatestStateUpdater } from './useLatestStateUpdater';

/**
 * The chosen items of a combo: one for each of its parts ("slots"), such as the side and the drink. `null` if nothing
 * is chosen for a slot.
 */
export type ChildSelection = (ChildLine | null)[];

type Slots = readonly FilledChildSlot[];
type EntreeGroups = readonly SelectedModifierGroup[];

/**
 * An item that the customer has chosen or changed. `position` is its slot, and `from` are the modifier groups that were
 * offered for it.
 */
type Choice = { position: number; item: ChildLine | null; from?: ModifierChoice['offeredGroups'] };

function fitItem(
  { item, from }: Choice,
  slot: FilledChildSlot | undefined,
  isRefusal: RemovalModifierTest,
): ChildLine | null {
  const entry = item && slotEntryFor(item, slot);
  if (!entry) return null;
  return {
    ...(entry.id === item.productId ? item : createSelectedChildProduct(entry)),
    price: entry.defaultPrice ?? 0,
    quantity: item.quantity,
    modifierGroups: fitSelection(
      { selection: item.modifierGroups ?? [], offeredGroups: from },
      entry.modifiers,
      isRefusal,
    ),
  };
}

/**
 * Returns the items of a combo, and functions to change them. `initial` contains the items of a saved combo. `previous`
 * contains the items that were chosen for another size of the combo. If the restaurant or the menu changes, the
 * customer's choices are kept, and all other items are replaced by the new defaults.
 */
export function useChildProducts(
  slots: Slots = [],
  entreeGroups: EntreeGroups | undefined,
  initial: ChildSelection | undefined,
  previous: ChildSelection | undefined,
  isRefusal: RemovalModifierTest,
) {
  const groupsOf = (item: ChildLine | null) =>
    getFlatProducts(slots).find(({ id }) => id === item?.productId)?.modifiers;
  const choose = (items: ChildSelection = []): Choice[] =>
    items.map((item, position) => {
      const from = groupsOf(item);
      if (!item || !from) return { position, item };
      return {
        position,
        item: { ...item, modifierGroups: upgradeModifiers(item.modifierGroups, from, isRefusal) },
        from,
      };
    });

  const [choices, setChoices] = useState((): readonly Choice[] => {
    if (previous?.length) return choose(previous);
    // `from` is missing, because a saved combo doesn't contain the modifiers that were offered.
    if (initial?.length) return initial.map((item, position) => ({ position, item }));
    return entreeGroups ? choose(collectProductChildItems(slots, entreeGroups, isRefusal).slice(0, 1)) : [];
  });
  useIgnoreSecondBackAfterChange(choices);
  const [lastPrevious, setLastPrevious] = useState(previous);
  if (!isDeepEqual(previous, lastPrevious)) {
    setLastPrevious(previous);
    setChoices(choose(previous));
  }

  function selectionOf(chosen: readonly Choice[]): ChildSelection {
    const placed = placeInSlots(chosen, slots);
    return collectProductChildItems(slots, entreeGroups, isRefusal).map((usual, position) => {
      const choice = placed.get(position);
      return choice ? fitItem(choice, slots[position], isRefusal) : usual;
    });
  }

  const change = useLatestStateUpdater(choices, setChoices);

  async function changeSlot(position: number, itemFrom: (current: ChildLine | null) => ChildLine | null) {
    if (!slots.length) return undefined;
    const changed = change((latest) => {
      const item = itemFrom(selectionOf(latest)[position] ?? null);
      const replaced = placeInSlots(latest, slots).get(position);
      return [...latest.filter((choice) => choice !== replaced), { position, item, from: groupsOf(item) }];
    });
    return changed.at(-1)?.item;
  }

  return {
    /**
     * The customer's choices, including those that the current menu doesn't offer. `selectedChildProducts` leaves these
     * out.
     */
    choices,
    selectedChildProducts: selectionOf(choices),
    setSelectedChildProducts(selection: ChildSelection) {
      if (slots.length) change(() => choose(selection));
    },
    onChildProductChange: (product: FilledSlotEntry | null | undefined, position: number) =>
      changeSlot(position, (current) =>
        product ? createReplacementItem(current, product, getFlatProducts(slots), isRefusal) : null,
      ),
    onChildProductModifierChange: (position: number, modifierGroups: SelectedModifierGroup[]) =>
      changeSlot(position, (child) => child && { ...child, modifierGroups }),
  };
}
