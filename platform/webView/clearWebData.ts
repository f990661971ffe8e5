import { requireNativeModule } from 'expo-modules-core';

/**
 * Deletes the cookies, the cache and the stored data of all pages that web views have shown. The app's own requests
 * lose their cookies, too. See mobile/modules/web-data.
 */
export const clearWebData = (): Promise<void> => requireNativeModule<{ clear(): Promise<void> }>('WebData').clear();
