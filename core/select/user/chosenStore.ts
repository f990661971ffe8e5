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
/** The beers that the selected restaurant has on tap. */
export const storeLocalTapList = (state: RootState) => store(state)?.localTapList;
export const storeContactDetails = (state: RootState) => store(state)?.contactDetails;
export const addressLine1 = (state: RootState) => storeContactDetails(state)?.addressLine1 ?? '';

export const orderAheadAvailable = (state: RootState) => store(state)?.orderAheadAvailable ?? false;
export const isPayInStoreOnlyAvailable = (state: RootState) => store(state)?.isPayInStoreOnlyAvailable ?? false;
/** If true, customers may pay at the store instead of in the app. */
export const payInStore = (state: RootState) => store(state)?.payInStore ?? false;
export const isDeliveryEnabled = (state: RootState) => store(state)?.isDeliveryEnabled ?? false;

const features = (state: RootState) => store(state)?.additionalFeatures;

export const isStoreOffline = (state: RootState) => features(state)?.isOffline ?? false;
/** A "go" restaurant has no table service. */
export const isSelectedStoreGoLocation = (state: RootState) => features(state)?.isGoLocation ?? false;
/** In minutes. */
export const storePreparationTime = (state: RootState) => features(state)?.prepTime ?? 0;
/** `NaN` if there is no limit, so that `total >= limit` is false. */
export const maxOrderTotalAmount = (state: RootState) => Number(features(state)?.MaxOrderTotalAmount?.value);

/** The most units that one order can contain, of each product and in total. */
export const orderLimits = (state: RootState): OrderLimits => store(state)?.orderLimits ?? NO_FIELDS;
/** `undefined` if the store sets no limit. */
export const maxAllowedPerProduct = (state: RootState) => orderLimits(state).maxAllowedPerProduct;
/** The app counts only condiments, so the back end can still reject too many dishes. */
export const maxAllowedItems = (state: RootState) => orderLimits(state).maxAllowedItems;

/** Ignores the daily opening hours. */
export const isStoreAvailable = (state: RootState) =>
  store(state)?.facilityStatus === EFacilityStatus.OPEN && !isStoreOffline(state);

export const pickupAddressString = derive([storeContactDetails], (contact) =>
  [contact?.addressLine1, contact?.city, contact?.state].filter(Boolean).join(', '),
);

/** The selected restaurant's position, or else that of the delivery address. */
export const mapCenterPoint = derive([store, deliveryAddress], (chosen, address) => {
  if (chosen) return { longitude: chosen.contactDetails?.longitude, latitude: chosen.contactDetails?.latitude };
  return isEmptyRecord(address) ? undefined : { longitude: address.lng, latitude: address.lat };
});
