import type { MenuProducts, ModifierItem } from '../../domain/records/menu';

/** What one of a modifier costs on the dish that offers this item: the dish's own price for it, else the menu's. */
export const modifierPrice = (
  { modifierProductId, price }: Pick<ModifierItem, 'modifierProductId' | 'price'>,
  products?: MenuProducts,
): number | undefined => price ?? products?.[modifierProductId]?.defaultPrice;

/** A group with a free quantity charges for none of its modifiers. The order names their prices all the same. */
export const comesFree = (freeQuantity = 0): boolean => freeQuantity > 0;
