import type { FilledChildSlot } from '@corvane/core';

/** Tells the entrées of a combo with several of them apart, such as "Burger" and "Second Burger". */
export function entreeSlotName(slots: readonly FilledChildSlot[], position: number): string | undefined {
  const hasSeveral = slots.filter(({ isEntree }) => isEntree).length > 1;
  return hasSeveral && slots[position]?.isEntree ? slots[position].displayName : undefined;
}
