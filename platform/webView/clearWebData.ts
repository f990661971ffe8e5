import { requireNativeModule } from 'expo-modules-core';

/**
 * Deletes the cookies, the cache and the stored data of all web views. The app's own requests lose their cookies, too.
 */
export const clearWebData = (): Promise<void> => requireNativeModule<{ clear(): Promise<void> }>('WebData').clear();
