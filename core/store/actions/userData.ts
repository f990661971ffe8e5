import { createAction } from '@reduxjs/toolkit';
import type { EPushState } from '../../domain/enums/account';
import type { StoreInfo } from '../../domain/records/store';

export const setPushState = createAction<EPushState | undefined>('userData/setPushState');
export const pickStoreAction = createAction<StoreInfo>('userData/pickStoreAction');
export const resetDeliveryAddress = createAction('userData/resetDeliveryAddress');
export const resetSelectedStore = createAction('userData/resetSelectedStore');
export const getUserInfoAction = createAction('userData/getUserInfo');
