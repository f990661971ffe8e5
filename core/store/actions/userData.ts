import { createAction } from '@reduxjs/toolkit';
import type { EPushState } from '../../domain/enums/account';
import type { UserDetails } from '../../domain/records/customer';
import type { DeliveryAddress } from '../../domain/records/places';
import type { StoreInfo } from '../../domain/records/store';

/** `undefined` deletes the customer's choice, so that the app can ask again. */
export const setPushState = createAction<EPushState | undefined>('userData/setPushState');
/** `endsDelivery` is true if the order changes from delivery to pickup. */
export const pickStoreAction = createAction('userData/pickStoreAction', (store: StoreInfo, endsDelivery = false) => ({
  payload: store,
  meta: { endsDelivery },
}));
/** Use `changeOrderPlace` instead, which also sets a restaurant that delivers to the address. */
export const setDeliveryAddress = createAction<DeliveryAddress>('userData/setDeliveryAddress');
/** With `isRemembered`, the address stays known for the customer's next delivery. */
export const resetDeliveryAddress = createAction('userData/resetDeliveryAddress', (isRemembered = false) => ({
  payload: undefined,
  meta: { isRemembered },
}));
/** The back end doesn't know the selected restaurant any more, so the app treats this restaurant as closed. */
export const storeUnlisted = createAction<{ storeId: string }>('userData/storeUnlisted');
export const resetSelectedStore = createAction('userData/resetSelectedStore');
/** The payload is the changed profile. */
export const profileSaved = createAction<UserDetails>('userData/profileSaved');
export const getUserInfoAction = createAction('userData/getUserInfo');
