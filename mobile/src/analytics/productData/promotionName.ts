import type { MenuProduct, MenuProducts, Offer } from '@corvane/core';

/**
 * Returns the first entry of `products` that is this product or another size of it. So analytics reports the same
 * promotion for every size.
 */
export function getCompleteProductItem(products: MenuProducts | undefined, productId: string): MenuProduct | undefined {
  const ids = [productId, ...(products?.[productId]?.relatedProducts ?? [])];
  return Object.values(products ?? {}).find(({ id }) => ids.includes(id));
}

/**
 * Returns the name of a product's promotion for analytics. This is the last offer that applies to the product. Without
 * an offer, it is the product's own name if `bogoType` marks it as buy-one-get-one, and otherwise `undefined`.
 */
export function getPromotionName(
  offers: readonly Pick<Offer, 'name' | 'applicability'>[] = [],
  product?: Partial<MenuProduct>,
): string | undefined {
  const covering = offers.filter((offer) =>
    offer.applicability?.eligibleIds?.some(({ menuId }) => menuId === product?.id),
  );
  return covering.at(-1)?.name ?? (product?.bogoType ? product.parentName : undefined);
}
