/*
 * Puts a product in the bag or changes a line that is already there, saves the condiments with it,
 * and reports both to analytics. An addition needs a chosen store and ends with a message to the
 * customer, while an update leaves messages to the dispatched action. Both go through the same
 * condiment step after their dispatch. A separate hook logs the view of a product and hands out
 * the function that logs its addition.
 */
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

/** Logs the view of the `shown` product, and returns a function that logs an addition to the bag. */
export function useItemAnalytics(shown?: ProductDataLine) {
  const appStore = useStore<RootState>();
  const getProductData = useGetProductData();
  const link = useDeeplinkData();

  // Reads the store's state when the event is sent, not at render, so the order option and the
  // restaurant are those of that moment.
  const senderOf = (log: typeof logViewItem) => (line: ProductDataLine) => {
    const state = appStore.getState();
    log(getProductData(line), link, select.user.orderOption(state), select.user.storeId(state));
  };
  const logShown = useEventCallback(() => shown && senderOf(logViewItem)(shown));
  // `logShown` stays the same function across renders, so the effect logs one view after the first
  // render and doesn't log again when `shown` changes.
  useEffect(logShown, [logShown]);

  return senderOf(logAddToBag);
}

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

  /** Also logs the `reported` product, and any new or changed condiments, for analytics. */
  function saveCondiments(reported: AddedLine) {
    const { productsWithOptionalCondiments, isCondimentsAddedOrModified } = condiments.withChangedCondiments(reported);
    condiments.applyCondiments();
    // Sends one of the two events, not both, because the event for several products already covers
    // `reported`.
    if (isCondimentsAddedOrModified) logMultipleProductsAddToBag(productsWithOptionalCondiments);
    else logProductAddToBag(reported);
  }

  // The result tells the caller how far it got. After 'noStore', nothing has been saved or logged.
  // After 'atLimit', the condiments have been saved, but the line hasn't been dispatched.
  function add(line: NewBagLine, notice: BagNotice, reported: AddedLine): 'added' | 'atLimit' | 'noStore' {
    const state = appStore.getState();
    if (!select.user.store(state)) {
      openStoreList();
      return 'noStore';
    }

    if (isAtLimit) void apptentiveAddToBag();
    else appStore.dispatch(addToBag({ ...line, listName: listNameOf(from) }, LINE_EQUALITY_RULES));
    // In the bag, condiments are lines of their own, so save them even if the product is at its limit.
    saveCondiments(reported);
    if (isAtLimit) {
      showBagError(t('bag.itemMaxQuantity'));
      return 'atLimit';
    }

    // The toast about the maximum quantity replaces the toast about the addition.
    const showsLimitToast = !hasStepper && getPrevProductCount(line.productId) + 1 >= maxAllowedPerProduct;
    // If the previous count is 9 and the maximum is 10, then 9 + 1 >= 10, so this toast is skipped
    // and `showPopupIfNeeded` is called below. With a stepper, that comparison doesn't count,
    // because the quantifier has its own limit.
    showBagNotificationTooltip({
      ...notice,
      image: select.product.imageById(line.productId)(state).image,
      price: hidesPrice ? undefined : notice.price,
      skipShowToast: showsLimitToast || shouldHideToolTip(from),
    });
    if (showsLimitToast) showPopupIfNeeded(line.productId, notice.name);
    return 'added';
  }

  // Unlike `add`, this checks neither the store nor the limit. It passes `toastOptions` on, so
  // that the action can show its own messages.
  function update(edit: BagLineEdit, reported: AddedLine) {
    appStore.dispatch(modifyBagWithUnavailableItems(edit, { ...LINE_EQUALITY_RULES, toastOptions, openedLine }));
    saveCondiments(reported);
  }

  // With a stepper, the button stays enabled at the limit, and a press then makes `add` show the
  // error about the maximum quantity. Without one, the button is disabled instead.
  return { add, update, isAddDisabled: isAtLimit && !hasStepper };
}
