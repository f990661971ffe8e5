import type { StoreInfo } from '@corvane/core';
import { logDoordashDeliveryInfos } from '../../analytics/events/fulfillment';
import { DELIVERY_ANALYTICS_EVENTS } from '../../analytics/vocabulary/eventNames';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_DOORDASH_DELIVERY_EVENTS } from '../../config/features/analytics';
import { navigationRef } from '../../config/navigation/navigationRef';

type Store = Pick<StoreInfo, 'storeId' | 'displayName'>;

function logHandOff({ storeId, displayName }: Store, clickText: string) {
  if (isBrandIn(BRANDS_WITH_DOORDASH_DELIVERY_EVENTS)) logDoordashDeliveryInfos(storeId, displayName, clickText);
}

/** The page is the same for all stores. The route requires a `storeId`, but the page ignores it. */
export function openDeliveryPartner(store: Store): void {
  logHandOff(store, DELIVERY_ANALYTICS_EVENTS.CONTINUE_DOORDASH_ORDER);
  navigationRef.current?.navigate('DELIVERY_STACK', { screen: 'DELIVERY_SCREEN', params: { storeId: store.storeId } });
}

export function askToOpenDeliveryPartner(store: Store): void {
  logHandOff(store, DELIVERY_ANALYTICS_EVENTS.START_DOORDASH_ORDER);
  navigationRef.current?.navigate('DELIVERY_ALERT_MODAL', { storeId: store.storeId, displayName: store.displayName });
}
