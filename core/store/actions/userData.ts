import { createAction } from '@reduxjs/toolkit';
import type { EPushState } from '../../domain/enums/account';
import type { ProfileBody } from '../../domain/records/customer';
import type { DeliveryAddress } from '../../domain/records/places';
import type { StoreInfo } from '../../domain/records/store';

export const setPushState = createAction<EPushState | undefined>('userData/setPushState');
export const pickStoreAction = createAction<StoreInfo>('userData/pickStoreAction');
/** Only `startOrderAt` sets an address: it belongs to the restaurant that delivers there. */
export const setDeliveryAddress = createAction<DeliveryAddress>('userData/setDeliveryAddress');
export const resetDeliveryAddress = createAction('userData/resetDeliveryAddress');
export const resetSelectedStore = createAction('userData/resetSelectedStore');
export const profileSaved = createAction<ProfileBody>('userData/profileSaved');
export const getUserInfoAction = createAction('userData/getUserInfo');
