import { defaultEntryOf, type FilledChildSlot, getFlatProducts, type MenuProducts } from '@corvane/core';
import { canBeMade } from '../../../../utils/product/availability';

/** Replaces an unavailable default main dish. Surcharges still count from the menu's default dish. */
export const withAvailableEntrees = (slots: readonly FilledChildSlot[], products: MenuProducts): FilledChildSlot[] =>
  slots.map((slot, position) => {
    const isEntree = position === 0 || slot.isEntree;
    const offered = getFlatProducts([slot]);
    if (!isEntree || canBeMade(defaultEntryOf(offered, slot)?.id, products)) return slot;
    const next = offered.find(({ id }) => canBeMade(id, products));
    return next ? { ...slot, defaultProductId: next.id } : slot;
  });
