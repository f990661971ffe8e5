import {
  type ChildLine,
  collectProductChildItems,
  type FilledChildSlot,
  type FilledSlotEntry,
  getFlatProducts,
  isDeepEqual,
  type SelectedModifierGroup,
  upgradeSizeOfChildProducts,
} from '@corvane/core';
import { useState } from 'react';
import { itemInPlaceOf } from '../../utils/product/itemInPlaceOf';
import { itemsBySlot } from '../../utils/product/itemsInSlots';
import { useChangeLatest } from './useChangeLatest';

/** One entry per slot of a combo; null while nothing is chosen there. */
export type ChildSelection = (ChildLine | null)[];

type Slots = readonly FilledChildSlot[];
type EntreeGroups = readonly SelectedModifierGroup[];

function startingSelection(slots?: Slots, entree?: EntreeGroups, initial?: ChildSelection, previous?: ChildSelection) {
  if (!slots?.length) return [];
  const usual = collectProductChildItems(slots, entree);
  const saved = previous?.length ? upgradeSizeOfChildProducts(slots, previous) : initial;
  // Another restaurant may not offer an item in its slot, or have a slot more.
  const kept = itemsBySlot(saved?.flatMap((item) => item ?? []) ?? [], slots);
  return usual.map((item, position) => kept[position] ?? (saved?.[position] === null ? null : item));
}

const withoutPrices = (selection: ChildSelection) =>
  JSON.stringify(selection, (field, value) => (field === 'price' ? undefined : value));

/** The children that the customer is choosing for a combo. `previous` is the choice made for another size of it. */
export function useChildProducts(
  slots?: Slots,
  entreeGroups?: EntreeGroups,
  initial?: ChildSelection,
  previous?: ChildSelection,
) {
  const start = startingSelection(slots, entreeGroups, initial, previous);
  const [lastStart, setLastStart] = useState(start);
  const [held, setHeld] = useState(start);

  if (!isDeepEqual(start, lastStart)) {
    setLastStart(start);
    // A menu refresh that only changes prices must not drop the customer's choices.
    if (withoutPrices(start) === withoutPrices(lastStart)) setHeld(upgradeSizeOfChildProducts(slots, held));
    else setHeld(start);
  }

  const change = useChangeLatest(held, setHeld);
  const hasSlots = !!slots?.length;

  async function changeSlot(position: number, childFrom: (current: ChildLine | null) => ChildLine | null) {
    if (!hasSlots) return undefined;
    const changed = change((selection) =>
      Array.from({ length: Math.max(selection.length, position + 1) }, (_, at) =>
        at === position ? childFrom(selection[at] ?? null) : (selection[at] ?? null),
      ),
    );
    return changed[position];
  }

  return {
    selectedChildProducts: hasSlots ? held : start,
    setSelectedChildProducts(selection: ChildSelection) {
      if (hasSlots) change(() => selection);
    },
    onChildProductChange: (product: FilledSlotEntry | null | undefined, position: number) =>
      changeSlot(position, (current) => (product ? itemInPlaceOf(current, product, getFlatProducts(slots)) : null)),
    onChildProductModifierChange: (position: number, modifierGroups: SelectedModifierGroup[]) =>
      changeSlot(position, (child) => child && { ...child, modifierGroups }),
  };
}
