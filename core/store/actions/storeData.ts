/*
 * Defines the action that hands a list of restaurants to the store, with its load time and an
 * optional center.
 */
import { createAction } from '@reduxjs/toolkit';
import type { LoadedAt } from '../../domain/records/menu';
import type { Coordinates } from '../../domain/records/places';
import type { StoreInfo } from '../../domain/records/store';

type StoreList = { storeList: StoreInfo[]; center?: Coordinates; loadedAt: LoadedAt };

export const setStoreList = createAction<StoreList>('storeData/setStoreList');
