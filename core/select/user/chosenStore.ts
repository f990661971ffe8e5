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
/** The selected restaurant's address, coordinates and phone number. */
export const storeContactDetails = (state: RootState) => store(state)?.contactDetails;
/** The selected restaurant's street and house number. */
export const addressLine1 = (state: RootState) => storeContactDetails(state)?.addressLine1 ?? '';

/** True if the store accepts orders from the app ("order ahead"). */
export const orderAheadAvailable = (state: RootState) => store(state)?.orderAheadAvailable ?? false;
/** True if the store accepts no payments in the app, so that customers can pay only at the store. */
export const isPayInStoreOnlyAvailable = (state: RootState) => store(state)?.isPayInStoreOnlyAvailable ?? false;
/** True if customers may pay at the store instead of in the app. */
export const payInStore = (state: RootState) => store(state)?.payInStore ?? false;
export const isDeliveryEnabled = (state: RootState) => store(state)?.isDeliveryEnabled ?? false;

const features = (state: RootState) => store(state)?.additionalFeatures;

/** True if the store's ordering system is offline. Then the store can't receive orders from the app. */
export const isStoreOffline = (state: RootState) => features(state)?.isOffline ?? false;
/** True if the store is a "go" restaurant, which has no table service. */
export const isSelectedStoreGoLocation = (state: RootState) => features(state)?.isGoLocation ?? false;
/** How many minutes the store needs to prepare an order. */
export const storePreparationTime = (state: RootState) => features(state)?.prepTime ?? 0;
/** The store's limit for the total of an order. `NaN` if there is no limit, so that `total >= limit` is false. */
export const maxOrderTotalAmount = (state: RootState) => Number(features(state)?.MaxOrderTotalAmount?.value);

/** How many units one order may contain at the selected restaurant, of each product and in total. */
export const orderLimits = (state: RootState): OrderLimits => store(state)?.orderLimits ?? NO_FIELDS;
/** How many units of the same product an order can contain. `undefined` if the store sets no limit. */
export const maxAllowedPerProduct = (state: RootState) => orderLimits(state).maxAllowedPerProduct;
/**
 * The most units that an order can contain. The app counts only condiments, so the back end can still reject too many
 * dishes.
 */
export const maxAllowedItems = (state: RootState) => orderLimits(state).maxAllowedItems;

/** True if the store is neither closed (temporarily or for good) nor offline. Ignores the daily opening hours. */
export const isStoreAvailable = (state: RootState) =>
  store(state)?.facilityStatus === EFacilityStatus.OPEN && !isStoreOffline(state);

/** The selected restaurant's address in one line. */
export const pickupAddressString = derive([storeContactDetails], (contact) =>
  [contact?.addressLine1, contact?.city, contact?.state].filter(Boolean).join(', '),
);

/**
 * The position of the selected restaurant, or else of the delivery address. The map of restaurants usually starts
 * there.
 */
export const mapCenterPoint = derive([store, deliveryAddress], (chosen, address) => {
  if (chosen) return { longitude: chosen.contactDetails?.longitude, latitude: chosen.contactDetails?.latitude };
  return isEmptyRecord(address) ? undefined : { longitude: address.lng, latitude: address.lat };
});
