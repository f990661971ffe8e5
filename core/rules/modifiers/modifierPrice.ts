import type { MenuProducts, ModifierItem } from '../../domain/records/menu';

/**
 * What one of a modifier costs on the dish that offers this item: the dish's own price for it, else the menu's. What the menu
 * lists without a price costs nothing, and of what it doesn't list nothing is known.
 */
export function modifierPrice(
  { modifierProductId, price }: Pick<ModifierItem, 'modifierProductId' | 'price'>,
  products?: MenuProducts,
): number | undefined {
  const product = products?.[modifierProductId];
  return price ?? (product && (product.defaultPrice ?? 0));
}
