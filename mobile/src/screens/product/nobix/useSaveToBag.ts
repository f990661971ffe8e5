import {
  addToBag,
  apptentiveAddToBag,
  type BagLineEdit,
  modifyBagWithUnavailableItems,
  type NewBagLine,
  type RootState,
} from '@corvane/core';
import { useEventCallback, useToastOptions } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { AddedLine } from '../../../analytics/customerData/commerceEvents';
import { logAddToBag } from '../../../analytics/events/bag';
import { logViewItem } from '../../../analytics/events/products';
import type { ProductDataLine } from '../../../analytics/productData/getProductDataFiller';
import { type BagNotice, showBagError, showBagNotificationTooltip } from '../../../components/notices/notices';
import { listNameOf, shouldHideToolTip } from '../../../components/productPage/productOrigin';
import { LINE_EQUALITY_RULES } from '../../../config/constants/bag';
import type { ProductDetailsParams } from '../../../config/navigation/params/product';
import { useDeeplinkData } from '../../../hooks/app/useDeeplinkData';
import { useMoreProductsDisabled } from '../../../hooks/bag/quantityLimits';
import { useHideProductPrice } from '../../../hooks/experiments/useHideProductPrice';
import type { CondimentsState } from '../../../hooks/product/useCondimentsState';
import { useGetProductData } from '../../../hooks/product/useGetProductData';
import { useStoreInfoForLogEvents } from '../../../hooks/stores/useStoreInfoForLogEvents';
import { t } from '../../../locales/t';
import { select } from '../../../store/select/select';
import { openStoreList } from '../../../utils/stores/openLocations';
import type { ProductQuantifier } from '../shared/useProductQuantifier';

/**
 * Nobix's analytics for product pages: logs the view of the `shown` product, if given, and returns a function that logs
 * an addition to the bag. For other brands, use `usePageAnalytics`.
 */
export function useItemAnalytics(shown?: ProductDataLine) {
  const appStore = useStore<RootState>();
  const getProductData = useGetProductData();
  const link = useDeeplinkData();

  const senderOf = (log: typeof logViewItem) => (line: ProductDataLine) => {
    const state = appStore.getState();
    log(getProductData(line), link, select.user.orderOption(state), select.user.storeId(state));
  };
  const logShown = useEventCallback(() => shown && senderOf(logViewItem)(shown));
  useEffect(logShown, [logShown]);

  return senderOf(logAddToBag);
}

/** Returns Nobix's functions that add or update a bag line with its condiments. Other brands use `useSaveLine`. */
export function useSaveToBag(
  { from, openedLine }: Pick<ProductDetailsParams, 'from' | 'openedLine'>,
  quantifier: ProductQuantifier,
  condiments: CondimentsState,
) {
  const appStore = useStore<RootState>();
  const toastOptions = useToastOptions({ useBottomCTAOffset: true, useTabBarOffset: true });
  const hidesPrice = useHideProductPrice();
  const { showPopupIfNeeded, getPrevProductCount, maxAllowedPerProduct } = useMoreProductsDisabled();
  const { logProductAddToBag, logMultipleProductsAddToBag } = useStoreInfoForLogEvents();
  const { isProductQuantifierEnabled: hasStepper, isProductMaxQuantityReached: isAtLimit } = quantifier;

  /**
   * Saves the condiments in the bag. Also logs the `reported` product, and any new or changed condiments, for
   * analytics.
   */
  function saveCondiments(reported: AddedLine) {
    const { productsWithOptionalCondiments, isCondimentsAddedOrModified } = condiments.withChangedCondiments(reported);
    condiments.applyCondiments();
    if (isCondimentsAddedOrModified) logMultipleProductsAddToBag(productsWithOptionalCondiments);
    else logProductAddToBag(reported);
  }

  function add(line: NewBagLine, notice: BagNotice, reported: AddedLine): 'added' | 'atLimit' | 'noStore' {
    const state = appStore.getState();
    if (!select.user.store(state)) {
      openStoreList();
      return 'noStore';
    }

    if (isAtLimit) void apptentiveAddToBag();
    else appStore.dispatch(addToBag({ ...line, listName: listNameOf(from) }, LINE_EQUALITY_RULES));
    // Save the condiments even if the product is at its limit. In the bag, condiments are lines of their own.
    saveCondiments(reported);
    if (isAtLimit) {
      showBagError(t('bag.itemMaxQuantity'));
      return 'atLimit';
    }

    // True if a toast must say that the product's maximum quantity is reached. It replaces the toast about the
    // addition.
    const showsLimitToast = !hasStepper && getPrevProductCount(line.productId) + 1 >= maxAllowedPerProduct;
    showBagNotificationTooltip({
      ...notice,
      image: select.product.imageById(line.productId)(state).image,
      price: hidesPrice ? undefined : notice.price,
      skipShowToast: showsLimitToast || shouldHideToolTip(from),
    });
    if (showsLimitToast) showPopupIfNeeded(line.productId, notice.name);
    return 'added';
  }

  function update(edit: BagLineEdit, reported: AddedLine) {
    appStore.dispatch(modifyBagWithUnavailableItems(edit, { ...LINE_EQUALITY_RULES, toastOptions, openedLine }));
    saveCondiments(reported);
  }

  return { add, update, isAddDisabled: isAtLimit && !hasStepper };
}
