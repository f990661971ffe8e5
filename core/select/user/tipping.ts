import { EServiceType } from '../../domain/enums/stores';
import { isEmptyRecord } from '../../rules/values/isRecord';
import type { RootState } from '../../store/RootState';
import { configSelector } from '../applicationConfig';
import { isPayInStoreOnlyAvailable, payInStore, store } from './chosenStore';
import { deliveryAddress, orderOption } from './delivery';

/** True if the customer has chosen to pay at the store. Doesn't check whether the store allows this. */
export const optedPayInStore = (state: RootState) => state.userData.optPayInStore;
/**
 * True if the customer has chosen to pay at the store, and the store allows this. Can be true for a delivery, so
 * usually use `isPayInStoreEnabled` instead.
 */
export const optForPayInStore = (state: RootState) => payInStore(state) && !!optedPayInStore(state);
/** True if the customer has chosen to pay at the store, the store allows this, and the order isn't a delivery. */
export const isPayInStoreEnabled = (state: RootState) =>
  optForPayInStore(state) && isEmptyRecord(deliveryAddress(state));

/**
 * True if the store offers the order's service (pickup or delivery) and allows tips for it. `undefined` if the store's
 * `services` lack this information.
 */
export function isTippingEnabledForService(state: RootState): boolean | undefined {
  const service = store(state)?.services?.find(({ serviceType }) => serviceType === EServiceType[orderOption(state)]);
  return service?.isTippingEnabled && service.isFulFillment;
}

/**
 * True if the settings and the restaurant allow a tip, and the customer pays in the app. In `mobile`, use `tipOptions`,
 * which also checks whether the brand offers tips.
 */
export const isTippingEnabled = (state: RootState): boolean =>
  !configSelector(state).disableTips &&
  !isPayInStoreEnabled(state) &&
  !isPayInStoreOnlyAvailable(state) &&
  !!store(state)?.isTippingAccepted &&
  (isTippingEnabledForService(state) ?? true);
