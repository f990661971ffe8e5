import type { ListenerRegistrar } from '@corvane/core';
import { authListeners } from './auth/authListeners';
import { bagListeners } from './bag/bagListeners';
import { checkoutListeners } from './checkout/checkoutListeners';
import { communicationModalsListeners } from './communicationModals/communicationModalsListeners';
import { geolocationListeners, locationListeners } from './location/locationListeners';
import { menuListeners } from './menu/menuListeners';
import { orderListeners } from './order/orderListeners';
import { addOutageListeners } from './outages';
import { paymentListeners } from './payment/paymentListeners';
import { addRemoteConfigListener } from './remoteConfig';
import { rewardsCatalogListeners } from './rewards/rewardsCatalogListeners';
import { addTierChangeListener } from './rewards/tierChangeListener';
import { tallyListeners } from './tally/tallyListeners';
import { userDataListeners } from './userData/userDataListeners';

/** If several listeners react to the same action, their effects start in the order of this list. */
export const appListeners: ListenerRegistrar[] = [
  addRemoteConfigListener,
  ...bagListeners,
  ...authListeners,
  ...paymentListeners,
  ...rewardsCatalogListeners,
  addTierChangeListener,
  ...menuListeners,
  ...checkoutListeners,
  ...communicationModalsListeners,
  ...tallyListeners,
  ...locationListeners,
  ...geolocationListeners,
  ...orderListeners,
  ...userDataListeners,
  addOutageListeners,
];
