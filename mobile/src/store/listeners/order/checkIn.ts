import {
  type CoreApi,
  checkInOrderStatusSet,
  checkInSuccess,
  checkInWithMultipleOrders,
  GeolocationService,
  type ListenerApi,
  type ListenerRegistrar,
  promoRedeemed,
  type RootState,
  rewardRedeemed,
} from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { StackActions } from '@react-navigation/native';
import { logLocationCheckInError } from '../../../analytics/events/errors';
import { logCheckInButtonClick } from '../../../analytics/events/orders';
import { goBack, navigationRef } from '../../../config/navigation/navigationRef';
import { EModalScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { getIsInRangeOfPickupStore } from '../../../utils/getIsInRangeOfPickupStore';
import { locationPermissionGranted } from '../../../utils/permissions';
import { select } from '../../select/select';
import type { Fulfilled } from '../callActions';
import { createPostOrderCheckInEffectForRokt } from './partnerOffers';

const replaceScreen = (route: EModalScreens, params: object) =>
  navigationRef.current?.dispatch(StackActions.replace(route, params));

const dispatchNavigationTo = (route: EModalScreens, orderId: string) => replaceScreen(route, { orderId });

/** Only a customer who is at the restaurant, with several orders waiting, has to choose among them. */
async function isShouldShowMultipleCheckInOrdersModal(state: RootState, orderId: string, isGranted: boolean) {
  const waiting = select.order.list(state).filter(({ orderStatus }) => checkInOrderStatusSet.has(orderStatus));
  if (!isGranted || waiting.length < 2) return false;
  const userCurrentGeolocation = await GeolocationService.getCurrentPosition();
  return !!getIsInRangeOfPickupStore({ order: select.order.byId(orderId)(state), isGranted, userCurrentGeolocation });
}

const createCheckInWithMultipleOrdersEffect =
  ({ endpoints }: CoreApi) =>
  async (
    { payload: { orderId } }: ReturnType<typeof checkInWithMultipleOrders>,
    { dispatch, getState }: ListenerApi,
  ) => {
    try {
      navigationRef.current?.navigate(EModalScreens.GENERAL_FULL_LOADER);
      // A guest's history is empty, and would wipe the orders that this phone remembers.
      if (select.user.isLoggedIn(getState())) await dispatch(endpoints.getOrders.initiate(undefined, { track: false }));
      const isGranted = await locationPermissionGranted();
      logCheckInButtonClick();
      const hasChoice = await isShouldShowMultipleCheckInOrdersModal(getState(), orderId, isGranted);
      const route = hasChoice ? EModalScreens.CHECKIN_MULTIPLE_ORDERS_MODAL : EModalScreens.USER_CHECKIN_WRAPPER;
      dispatchNavigationTo(route, orderId);
    } catch (error) {
      logLocationCheckInError(error);
      goBack();
    }
  };

const createPostOrderCheckInEffect =
  () =>
  ({ payload }: Fulfilled<'postOrderCheckIn'>, { getState }: ListenerApi) => {
    const { orderId, stallNumber, order: status, fullfillment: fulfillment } = payload;
    const discounts = select.order.byId(orderId)(getState())?.discounts ?? [];

    showToast(t('orders.checkin.success'), EToastTypes.INFO);
    replaceScreen(EModalScreens.CHECKIN_RESPONSE_MODAL, {
      data: { orderId, stallNumber, order: { status }, fulfillment },
    });

    for (const { appliedItems, promocode } of discounts) {
      if (appliedItems?.length) void (promocode == null ? rewardRedeemed() : promoRedeemed());
    }
    void checkInSuccess();
  };

export const addCheckInWithMultipleOrdersListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) =>
  startListening({ actionCreator: checkInWithMultipleOrders, effect: createCheckInWithMultipleOrdersEffect(queryApi) });

export const addPostOrderCheckInListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  const matcher = endpoints.postOrderCheckIn.matchFulfilled;
  startListening({ matcher, effect: createPostOrderCheckInEffect() });
  startListening({ matcher, effect: createPostOrderCheckInEffectForRokt() });
};
