import { EServiceType } from '../../domain/enums/stores';
import { isEmptyRecord } from '../../rules/values/isRecord';
import type { RootState } from '../../store/RootState';
import { configSelector } from '../applicationConfig';
import { isPayInStoreOnlyAvailable, payInStore, store } from './chosenStore';
import { deliveryAddress, orderOption } from './delivery';

/** Doesn't check whether the store allows this. */
export const optedPayInStore = (state: RootState) => state.userData.optPayInStore;
/** Can be true for a delivery, so usually use `isPayInStoreEnabled` instead. */
export const optForPayInStore = (state: RootState) => payInStore(state) && !!optedPayInStore(state);
/** False for deliveries. */
export const isPayInStoreEnabled = (state: RootState) =>
  optForPayInStore(state) && isEmptyRecord(deliveryAddress(state));

/** `undefined` if the store's `services` lack this information. */
export function isTippingEnabledForService(state: RootState): boolean | undefined {
  const service = store(state)?.services?.find(({ serviceType }) => serviceType === EServiceType[orderOption(state)]);
  return service?.isTippingEnabled && service.isFulFillment;
}

/** In `mobile`, use `tipOptions`, which also checks whether the brand offers tips. */
export const isTippingEnabled = (state: RootState): boolean =>
  !configSelector(state).disableTips &&
  !isPayInStoreEnabled(state) &&
  !isPayInStoreOnlyAvailable(state) &&
  !!store(state)?.isTippingAccepted &&
  (isTippingEnabledForService(state) ?? true);
