import { createListenerMiddleware } from '@reduxjs/toolkit';
import type { CoreApi } from '../api/createCoreApi';
import type { CoreConfig } from '../CoreConfig';
import { LogLevel } from '../log/LogLevel';
import { logger } from '../log/logger';
import type { Slices } from './createSlices';
import type { ListenerRegistrar } from './ListenerRegistrar';
import { addRefreshApplicationConfigListener } from './listeners/applicationConfig';
import { addGetUserInfoListener, coreAuthListeners } from './listeners/auth';
import { coreBagListeners } from './listeners/bag';
import {
  addClearDropOffListener,
  addClearTipListener,
  addValidateDeliveryLocationDetailsListener,
} from './listeners/geolocation';
import { coreOrderListeners } from './listeners/orders';
import { corePaymentListeners } from './listeners/payments';
import { addClearPriceListener } from './listeners/tally';
import type { CoreDispatch, StoreState } from './StoreState';

export function createAppListenerMiddleware(
  config: CoreConfig,
  slices: Slices,
  queryApi: CoreApi,
  appListeners: readonly ListenerRegistrar[],
) {
  const listenerMiddleware = createListenerMiddleware<StoreState, CoreDispatch>({
    onError(error) {
      if (__DEV__) console.error(error);
      void logger({ level: LogLevel.ERROR, eventName: 'listener_failure', params: { error } });
    },
  });
  // If several listeners react to the same action, they run in this order.
  const registrars = [
    // Keep this listener first, because later ones may read the delivery address and the restaurant that it stores.
    addValidateDeliveryLocationDetailsListener,
    addClearDropOffListener,
    addClearTipListener,
    addRefreshApplicationConfigListener,
    addClearPriceListener,
    ...coreBagListeners,
    ...coreAuthListeners,
    ...appListeners,
    ...corePaymentListeners,
    // Keep these after `appListeners`, which need the ordered dishes that `coreOrderListeners` remove from the bag.
    ...coreOrderListeners,
    addGetUserInfoListener,
  ];
  for (const register of registrars) register(listenerMiddleware.startListening, config, slices, queryApi);
  return listenerMiddleware;
}
