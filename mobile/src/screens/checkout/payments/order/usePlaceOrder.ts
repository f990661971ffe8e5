import {
  type CallError,
  type CoreDispatch,
  isTooLateToSend,
  type OrderPayment,
  type OrderRecord,
  type RootState,
  resetDeliveryAddress,
  textAt,
  useResetSelectedStore,
} from '@corvane/core';
import { ignoreTouchesOnNewContent, keepRunning } from '@corvane/platform';
import { EToastTypes, hideToast, showToast } from '@corvane/ui-kit';
import { Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import { OPTIMIZELY_ENABLE_CLEAR_LOCATION_DATA } from '../../../../analytics/experiments/flags';
import { useOptimizely } from '../../../../analytics/experiments/useOptimizely';
import { navigationRef } from '../../../../config/navigation/navigationRef';
import type { RouteParams } from '../../../../config/navigation/routeParams';
import { useGlobalMenuData } from '../../../../hooks/menu/useGlobalMenuData';
import { NO_SESSION, useSession } from '../../../../hooks/session/useSession';
import { t } from '../../../../locales/t';
import { queryApi, slices } from '../../../../store/appStore';
import { useAppDispatch } from '../../../../store/hooks';
import { getMenuQueryArgs } from '../../../../store/listeners/menu/loading';
import { REFETCH_ONCE } from '../../../../store/listeners/refetchOptions';
import { select } from '../../../../store/select/select';
import { openOrderDetails } from '../../../../utils/orders/openOrder';
import { addTopUpNotice, describeOrderFailure } from '../../describeOrderFailure';
import { isOpenInCheckout, openPaymentAnimation, returnToCheckout } from './checkoutNavigation';
import { chooseFailureReaction } from './chooseFailureReaction';
import { offerToOrderAsGuest } from './offerToOrderAsGuest';
import { openEarlierOrder } from './openEarlierOrder';
import { getOrderErrorSubtitle, getPaymentAnimation } from './orderOutcomeRules';
import { renewPrice } from './renewPrice';
import { runPayment, type StartPayment } from './runPayment';

type OrderFailure = RouteParams['CHECKOUT_ERROR_MODAL'];

/** After a rejected order, the menu's prices may be outdated. */
const refetchMenuAndPrice = () => (dispatch: CoreDispatch, getState: () => RootState) => {
  const storeId = select.user.storeId(getState());
  void dispatch(queryApi.endpoints.getMenuData.initiate(getMenuQueryArgs(storeId), REFETCH_ONCE));
  // Checkout then requests a new price.
  dispatch(slices.tally.actions.discardRejectedPrice(select.tally.totalAmount(getState())));
};

/** On this page, the customer could repeat a top-up that succeeded before the order failed. */
function closeReloadPage() {
  if (isOpenInCheckout('RELOAD_GIFT_CARD')) returnToCheckout();
}

/** Shows the outcome even if the customer has left checkout. */
export function usePlaceOrder() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const { getFlagDecision } = useOptimizely();
  const { setSession } = useSession();
  const resetSelectedStore = useResetSelectedStore();
  const { fetchGlobalMenuData } = useGlobalMenuData();

  function openPlacedOrder(order: OrderRecord) {
    // After a sign-out during the payment, the Redux store lacks the order, so the app can't show its details.
    const isListed = !!select.order.byId(order.orderId)(getState());
    if (!isListed || !isOpenInCheckout('CHECKOUT')) return showToast(t('checkout.orderPlaced'));
    dispatch(slices.payment.actions.setStage('placed'));
    hideToast();
    const { orderId } = order;
    const isGiftCardPageOpen = isOpenInCheckout('PAYMENTS_SCREEN') || isOpenInCheckout('RELOAD_GIFT_CARD');
    const animation = getPaymentAnimation(order, getState());
    // By design, skip the animation if a gift card page is open, even if the customer also used a credit card.
    if (animation && !isGiftCardPageOpen) openPaymentAnimation(animation);
    else openOrderDetails({ orderId });

    // After an order, deselect the restaurant, unless the bag already contains items for the next order.
    const hasLines = select.bag.itemsWithValidity(getState()).length > 0;
    if (hasLines || !getFlagDecision(OPTIMIZELY_ENABLE_CLEAR_LOCATION_DATA)) return;
    setSession(NO_SESSION);
    resetSelectedStore();
    dispatch(resetDeliveryAddress());
    void fetchGlobalMenuData();
  }

  function showFailure(paymentError: CallError | undefined, payments: OrderPayment[], approvedAt: number) {
    const earlierOrderId = textAt(paymentError, 'data', 'earlierOrderId');
    if (earlierOrderId) return dispatch(openEarlierOrder(earlierOrderId));

    const state = getState();
    const { reloadedBalance } = state.payment;
    const hasPendingOrder = select.order.paymentStage(state) === 'unknown';
    const errorSubtitle = getOrderErrorSubtitle(paymentError, payments, reloadedBalance !== undefined);
    const failure: OrderFailure = { paymentError, errorSubtitle, hasPendingOrder, reloadedBalance };

    switch (chooseFailureReaction(paymentError, { hasPendingOrder, isCheckoutOpen: isOpenInCheckout('CHECKOUT') })) {
      case 'offer to order as guest':
        closeReloadPage();
        return dispatch(offerToOrderAsGuest());
      case 'show toast':
        return showToast(describeOrderFailure(failure).subtitle, EToastTypes.ERROR);
      case 'ask for new time': {
        returnToCheckout();
        const reason = isTooLateToSend(approvedAt)
          ? 'checkout.sleptTooLong'
          : 'checkout.timeValidation.toastErrorMessage';
        showToast(addTopUpNotice(t(reason), reloadedBalance), EToastTypes.ERROR);
        // This request also checks the time again. If the time is impossible, the customer must choose another.
        return dispatch(slices.tally.actions.requestNewPrice());
      }
      case 'ask for new price':
        returnToCheckout();
        if (reloadedBalance !== undefined) showToast(addTopUpNotice(t('checkout.priceHasEnded'), reloadedBalance));
        return dispatch(refetchMenuAndPrice());
      default:
        closeReloadPage();
        ignoreTouchesOnNewContent();
        return navigationRef.current?.navigate('CHECKOUT_ERROR_MODAL', failure);
    }
  }

  async function pay(start: StartPayment): Promise<boolean> {
    if (!select.tally.isPayable(getState()) && !(await dispatch(renewPrice()))) return false;
    return dispatch(
      runPayment(start, (outcome, approvedAt) => {
        if ('order' in outcome) openPlacedOrder(outcome.order);
        else showFailure(outcome.error, outcome.payments, approvedAt);
      }),
    );
  }

  /** Resolves with `true` if an order was placed. */
  return async function placeOrder(start: StartPayment): Promise<boolean> {
    if (select.order.isBeingPaid(getState())) return false;
    Keyboard.dismiss();
    // If the customer locks the phone, an iPhone could otherwise suspend the app before the order is sent.
    return keepRunning(() => pay(start));
  };
}
