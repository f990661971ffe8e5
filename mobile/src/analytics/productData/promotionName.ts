import type { MenuProduct, MenuProducts, Offer } from '@corvane/core';

/** The product, or whichever of its other sizes the menu holds first. */
export function getCompleteProductItem(products: MenuProducts | undefined, productId: string): MenuProduct | undefined {
  const ids = [productId, ...(products?.[productId]?.relatedProducts ?? [])];
  return Object.values(products ?? {}).find(({ id }) => ids.includes(id));
}

/** The name of the last offer that covers the product. A two-for-one product is a promotion by itself. */
export function getPromotionName(
  offers: readonly Pick<Offer, 'name' | 'applicability'>[] = [],
  product?: Partial<MenuProduct>,
): string | undefined {
  const covering = offers.filter((offer) =>
    offer.applicability?.eligibleIds?.some(({ menuId }) => menuId === product?.id),
  );
  return covering.at(-1)?.name ?? (product?.bogoType ? product.parentName : undefined);
}
