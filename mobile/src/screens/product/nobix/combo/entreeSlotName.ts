import type { FilledChildSlot } from '@corvane/core';

/**
 * The name that tells an entrée from the others of the same combo, such as "Second Burger". `undefined` if the combo
 * has only one entrée.
 */
export function entreeSlotName(slots: readonly FilledChildSlot[], position: number): string | undefined {
  const hasSeveral = slots.filter(({ isEntree }) => isEntree).length > 1;
  return hasSeveral && slots[position]?.isEntree ? slots[position].displayName : undefined;
}
