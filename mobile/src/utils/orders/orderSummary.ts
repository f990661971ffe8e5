type ProductsById = Partial<Record<string, { displayName?: string }>>;
type OrderedItem = { productId: string; quantity: number; description?: string };

/** For example, "2 x Fries, 1 x Cola". */
export function createOrderProductsQuantityNameString(
  products: ProductsById | undefined,
  items: readonly OrderedItem[] = [],
): string {
  return items
    .flatMap(({ productId, quantity, description }) => {
      const name = products?.[productId]?.displayName || description;
      return name ? `${quantity} x ${name}` : [];
    })
    .join(', ');
}
