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

/** What every pick does. A store that is chosen already is not picked anew, but a delivery becomes a pickup. */
export function startPickupAt(store: StoreInfo, isNewStore: boolean, dispatch: CoreDispatch): void {
  void apptentiveOAPersonData(isOrderAvailable(store));
  void apptentiveStorePersonData(store.storeId);
  dispatch(changeOrderPlace({ store: isNewStore ? store : undefined }));
  dispatch(slices.payment.actions.clearPayAtLocationData());
}

/** The rewards carry discounts that are applied to the menu, so the menu has to arrive first. */
export function loadMenuThenRewards(store: StoreInfo, dispatch: CoreDispatch, loadRewards: () => Promise<void>): void {
  // This joins the request that the pick's listener has started. A failure does not reject.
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
