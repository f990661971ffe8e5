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

/**
 * Creates the middleware with all listeners. Listeners to the same action run in the order in which they are
 * registered. Keep `appListeners` in the middle: when they run, a delivery check must already have selected the
 * restaurant, and a placed order must not have cleared the bag and its price yet.
 */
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
  const registrars = [
    addValidateDeliveryLocationDetailsListener,
    addClearDropOffListener,
    addClearTipListener,
    addRefreshApplicationConfigListener,
    addClearPriceListener,
    ...coreBagListeners,
    ...coreAuthListeners,
    ...appListeners,
    ...corePaymentListeners,
    ...coreOrderListeners,
    addGetUserInfoListener,
  ];
  for (const register of registrars) register(listenerMiddleware.startListening, config, slices, queryApi);
  return listenerMiddleware;
}
