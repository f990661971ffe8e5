import {
  type ChildLine,
  collectProductChildItems,
  createSelectedChildProduct,
  type FilledChildSlot,
  type FilledSlotEntry,
  fitSelection,
  getFlatProducts,
  isDeepEqual,
  type RemovalModifierTest,
  type SelectedModifierGroup,
  type SelectionWithGroups,
  upgradeModifiers,
} from '@corvane/core';
import { useState } from 'react';
import { createReplacementItem } from '../../utils/product/createReplacementItem';
import { placeInSlots, slotEntryFor } from '../../utils/product/itemsInSlots';
import { useIgnoreSecondBackAfterChange } from './useIgnoreSecondBackAfterChange';
import { useLatestStateUpdater } from './useLatestStateUpdater';

/** The item in each slot of a combo, such as its side and its drink. `null` if the slot is empty. */
export type ChildSelection = (ChildLine | null)[];

type Slots = readonly FilledChildSlot[];
type EntreeGroups = readonly SelectedModifierGroup[];

export type ComboSlotChoice = {
  position: number;
  item: ChildLine | null;
  /** The item's modifier groups at the time of the choice. Their defaults tell what the customer has changed. */
  offeredGroups?: SelectionWithGroups['offeredGroups'];
};

function fitItem(
  { item, offeredGroups }: ComboSlotChoice,
  slot: FilledChildSlot | undefined,
  isRefusal: RemovalModifierTest,
): ChildLine | null {
  const entry = item && slotEntryFor(item, slot);
  if (!entry) return null;
  return {
    ...(entry.id === item.productId ? item : createSelectedChildProduct(entry)),
    price: entry.defaultPrice ?? 0,
    quantity: item.quantity,
    modifierGroups: fitSelection({ selection: item.modifierGroups ?? [], offeredGroups }, entry.modifiers, isRefusal),
  };
}

/** Remembers choices that the current menu doesn't offer, because a later menu may offer them again. */
export function useChildProducts(
  slots: Slots = [],
  entreeGroups: EntreeGroups | undefined,
  /** The items of the bag line or favorite for which the page was opened. */
  initial: ChildSelection | undefined,
  /** The choices from another page, for example after a change of the combo's size. These replace `initial`. */
  previous: ChildSelection | undefined,
  isRefusal: RemovalModifierTest,
) {
  const groupsOf = (item: ChildLine | null) =>
    getFlatProducts(slots).find(({ id }) => id === item?.productId)?.modifiers;
  const choose = (items: ChildSelection = []): ComboSlotChoice[] =>
    items.map((item, position) => {
      const offeredGroups = groupsOf(item);
      if (!item || !offeredGroups) return { position, item };
      return {
        position,
        item: { ...item, modifierGroups: upgradeModifiers(item.modifierGroups, offeredGroups, isRefusal) },
        offeredGroups,
      };
    });

  const [choices, setChoices] = useState((): readonly ComboSlotChoice[] => {
    if (previous?.length) return choose(previous);
    // Don't call `choose`, which could drop saved modifiers that only another restaurant offers.
    if (initial?.length) return initial.map((item, position) => ({ position, item }));
    return entreeGroups ? choose(collectProductChildItems(slots, entreeGroups, isRefusal).slice(0, 1)) : [];
  });
  useIgnoreSecondBackAfterChange(choices);
  const [lastPrevious, setLastPrevious] = useState(previous);
  if (!isDeepEqual(previous, lastPrevious)) {
    setLastPrevious(previous);
    setChoices(choose(previous));
  }

  function selectionOf(chosen: readonly ComboSlotChoice[]): ChildSelection {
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
      return [...latest.filter((choice) => choice !== replaced), { position, item, offeredGroups: groupsOf(item) }];
    });
    return changed.at(-1)?.item;
  }

  return {
    /** Includes choices that the current menu doesn't offer. */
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
