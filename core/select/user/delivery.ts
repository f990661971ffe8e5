import { EOrderOption } from '../../domain/enums/orders';
import type { DeliveryAddress } from '../../domain/records/places';
import { isEmptyRecord } from '../../rules/values/isRecord';
import type { RootState } from '../../store/RootState';
import { derive, NO_FIELDS } from '../derive';

/** An empty record if the order is for pickup. */
export const deliveryAddress = (state: RootState): Partial<DeliveryAddress> =>
  state.userData.deliveryAddress ?? NO_FIELDS;
/** While the order is for pickup, this is the address from before. */
export const lastDeliveryAddress = (state: RootState): Partial<DeliveryAddress> =>
  isEmptyRecord(deliveryAddress(state)) ? (state.userData.lastDeliveryAddress ?? NO_FIELDS) : deliveryAddress(state);
/** The address's id in the map service. */
export const placeId = (state: RootState) => deliveryAddress(state).placeId;

/** An empty string if there is no complete address. */
export const deliveryAddressString = derive([deliveryAddress], ({ addressLine1, addressLine2, city, state }) =>
  addressLine1 && city && state ? [addressLine1, addressLine2, city, state].filter(Boolean).join(', ') : '',
);

const searchTextOf = ({ addressLine1, city, state }: Partial<DeliveryAddress>) =>
  addressLine1 && city && state ? [addressLine1, city, state].join(', ') : '';

/** Without the apartment, because map services don't know apartments. */
export const deliverySearchText = derive([deliveryAddress], searchTextOf);
export const lastDeliverySearchText = derive([lastDeliveryAddress], searchTextOf);

/** Both coordinates are `null` if there is no address. */
export const deliveryAddressLocation = derive([deliveryAddress], ({ lat, lng }) => ({
  latitude: lat ?? null,
  longitude: lng ?? null,
}));

/** Delivery if there is a complete delivery address, or else pickup. */
export const orderOption = (state: RootState) =>
  deliveryAddressString(state) ? EOrderOption.DELIVERY : EOrderOption.PICKUP;
