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

/** `isNewStore` is false if the restaurant was already selected. */
export function selectPickupStore(store: StoreInfo, isNewStore: boolean, dispatch: CoreDispatch): void {
  void apptentiveOAPersonData(isOrderAvailable(store));
  void apptentiveStorePersonData(store.storeId);
  dispatch(changeOrderPlace({ store: isNewStore ? store : undefined }));
  dispatch(slices.payment.actions.clearPayAtLocationData());
}

export function loadMenuThenRewards(store: StoreInfo, dispatch: CoreDispatch, loadRewards: () => Promise<void>): void {
  dispatch(queryApi.endpoints.getMenuData.initiate(getMenuQueryArgs(store.storeId), REFETCH_ONCE))
    // `.then` also runs if the menu request fails, because RTK Query resolves with the error.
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
