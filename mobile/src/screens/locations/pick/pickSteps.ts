import {
  apptentiveOAPersonData,
  apptentiveStorePersonData,
  type CoreDispatch,
  changeOrderPlace,
  isOrderAvailable,
  LogLevel,
  logger,
  type StoreInfo,
} from '@corvane/core';
import { LOG_EVENT_TYPE, MENU_REWARDS_ERROR } from '../../../config/constants/logging';
import { queryApi, slices } from '../../../store/appStore';
import { getMenuQueryArgs } from '../../../store/listeners/menu/loading';
import { REFETCH_ONCE } from '../../../store/listeners/refetchOptions';

/**
 * Starts a pickup order at the restaurant. If `isNewStore` is false, this restaurant is already selected, and only the
 * order type changes to pickup.
 */
export function startPickupAt(store: StoreInfo, isNewStore: boolean, dispatch: CoreDispatch): void {
  void apptentiveOAPersonData(isOrderAvailable(store));
  void apptentiveStorePersonData(store.storeId);
  dispatch(changeOrderPlace({ store: isNewStore ? store : undefined }));
  dispatch(slices.payment.actions.clearPayAtLocationData());
}

/**
 * Loads the restaurant's menu and then the customer's rewards. The menu must come first, because the rewards contain
 * discounts that are applied to the menu.
 */
export function loadMenuThenRewards(store: StoreInfo, dispatch: CoreDispatch, loadRewards: () => Promise<void>): void {
  // A listener has already started this request, and the call shares it. If the request fails, the promise doesn't
  // reject.
  dispatch(queryApi.endpoints.getMenuData.initiate(getMenuQueryArgs(store.storeId), REFETCH_ONCE))
    .then(loadRewards)
    .catch((error: unknown) =>
      logger({
        level: LogLevel.ERROR,
        eventType: LOG_EVENT_TYPE,
        eventName: MENU_REWARDS_ERROR,
        params: { error: error instanceof Error ? error.message : String(error) },
      }),
    );
}
