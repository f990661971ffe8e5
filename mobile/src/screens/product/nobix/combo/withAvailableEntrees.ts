import { defaultEntryOf, type FilledChildSlot, getFlatProducts, type MenuProducts } from '@corvane/core';
import { canBeMade } from '../../../../utils/product/availability';

/**
 * If a combo's default main dish has run out, makes the first available one the default. Don't calculate surcharges from
 * the result, because the back end counts them from the menu's default.
 */
export const withAvailableEntrees = (slots: readonly FilledChildSlot[], products: MenuProducts): FilledChildSlot[] =>
  slots.map((slot, position) => {
    const isEntree = position === 0 || slot.isEntree;
    const offered = getFlatProducts([slot]);
    if (!isEntree || canBeMade(defaultEntryOf(offered, slot)?.id, products)) return slot;
    const next = offered.find(({ id }) => canBeMade(id, products));
    return next ? { ...slot, defaultProductId: next.id } : slot;
  });
