import {
  apptentiveOAPersonData,
  apptentiveStorePersonData,
  type CoreDispatch,
  isOrderAvailable,
  LogLevel,
  logger,
  resetDeliveryAddress,
  type StoreInfo,
} from '@corvane/core';
import { LOG_EVENT_TYPE, MENU_REWARDS_ERROR } from '../../../config/constants/logging';
import { queryApi, slices } from '../../../store/appStore';
import { AFRESH } from '../../../store/listeners/afresh';
import { menuArgsFor } from '../../../store/listeners/menu/loading';

/** What every pick does, also one of the store that is chosen already. */
export function startPickupAt(store: StoreInfo, dispatch: CoreDispatch): void {
  void apptentiveOAPersonData(isOrderAvailable(store));
  void apptentiveStorePersonData(store.storeId);
  dispatch(resetDeliveryAddress());
  dispatch(slices.payment.actions.clearPayAtLocationData());
  dispatch(slices.userData.actions.optForPayInStore(false));
}

/** Joins the request that the pick's listener has started, if there is one. A failure does not reject. */
export const loadMenu = ({ storeId }: StoreInfo, dispatch: CoreDispatch) =>
  dispatch(queryApi.endpoints.getMenuData.initiate(menuArgsFor(storeId), AFRESH));

/** The rewards carry discounts that are applied to the menu, so the menu has to arrive first. */
export function loadMenuThenRewards(store: StoreInfo, dispatch: CoreDispatch, loadRewards: () => Promise<void>): void {
  loadMenu(store, dispatch)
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
