import { requireNativeModule } from 'expo-modules-core';

/**
 * Deletes the cookies, the cache and the stored data of all pages that web views have shown, and the cookies of the
 * app's own requests. See mobile/modules/web-data.
 */
export const clearWebData = (): Promise<void> => requireNativeModule<{ clear(): Promise<void> }>('WebData').clear();
