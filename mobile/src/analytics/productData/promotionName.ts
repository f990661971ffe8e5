import type { MenuProduct, MenuProducts, Offer } from '@corvane/core';

/**
 * Returns the same product for all sizes of a dish: the first size in `products`. The promotion in analytics then
 * doesn't depend on the size.
 */
export function getCompleteProductItem(products: MenuProducts | undefined, productId: string): MenuProduct | undefined {
  const sizeIds = [productId, ...(products?.[productId]?.relatedProducts ?? [])];
  return Object.values(products ?? {}).find(({ id }) => sizeIds.includes(id));
}

export function getPromotionName(
  offers: readonly Pick<Offer, 'name' | 'applicability'>[] = [],
  product?: Partial<MenuProduct>,
): string | undefined {
  const covering = offers.filter((offer) =>
    offer.applicability?.eligibleIds?.some(({ menuId }) => menuId === product?.id),
  );
  // If no offer covers a buy-one-get-one product, the product itself is the promotion. So return its name without the
  // size.
  return covering.at(-1)?.name ?? (product?.bogoType ? product.parentName : undefined);
}
