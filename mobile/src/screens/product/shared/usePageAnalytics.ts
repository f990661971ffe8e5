import type { RootState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { logAddToBag } from '../../../analytics/events/bag';
import { logViewItem } from '../../../analytics/events/products';
import { OPTIMIZELY_EVENTS } from '../../../analytics/experiments/experimentVocabulary';
import { useOptimizely } from '../../../analytics/experiments/useOptimizely';
import type { ProductDataLine } from '../../../analytics/productData/getProductDataFiller';
import { getCompleteProductItem, getPromotionName } from '../../../analytics/productData/promotionName';
import type { ProductDetailsParams } from '../../../config/navigation/params/product';
import { useDeeplinkData } from '../../../hooks/app/useDeeplinkData';
import { useGetProductData } from '../../../hooks/product/useGetProductData';
import { select } from '../../../store/select/select';
import { useLastKnownProduct } from './useLastKnownProduct';

/** Reports the page view to Optimizely. Returns a function that reports an addition to the bag. */
export function useProductExperimentEvents(productId: string) {
  const { displayName } = useLastKnownProduct(productId);
  const { handleEventTrack } = useOptimizely();

  const trackView = useEventCallback((name?: string) =>
    handleEventTrack(OPTIMIZELY_EVENTS.PDP_VIEW, { item_name: name }),
  );
  useEffect(() => trackView(displayName), [displayName, trackView]);

  return () => handleEventTrack(OPTIMIZELY_EVENTS.ADD_TO_BAG, { item_name: displayName });
}

/** Logs the page view. Returns a function that logs an addition to the bag. Nobix uses `useItemAnalytics`. */
export function usePageAnalytics({ id, lineItemId, from, index }: ProductDetailsParams, shown: ProductDataLine) {
  const appStore = useStore<RootState>();
  const getProductData = useGetProductData({ withDiscounts: false });
  const link = useDeeplinkData();
  const trackAddition = useProductExperimentEvents(id);

  function item() {
    const state = appStore.getState();
    const product = getCompleteProductItem(select.menu.products(state), id);
    return {
      ...getProductData({ productId: id, lineItemId, listName: from, index, ...shown }),
      promotionName: getPromotionName(select.user.yourRewardsOffers(state), product),
    };
  }

  const logView = useEventCallback(() => logViewItem(item(), link));
  useEffect(logView, [logView]);

  return () => {
    trackAddition();
    logAddToBag(item(), link);
  };
}
