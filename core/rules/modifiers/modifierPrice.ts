import type { MenuProducts, ModifierItem } from '../../domain/records/menu';

/** Returns the price of one unit on this dish, or `undefined` if the price is unknown. */
export function modifierPrice(
  { modifierProductId, price }: Pick<ModifierItem, 'modifierProductId' | 'price'>,
  products?: MenuProducts,
): number | undefined {
  const product = products?.[modifierProductId];
  return price ?? (product && (product.defaultPrice ?? 0));
}
