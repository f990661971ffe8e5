import { LogLevel, logger, type RootState, type StoreState, waitBriefly } from '@corvane/core';
import { ignoreTouchesOnNewContent } from '@corvane/platform';
import { EToastTypes, showToast, useEventCallback } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { logCTABagEvents } from '../../../analytics/events/bag';
import { OPTIMIZELY_EVENTS } from '../../../analytics/experiments/experimentVocabulary';
import { useOptimizely } from '../../../analytics/experiments/useOptimizely';
import { ANALYTICS_CTA_CLICK } from '../../../analytics/vocabulary/parameterValues';
import { isBrandIn } from '../../../config/brand';
import { ENABLE_PROMO_UI_BRANDS } from '../../../config/features/offers';
import { closePage, isScreenHasInStack } from '../../../config/navigation/navigationRef';
import { EAppRoutes, EModalScreens } from '../../../config/navigation/routes';
import { usePromoCode } from '../../../hooks/bag/usePromoCode';
import { t } from '../../../locales/t';
import { queryApi, slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { loadTimeSlots } from '../../../store/listeners/checkout/loadTimeSlots';
import { select } from '../../../store/select/select';
import { waitFor } from '../../../utils/time/promises';
import { openPromoAlert } from '../alerts/openPromoAlert';
import { containsNoDishes } from '../bagSelectors';
import { isDealUsableHere, isRewardExpired, redeemedReward } from '../deals/dealSelectors';
import { bagTotals } from '../totals/bagTotals';
import { askAboutCloserStore, askInCheckout, isAboutOrder } from './askAboutCloserStore';
import { bringBagUpToDate } from './bringBagUpToDate';
import { type CheckoutGateFacts, decideCheckout } from './decideCheckout';
import { findCloserStore } from './findCloserStore';
import { useChooseStoreBeforeCheckout } from './useChooseStoreBeforeCheckout';

/** After this time, a loader covers the bag during the search for a closer restaurant. */
const LOADER_DELAY_MS = 500;

function gateFacts(state: RootState): CheckoutGateFacts {
  return {
    isDealUsableHere: isDealUsableHere(state),
    hasUnmetDeal: select.bag.hasAppliedOffer(state) && !select.bag.isDealFulfilled(state),
    isPromoExpired: select.bag.hasPromoCodeEnded(state),
    isRewardExpired: isRewardExpired(state),
    isClosed: select.user.isOrderingUnavailableDueWorkingHours(state),
  };
}

/** `undefined` if no discount was calculated. */
const subtotalBeforeDiscount = (state: RootState) => select.bag.discount(state).subTotal;

/** True if the same order has become more expensive, for example because a happy hour has ended. */
const hasTotalRisen = (before: RootState, now: RootState): boolean =>
  bagTotals(now).total > bagTotals(before).total &&
  // If this subtotal has changed, menu prices have probably changed, too, and checkout itself tells the customer.
  subtotalBeforeDiscount(now) === subtotalBeforeDiscount(before) &&
  select.tally.decisionsKey(now) === select.tally.decisionsKey(before);

const reportFailure = (error: unknown) =>
  void logger({ level: LogLevel.ERROR, eventName: 'checkout_check_failure', params: { error } });

type BagActions = {
  addMoreFromBag: () => void;
  /** Resolves with `false` if the typed promo code can't be applied. */
  applyTypedCode: () => Promise<boolean>;
};

/** Checks the bag, and then opens checkout or an alert about a problem. */
export function useCheckoutGate({ addMoreFromBag, applyTypedCode }: BagActions) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // Read the latest state from this Redux store, because the checks can take a while.
  const appStore = useStore<StoreState>();
  const { handleEventTrack } = useOptimizely();
  const { resetErrorCache } = usePromoCode();
  const isPressed = useRef(false);
  const latestSearch = useRef<ReturnType<typeof findCloserStore>>(undefined);
  const [isChecking, setIsChecking] = useState(false);
  const chooseStore = useChooseStoreBeforeCheckout();

  const goToCheckout = useEventCallback(() => {
    handleEventTrack(OPTIMIZELY_EVENTS.CHECKOUT_CLICK);
    logCTABagEvents(ANALYTICS_CTA_CLICK.CHECKOUT, '');
    dispatch(slices.payment.actions.clearPayAtLocationData());
    dispatch(slices.bag.actions.removeMarkedItems());
    navigation.navigate(EAppRoutes.CHECKOUT_STACK, { screen: EModalScreens.CHECKOUT, params: { showAsapTime: true } });
  });

  const openExpiryAlert = (description: string) =>
    openPromoAlert({
      dealSubTitle: t('bag.promoExpirationAlertSubtitle'),
      dealTitle: t('bag.promoExpirationAlertTitle'),
      description,
      cancelButtonText: t('bag.addMoreItems'),
      confirmButtonText: t('bag.checkout'),
      handleAddMore: addMoreFromBag,
      handleCheckout: goToCheckout,
      redeemedReward: redeemedReward(appStore.getState()),
    });

  /** The customer may have left or emptied the bag during the checks. */
  const canStillCheckOut = () => !containsNoDishes(appStore.getState()) && navigation.isFocused();

  const startCheckout = useEventCallback(() => {
    if (!canStillCheckOut()) return;
    const state = appStore.getState();
    if (isBrandIn(ENABLE_PROMO_UI_BRANDS)) resetErrorCache();

    switch (decideCheckout(gateFacts(state))) {
      case 'dealsAlert':
        ignoreTouchesOnNewContent();
        return navigation.navigate(EModalScreens.DEALS_ALERT, { handleCheckout: goToCheckout });
      case 'promoExpiredAlert':
        return openExpiryAlert(t('bag.promoExpirationAlertText'));
      case 'rewardExpiredAlert':
        return openExpiryAlert(t('bag.rewardExpirationAlertText'));
      case 'closedAlert':
        ignoreTouchesOnNewContent();
        return navigation.navigate(EModalScreens.STORE_IS_CLOSED_ALERT, {
          alertText: t('bag.storeIsClosedAlertModal.bagDescription'),
        });
      case 'checkout':
        return goToCheckout();
    }
  });

  async function checkFarAwayThenCheckout(search: ReturnType<typeof findCloserStore>, searchInTime: typeof search) {
    const isSlow = await Promise.race([searchInTime.then(() => false), waitFor(LOADER_DELAY_MS).then(() => true)]);
    if (isSlow) {
      // The loader would cover the next page, or the undo button of a removed dish.
      if (!canStillCheckOut()) return;
      navigation.navigate(EModalScreens.GENERAL_FULL_LOADER);
      await searchInTime;
      // If the loader is already closed, the customer may have opened another page, for example by a deep link.
      if (!closePage(EModalScreens.GENERAL_FULL_LOADER)) return;
    }
    const closer = await searchInTime;
    if (!canStillCheckOut()) return;
    if (closer && isAboutOrder(closer, appStore.getState()))
      return askAboutCloserStore(closer, { shouldRefreshStoreList: false }, startCheckout);
    startCheckout();
    // After five seconds, checkout opens without the search's result, so ask there if a closer restaurant is found.
    // After another press, only the new search may ask, or the customer would have to answer twice.
    void search.then((late) => {
      if (late && search === latestSearch.current) void askInCheckout(late, appStore.getState);
    });
  }

  async function runChecks() {
    const before = appStore.getState();
    // Request everything now, because each response can take seconds. Checkout's price request uses the time slots.
    loadTimeSlots(queryApi, dispatch, before);
    const search = findCloserStore(dispatch, appStore.getState);
    latestSearch.current = search;
    const searchInTime = waitBriefly(search);
    const keepsDeal = await bringBagUpToDate(appStore);
    // If the deal is lost, the customer must first see the new total.
    if (!keepsDeal || !navigation.isFocused()) return;
    await checkFarAwayThenCheckout(search, searchInTime);
    if (isScreenHasInStack(EModalScreens.CHECKOUT) && hasTotalRisen(before, appStore.getState())) {
      showToast(t('checkout.newTotalTitle'), EToastTypes.INFO);
    }
  }

  async function checkThenStart() {
    if (isPressed.current) return;
    // If the restaurant is closed, skip the slow checks, because `startCheckout` opens an alert.
    if (select.user.isOrderingUnavailableDueWorkingHours(appStore.getState())) return startCheckout();
    isPressed.current = true;
    setIsChecking(true);
    // After an uncaught error, the checkout button would stay disabled.
    await runChecks().catch(reportFailure);
    isPressed.current = false;
    setIsChecking(false);
  }

  async function pressCheckout() {
    // Apply the typed promo code first, because a change of restaurant can clear the code.
    if (!(await applyTypedCode()) || !navigation.isFocused()) return;
    if (select.user.store(appStore.getState())) void checkThenStart();
    else chooseStore(() => void checkThenStart());
  }

  return {
    /** Skips the slow checks. For customers who return to checkout from the promo code alert. */
    startCheckout,
    pressCheckout: () => void pressCheckout(),
    isChecking,
  };
}
