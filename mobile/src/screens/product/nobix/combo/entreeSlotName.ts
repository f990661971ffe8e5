import type { FilledChildSlot } from '@corvane/core';

/** Returns an entrée's heading, such as "Second Burger", if the combo has several entrées. */
export function entreeSlotName(slots: readonly FilledChildSlot[], position: number): string | undefined {
  const hasSeveral = slots.filter(({ isEntree }) => isEntree).length > 1;
  return hasSeveral && slots[position]?.isEntree ? slots[position].displayName : undefined;
}
