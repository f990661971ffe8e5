import type { RootState } from '@corvane/core';
import { showToast } from '@corvane/ui-kit';
import { byBrand } from '../../config/brand';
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

/** A product counts together with its other sizes, and with lines that are marked for removal. */
export function useMoreProductsDisabled() {
  const maxAllowedPerProduct = useAppSelector(limitOf);
  const counts = useAppSelector(select.bag.combinedRelatedProductsCountMap);
  const announcesLimit = useBrandFlag(BRAND_IDS.Nobix);

  const getPrevProductCount = (productId = '') => counts[productId] ?? 0;

  /** To be called with the addition of one unit: it judges by the bag as it was drawn, before that addition. */
  function showPopupIfNeeded(productId: string, name?: string) {
    if (!announcesLimit || getPrevProductCount(productId) < maxAllowedPerProduct - 1) return;
    showToast(t('menu.productDetails.itemsLimit', { item: name, value: maxAllowedPerProduct }));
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
  return useAppSelector(
    (state) => (select.bag.combinedRelatedProductsCountMap(state)[productId] ?? 0) >= limitOf(state),
  );
}
