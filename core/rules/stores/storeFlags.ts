import type { StoreInfo } from '../../domain/records/store';

export const isStoreOffline = (store?: Partial<StoreInfo> | null): boolean => !!store?.additionalFeatures?.isOffline;

export const isOrderAvailable = (store?: Partial<StoreInfo> | null) => store?.orderAheadAvailable;
