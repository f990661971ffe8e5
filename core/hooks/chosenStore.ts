import { isEmptyRecord } from '../rules/values/isRecord';
import { coreSelect } from '../select/coreSelect';
import { resetSelectedStore } from '../store/actions/userData';
import { useCoreDispatch, useCoreSelector } from './storeHooks';

export function useSelectedStoreAddress(): string {
  const { addressLine1, state, zip } = useCoreSelector(coreSelect.user.store)?.contactDetails ?? {};
  return [addressLine1, state, zip].filter(Boolean).join(', ');
}

/** True if the customer has entered a delivery address, but hasn't selected a restaurant that delivers. */
export function useDeliveryDisabledStatus(): boolean {
  const deliveryAddress = useCoreSelector(coreSelect.user.deliveryAddress);
  const isDeliveryEnabled = useCoreSelector(coreSelect.user.isDeliveryEnabled);
  return !isEmptyRecord(deliveryAddress) && !isDeliveryEnabled;
}

export function useResetSelectedStore(): () => void {
  const dispatch = useCoreDispatch();
  return () => {
    dispatch(resetSelectedStore());
  };
}
