import { isBrandIn } from '../config/brand';
import { DISPLAY_ITEM_DESCRIPTION_IF_NAME_IS_MISSING } from '../config/features/bag';

type ProductsById = Partial<Record<string, { displayName?: string }>>;
type OrderedItem = { productId: string; quantity: number; description?: string };

/** "2 x Fries, 1 x Cola". An item without any name is left out. */
export function createOrderProductsQuantityNameString(
  products: ProductsById | undefined,
  items: readonly OrderedItem[] = [],
): string {
  const usesDescription = isBrandIn(DISPLAY_ITEM_DESCRIPTION_IF_NAME_IS_MISSING);
  return items
    .flatMap(({ productId, quantity, description }) => {
      const name = products?.[productId]?.displayName || (usesDescription && description);
      return name ? `${quantity} x ${name}` : [];
    })
    .join(', ');
}
