import type { StoreInfo } from '../../domain/records/store';

/** True if the store's ordering system is offline, so that it can't receive orders from the app. */
export const isStoreOffline = (store?: Partial<StoreInfo> | null): boolean => !!store?.additionalFeatures?.isOffline;

/** True if this restaurant takes orders from the app at all ("order ahead"). Doesn't check the opening hours. */
export const isOrderAvailable = (store?: Partial<StoreInfo> | null) => store?.orderAheadAvailable;
