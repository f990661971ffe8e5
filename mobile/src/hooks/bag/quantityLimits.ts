import type { RootState } from '@corvane/core';
import { showToast } from '@corvane/ui-kit';
import { showBagError } from '../../components/notices/notices';
import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { useBrandFlag } from '../../config/Flag';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** For each product in the bag. A store can set another maximum. */
export const quantityRange = byBrand(
  { [BRAND_IDS.Nobix]: { min: 1, max: Number.POSITIVE_INFINITY } },
  { min: 1, max: 50 },
);

const limitOf = (state: RootState) => select.user.maxAllowedPerProduct(state) || quantityRange.max;

const countOf = (state: RootState, productId: string) =>
  select.bag.combinedRelatedProductsCountMap(state)[productId] ?? 0;

/** All sizes of the product count together. */
export const isAtQuantityLimit = (state: RootState, productId: string) => countOf(state, productId) >= limitOf(state);

function showToastAtLimit(quantity: number, limit: number, name?: string) {
  if (quantity >= limit) showToast(t('menu.productDetails.itemsLimit', { item: name, value: limit }));
}

/** Returns at least 1, because product pages can't show 0. Shows an error if the returned quantity is lower. */
export function limitQuantityToRoom(state: RootState, productId: string, quantity: number): number {
  const room = Math.max(1, limitOf(state) - countOf(state, productId));
  if (quantity > room) showBagError(t('bag.itemMaxQuantity'));
  return Math.min(quantity, room);
}

/** At Nobix, shows a toast if one more unit reaches or exceeds the product's limit. */
export function announceQuantityLimit(stateBeforeAddition: RootState, productId: string, name?: string) {
  if (!isBrandIn(BRAND_IDS.Nobix)) return;
  const quantity = countOf(stateBeforeAddition, productId) + 1;
  showToastAtLimit(quantity, limitOf(stateBeforeAddition), name);
}

/** To check only whether the limit is reached, use `useAddProductDisabled`, which causes fewer rerenders. */
export function useMoreProductsDisabled() {
  const maxAllowedPerProduct = useAppSelector(limitOf);
  const counts = useAppSelector(select.bag.combinedRelatedProductsCountMap);
  const announcesLimit = useBrandFlag(BRAND_IDS.Nobix);

  /** Counts all sizes of the product, and removed lines that the customer can still restore. */
  const getPrevProductCount = (productId = '') => counts[productId] ?? 0;

  /** Only shows a toast at Nobix. Call this directly after adding a unit, before the next render. */
  function showPopupIfNeeded(productId: string, name?: string) {
    // `counts` doesn't include the new unit until the next render.
    if (announcesLimit) showToastAtLimit(getPrevProductCount(productId) + 1, maxAllowedPerProduct, name);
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

export function useAddProductDisabled(productId = ''): boolean {
  return useAppSelector((state) => isAtQuantityLimit(state, productId));
}
