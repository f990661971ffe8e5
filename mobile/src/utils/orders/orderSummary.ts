type ProductsById = Partial<Record<string, { displayName?: string }>>;
type OrderedItem = { productId: string; quantity: number; description?: string };

/** Returns, for example, "2 x Fries, 1 x Cola". Items without a name are left out. */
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
