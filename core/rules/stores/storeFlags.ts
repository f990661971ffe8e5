import type { StoreInfo } from '../../domain/records/store';

export const isStoreOffline = (store?: Partial<StoreInfo> | null): boolean => !!store?.additionalFeatures?.isOffline;

/** True if customers can order ahead at this store, before their visit. */
export const isOrderAvailable = (store?: Partial<StoreInfo> | null) => store?.orderAheadAvailable;
