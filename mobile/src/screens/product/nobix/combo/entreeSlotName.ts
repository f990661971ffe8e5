import type { FilledChildSlot } from '@corvane/core';

/** Returns an entrée's name, such as "Second Burger". `undefined` for other items, and for a combo's only entrée. */
export function entreeSlotName(slots: readonly FilledChildSlot[], position: number): string | undefined {
  const hasSeveral = slots.filter(({ isEntree }) => isEntree).length > 1;
  return hasSeveral && slots[position]?.isEntree ? slots[position].displayName : undefined;
}
