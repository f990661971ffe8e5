import { EFacilityStatus } from '../../domain/enums/stores';
import type { OrderLimits } from '../../domain/records/store';
import { isEmptyRecord } from '../../rules/values/isRecord';
import type { RootState } from '../../store/RootState';
import { derive, NO_FIELDS } from '../derive';
import { deliveryAddress } from './delivery';

/** The selected restaurant. */
export const store = (state: RootState) => state.userData.store;
export const storeId = (state: RootState) => store(state)?.storeId ?? '';
export const storeName = (state: RootState) => store(state)?.displayName ?? '';
export const storeTimezone = (state: RootState) => store(state)?.storeTimezone ?? '';
/** The beers that the store has on tap. */
export const storeLocalTapList = (state: RootState) => store(state)?.localTapList;
export const storeContactDetails = (state: RootState) => store(state)?.contactDetails;
export const addressLine1 = (state: RootState) => storeContactDetails(state)?.addressLine1 ?? '';

export const orderAheadAvailable = (state: RootState) => store(state)?.orderAheadAvailable ?? false;
/** True if customers can pay only at the store, and not in the app. */
export const isPayInStoreOnlyAvailable = (state: RootState) => store(state)?.isPayInStoreOnlyAvailable ?? false;
/** True if customers may pay at the store instead of in the app. */
export const payInStore = (state: RootState) => store(state)?.payInStore ?? false;
export const isDeliveryEnabled = (state: RootState) => store(state)?.isDeliveryEnabled ?? false;

const features = (state: RootState) => store(state)?.additionalFeatures;

export const isStoreOffline = (state: RootState) => features(state)?.isOffline ?? false;
export const isSelectedStoreGoLocation = (state: RootState) => features(state)?.isGoLocation ?? false;
export const storePreparationTime = (state: RootState) => features(state)?.prepTime ?? 0;
/** The highest total that the store accepts. `NaN` if there is no limit, because no total is greater than `NaN`. */
export const maxOrderTotalAmount = (state: RootState) => Number(features(state)?.MaxOrderTotalAmount?.value);

export const orderLimits = (state: RootState): OrderLimits => store(state)?.orderLimits ?? NO_FIELDS;
export const maxAllowedPerProduct = (state: RootState) => orderLimits(state).maxAllowedPerProduct;
export const maxAllowedItems = (state: RootState) => orderLimits(state).maxAllowedItems;

/** True if the store is in operation and online. Doesn't check its opening hours. */
export const isStoreAvailable = (state: RootState) =>
  store(state)?.facilityStatus === EFacilityStatus.OPEN && !isStoreOffline(state);

export const pickupAddressString = derive([storeContactDetails], (contact) =>
  [contact?.addressLine1, contact?.city, contact?.state].filter(Boolean).join(', '),
);

/** The position of the selected store, or else of the delivery address. */
export const mapCenterPoint = derive([store, deliveryAddress], (chosen, address) => {
  if (chosen) return { longitude: chosen.contactDetails?.longitude, latitude: chosen.contactDetails?.latitude };
  return isEmptyRecord(address) ? undefined : { longitude: address.lng, latitude: address.lat };
});
