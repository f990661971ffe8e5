import { createAction } from '@reduxjs/toolkit';
import type { LoadedAt } from '../../domain/records/menu';
import type { StoreInfo } from '../../domain/records/store';

export const setStoreList = createAction<{ storeList: StoreInfo[]; loadedAt: LoadedAt }>('storeData/setStoreList');
