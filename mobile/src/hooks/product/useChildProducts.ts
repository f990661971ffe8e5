import {
  type ChildLine,
  collectProductChildItems,
  createSelectedChildProduct,
  type FilledChildSlot,
  type FilledSlotEntry,
  getFlatProducts,
  isDeepEqual,
  type SelectedModifierGroup,
  upgradeSizeOfChildProducts,
} from '@corvane/core';
import { useState } from 'react';
import { BRAND_IDS } from '../../config/brandIds';
import { useBrandFlag } from '../../config/Flag';
import { useChangeLatest } from '../useChangeLatest';

/** One entry per slot of a combo; null while nothing is chosen there. */
export type ChildSelection = (ChildLine | null)[];

type Slots = readonly FilledChildSlot[];
type EntreeGroups = readonly SelectedModifierGroup[];

function startingSelection(slots?: Slots, entree?: EntreeGroups, initial?: ChildSelection, previous?: ChildSelection) {
  if (!slots?.length) return [];
  if (previous?.length) return upgradeSizeOfChildProducts(slots, previous);
  return initial?.length ? initial : collectProductChildItems(slots, entree);
}

const withoutPrices = (selection: ChildSelection) =>
  JSON.stringify(selection, (field, value) => (field === 'price' ? undefined : value));

function withEntreeGroups(selection: ChildSelection, slots?: Slots, entree: EntreeGroups = [], childId?: string) {
  const offered = getFlatProducts(slots).find(({ id }) => id === childId)?.modifiers ?? [];
  const modifierGroups = entree.filter(({ productId }) => offered.some((group) => group.productGroupId === productId));
  const followed = selection.map((child) =>
    child && child.productId === childId ? { ...child, modifierGroups } : child,
  );
  return isDeepEqual(followed, selection) ? selection : followed;
}

/**
 * The children that the customer is choosing for a combo. `previous` is the choice made for another size of it.
 * Nobix customises the entrée apart, and the child `entreeId` follows those groups.
 */
export function useChildProducts(
  slots?: Slots,
  entreeGroups?: EntreeGroups,
  initial?: ChildSelection,
  previous?: ChildSelection,
  entreeId?: string,
) {
  const followsEntree = useBrandFlag(BRAND_IDS.Nobix) && entreeGroups !== undefined;
  const start = startingSelection(slots, entreeGroups, initial, previous);
  const [lastStart, setLastStart] = useState(start);
  const [held, setHeld] = useState(start);

  if (!isDeepEqual(start, lastStart)) {
    setLastStart(start);
    // A menu refresh that only changes prices must not drop the customer's choices.
    if (withoutPrices(start) === withoutPrices(lastStart)) setHeld(upgradeSizeOfChildProducts(slots, held));
    else if (!followsEntree || held.length === 0) setHeld(start);
  }

  const chosen = followsEntree ? withEntreeGroups(held, slots, entreeGroups, entreeId) : held;
  const change = useChangeLatest(chosen, setHeld);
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
    selectedChildProducts: hasSlots ? chosen : start,
    setSelectedChildProducts(selection: ChildSelection) {
      if (hasSlots) change(() => selection);
    },
    onChildProductChange: (product: FilledSlotEntry | null | undefined, position: number) =>
      changeSlot(position, () => (product ? createSelectedChildProduct(product) : null)),
    onChildProductModifierChange: (position: number, modifierGroups: SelectedModifierGroup[]) =>
      changeSlot(position, (child) => child && { ...child, modifierGroups }),
  };
}
