import type { ChildSlot } from '@corvane/core';

/**
 * What to call a combo's items whose dishes have left the menu: "Side", "Drink". An item stands at its slot's place only
 * while every slot is filled; otherwise there are no names.
 */
export const slotNames = (items: readonly unknown[] = [], slots: readonly Pick<ChildSlot, 'displayName'>[] = []) =>
  items.length === slots.length ? slots.map(({ displayName }) => displayName) : [];
