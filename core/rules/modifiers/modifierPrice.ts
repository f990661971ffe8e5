import type { MenuProducts, ModifierItem } from '../../domain/records/menu';

/**
 * Returns the price of one unit of a modifier: the dish's own price for it, or else the menu's. Returns 0 if the menu
 * lists it without a price, and `undefined` if the menu doesn't list it.
 */
export function modifierPrice(
  { modifierProductId, price }: Pick<ModifierItem, 'modifierProductId' | 'price'>,
  products?: MenuProducts,
): number | undefined {
  const product = products?.[modifierProductId];
  return price ?? (product && (product.defaultPrice ?? 0));
}
