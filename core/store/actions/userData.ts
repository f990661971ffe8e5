import { createAction } from '@reduxjs/toolkit';
import type { EPushState } from '../../domain/enums/account';
import type { UserDetails } from '../../domain/records/customer';
import type { DeliveryAddress } from '../../domain/records/places';
import type { StoreInfo } from '../../domain/records/store';

/** Stores whether the customer wants notifications. `undefined` deletes this choice, so that the app can ask again. */
export const setPushState = createAction<EPushState | undefined>('userData/setPushState');
/**
 * Selects a restaurant, or updates the data of the selected one. `endsDelivery` is true if the order changes from
 * delivery to pickup.
 */
export const pickStoreAction = createAction('userData/pickStoreAction', (store: StoreInfo, endsDelivery = false) => ({
  payload: store,
  meta: { endsDelivery },
}));
/**
 * Sets the delivery address, but not the restaurant. Use `changeOrderPlace` instead, which sets both, because the
 * restaurant must deliver to the address.
 */
export const setDeliveryAddress = createAction<DeliveryAddress>('userData/setDeliveryAddress');
/** Makes the order a pickup. With `isRemembered`, the address stays known for the customer's next delivery. */
export const resetDeliveryAddress = createAction('userData/resetDeliveryAddress', (isRemembered = false) => ({
  payload: undefined,
  meta: { isRemembered },
}));
/**
 * Dispatched if the back end doesn't know the selected restaurant any more. The app then treats this restaurant as
 * closed.
 */
export const storeUnlisted = createAction<{ storeId: string }>('userData/storeUnlisted');
export const resetSelectedStore = createAction('userData/resetSelectedStore');
/** Dispatched after the back end has saved a change of the customer's profile. The payload is the changed profile. */
export const profileSaved = createAction<UserDetails>('userData/profileSaved');
/** Makes the app load the customer's profile. */
export const getUserInfoAction = createAction('userData/getUserInfo');
