/*
 * Leads the customer through a check-in. The first listener covers the screen with a loader,
 * refreshes the orders and the position, and then replaces the loader with the screen for one or
 * several orders. The second reacts to the accepted check-in: it confirms it and reports redeemed
 * deals. The position passes between the steps through the store, so the state has to be read
 * again after each update.
 */
import {
  checkInSuccess,
  checkInWithMultipleOrders,
  GeolocationService,
  type ListenerApi,
  type ListenerRegistrar,
  type OrderRecord,
  promoRedeemed,
  type RootState,
  rewardRedeemed,
  updateUserCurrentGeolocation_FAILURE,
  updateUserCurrentGeolocation_SUCCESS,
  waitBriefly,
} from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { StackActions } from '@react-navigation/native';
import { logLocationCheckInError } from '../../../analytics/events/errors';
import { logCheckInButtonClick } from '../../../analytics/events/orders';
import { closePage, dispatchToPage, navigationRef } from '../../../config/navigation/navigationRef';
import { EModalScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { orderIdOf, stageOf } from '../../../utils/orders/orderFacts';
import { locationPermissionGranted, NEEDS_FULL_ACCURACY } from '../../../utils/permissions/permissions';
import { getIsInRangeOfPickupStore } from '../../../utils/stores/getIsInRangeOfPickupStore';
import { select } from '../../select/select';
import { refreshOrders } from './refreshOrders';

const { GENERAL_FULL_LOADER, CHECKIN_STALL_NUMBER, CHECKIN_RESPONSE_MODAL } = EModalScreens;

/**
 * Replaces the loader instead of opening a page above it, so going back doesn't lead to the
 * loader.
 */
const dispatchNavigationTo = (route: EModalScreens, orderId: string) =>
  dispatchToPage(GENERAL_FULL_LOADER, StackActions.replace(route, { orderId }));

/** The customer can collect these orders on the same visit. `pressed` is the order whose button was pressed. */
const findOtherOrdersToCollect = (pressed: OrderRecord | undefined, state: RootState) =>
  select.order
    .ordersToCheckIn(state)
    .filter(
      (order) =>
        orderIdOf(order) !== (pressed && orderIdOf(pressed)) &&
        order.storeData?.storeId === pressed?.storeData?.storeId,
    );

/** If the position is unknown, the check-in screens offer other ways to check in. */
async function updatePosition({ dispatch }: ListenerApi) {
  try {
    dispatch(updateUserCurrentGeolocation_SUCCESS(await GeolocationService.getCurrentPosition()));
  } catch (error) {
    // The error ends here, so the check-in goes on and still opens a screen.
    logLocationCheckInError(error);
    dispatch(updateUserCurrentGeolocation_FAILURE());
  }
}

/**
 * Needs both another order at the same restaurant and a customer in range. With two orders, 990
 * feet opens the screen for several orders, but 1010 feet doesn't.
 */
function canCollectSeveralOrders(state: RootState, orderId: string, isGranted: boolean) {
  const order = select.order.byId(orderId)(state);
  const userCurrentGeolocation = select.geolocation.userCurrentGeolocation(state);
  return (
    findOtherOrdersToCollect(order, state).length > 0 &&
    !!getIsInRangeOfPickupStore({ order, isGranted, userCurrentGeolocation })
  );
}

/** Despite the name, one order is enough. */
export const addCheckInWithMultipleOrdersListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) =>
  startListening({
    actionCreator: checkInWithMultipleOrders,
    async effect({ payload: { orderId } }, api) {
      const { getState } = api;
      try {
        navigationRef.current?.navigate(GENERAL_FULL_LOADER);
        // Don't wait longer for the latest orders, because the customer can't close the loader.
        await waitBriefly(refreshOrders(queryApi, api));
        // Read after the refresh, because the order may have ended since the button was shown.
        const stage = stageOf(select.order.byId(orderId)(getState()));
        if (stage !== 'inProgress') {
          const wasLoaderOpen = closePage(GENERAL_FULL_LOADER);
          // If the loader is already gone, the customer has left the check-in and gets no toast.
          if (wasLoaderOpen) showToast(t(`checkInDrawer.orderEnded.${stage}`), EToastTypes.INFO);
          return;
        }
        const isGranted = await locationPermissionGranted(NEEDS_FULL_ACCURACY);
        logCheckInButtonClick();
        if (isGranted) await updatePosition(api);
        // Calls `getState()` again, because `updatePosition` has just stored a new position.
        const showsSeveralOrders = canCollectSeveralOrders(getState(), orderId, isGranted);
        const route = showsSeveralOrders
          ? EModalScreens.CHECKIN_MULTIPLE_ORDERS_MODAL
          : EModalScreens.USER_CHECKIN_WRAPPER;
        dispatchNavigationTo(route, orderId);
      } catch (error) {
        logLocationCheckInError(error);
        // Without this, an error would leave the customer behind a loader that they can't close.
        closePage(GENERAL_FULL_LOADER);
      }
    },
  });

export const addPostOrderCheckInListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    matcher: endpoints.postOrderCheckIn.matchFulfilled,
    effect({ payload }, { getState }) {
      // The payload's `order` holds the status, not an order. The confirmation screen expects it
      // nested again, as `order: { status }`.
      const { orderId, stallNumber, order: status, fullfillment: fulfillment } = payload;
      const discounts = select.order.byId(orderId)(getState())?.discounts ?? [];

      showToast(t('orders.checkin.success'), EToastTypes.INFO);
      const data = { orderId, stallNumber, order: { status }, fulfillment };
      dispatchToPage(CHECKIN_STALL_NUMBER, StackActions.replace(CHECKIN_RESPONSE_MODAL, { data }));

      for (const { appliedItems, promocode } of discounts) {
        // A discount without applied items wasn't redeemed. With items, a missing promo code means
        // a reward: one such discount reports `rewardRedeemed` and then, after the loop,
        // `checkInSuccess`.
        if (appliedItems?.length) void (promocode == null ? rewardRedeemed() : promoRedeemed());
      }
      void checkInSuccess();
    },
  });
