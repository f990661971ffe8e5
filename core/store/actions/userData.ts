import { createAction } from '@reduxjs/toolkit';
import type { EPushState } from '../../domain/enums/account';
import type { UserDetails } from '../../domain/records/customer';
import type { DeliveryAddress } from '../../domain/records/places';
import type { StoreInfo } from '../../domain/records/store';

export const setPushState = createAction<EPushState | undefined>('userData/setPushState');
/** `endsDelivery`: the order was to be delivered by another restaurant, and is for pickup from now on. */
export const pickStoreAction = createAction('userData/pickStoreAction', (store: StoreInfo, endsDelivery = false) => ({
  payload: store,
  meta: { endsDelivery },
}));
/** Only `startOrderAt` sets an address: it belongs to the restaurant that delivers there. */
export const setDeliveryAddress = createAction<DeliveryAddress>('userData/setDeliveryAddress');
export const resetDeliveryAddress = createAction('userData/resetDeliveryAddress');
/** The back end does not know the restaurant any more. */
export const storeUnlisted = createAction<{ storeId: string }>('userData/storeUnlisted');
export const resetSelectedStore = createAction('userData/resetSelectedStore');
export const profileSaved = createAction<UserDetails>('userData/profileSaved');
export const getUserInfoAction = createAction('userData/getUserInfo');
