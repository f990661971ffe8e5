import type { FilledChildSlot } from '@corvane/core';

/** For example, returns "Second Burger". Returns `undefined` if the combo has only one entrée. */
export function entreeSlotName(slots: readonly FilledChildSlot[], position: number): string | undefined {
  const hasSeveral = slots.filter(({ isEntree }) => isEntree).length > 1;
  return hasSeveral && slots[position]?.isEntree ? slots[position].displayName : undefined;
}
