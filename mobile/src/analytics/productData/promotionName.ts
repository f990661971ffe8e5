import type { MenuProduct, MenuProducts, Offer } from '@corvane/core';

/** Returns the same product for all sizes of a dish, so that its promotion doesn't depend on the size. */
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
  // Without an offer, a buy-one-get-one product itself is the promotion.
  return covering.at(-1)?.name ?? (product?.bogoType ? product.parentName : undefined);
}
