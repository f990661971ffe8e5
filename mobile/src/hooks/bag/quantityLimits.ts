import type { RootState } from '@corvane/core';
import { showToast } from '@corvane/ui-kit';
import { showBagError } from '../../components/notices/notices';
import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { useBrandFlag } from '../../config/Flag';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** One product's quantity, where the store sets no limit of its own. */
export const quantityRange = byBrand(
  { [BRAND_IDS.Nobix]: { min: 1, max: Number.POSITIVE_INFINITY } },
  { min: 1, max: 50 },
);

const limitOf = (state: RootState) => select.user.maxAllowedPerProduct(state) || quantityRange.max;

const countOf = (state: RootState, productId: string) =>
  select.bag.combinedRelatedProductsCountMap(state)[productId] ?? 0;

export const isAtQuantityLimit = (state: RootState, productId: string) => countOf(state, productId) >= limitOf(state);

function announce(count: number, limit: number, name?: string) {
  if (count >= limit - 1) showToast(t('menu.productDetails.itemsLimit', { item: name, value: limit }));
}

/** How many of a quantity the bag has room for as this product, such as of three burgers that become meals. It says so if not for all. */
export function limitQuantityToRoom(state: RootState, productId: string, quantity: number): number {
  const room = Math.max(1, limitOf(state) - countOf(state, productId));
  if (quantity > room) showBagError(t('bag.itemMaxQuantity'));
  return Math.min(quantity, room);
}

/** Nobix tells the customer when an addition of one unit fills the limit. `before` is the state before that addition. */
export function announceQuantityLimit(before: RootState, productId: string, name?: string) {
  if (isBrandIn(BRAND_IDS.Nobix)) announce(countOf(before, productId), limitOf(before), name);
}

/** A product counts together with its other sizes, and with lines that are marked for removal. */
export function useMoreProductsDisabled() {
  const maxAllowedPerProduct = useAppSelector(limitOf);
  const counts = useAppSelector(select.bag.combinedRelatedProductsCountMap);
  const announcesLimit = useBrandFlag(BRAND_IDS.Nobix);

  const getPrevProductCount = (productId = '') => counts[productId] ?? 0;

  /** To be called with the addition of one unit: it judges by the bag as it was drawn, before that addition. */
  function showPopupIfNeeded(productId: string, name?: string) {
    if (announcesLimit) announce(getPrevProductCount(productId), maxAllowedPerProduct, name);
  }

  return {
    maxAllowedPerProduct,
    getPrevProductCount,
    checkIsMaxLimitReached: (productId?: string) => getPrevProductCount(productId) >= maxAllowedPerProduct,
    isExtrasLimitReached: (productId?: string, further = 0) =>
      getPrevProductCount(productId) + further > maxAllowedPerProduct,
    showPopupIfNeeded,
  };
}

/** Draws again only when the answer changes, so that an addition leaves the other tiles of a list alone. */
export function useAddProductDisabled(productId = ''): boolean {
  return useAppSelector((state) => isAtQuantityLimit(state, productId));
}
