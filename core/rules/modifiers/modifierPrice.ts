import type { MenuProducts, ModifierItem } from '../../domain/records/menu';

/** Returns what one unit of a modifier costs on this dish, or `undefined` if the price is unknown. */
export function modifierPrice(
  { modifierProductId, price }: Pick<ModifierItem, 'modifierProductId' | 'price'>,
  products?: MenuProducts,
): number | undefined {
  const product = products?.[modifierProductId];
  // If the dish sets no price for the modifier, use the modifier's price on the menu.
  return price ?? (product && (product.defaultPrice ?? 0));
}
