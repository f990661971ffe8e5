import type { FilledChildSlot } from '@corvane/core';

/**
 * The name that distinguishes an entrée from the other entrées of the same combo, such as "Second Burger". `undefined`
 * if the combo has only one entrée, or if the item at `position` isn't an entrée.
 */
export function entreeSlotName(slots: readonly FilledChildSlot[], position: number): string | undefined {
  const hasSeveral = slots.filter(({ isEntree }) => isEntree).length > 1;
  return hasSeveral && slots[position]?.isEntree ? slots[position].displayName : undefined;
}
