import type { StoreInfo } from '../../domain/records/store';

export const isStoreOffline = (store?: Partial<StoreInfo> | null): boolean => !!store?.additionalFeatures?.isOffline;

/** True if the restaurant takes orders from the app at all. Doesn't check the opening hours. */
export const isOrderAvailable = (store?: Partial<StoreInfo> | null) => store?.orderAheadAvailable;
