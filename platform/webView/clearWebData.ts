import { requireNativeModule } from 'expo-modules-core';

/** The app's own requests lose their cookies, too. */
export const clearWebData = (): Promise<void> => requireNativeModule<{ clear(): Promise<void> }>('WebData').clear();
