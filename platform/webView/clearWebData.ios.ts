import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface Networking extends TurboModule {
  clearCookies(onDone: (hadCookies: boolean) => void): void;
}

/** The web views store nothing here (`incognito`), so only the cookies of the app's own requests are left. */
export const clearWebData = (): Promise<void> =>
  new Promise((resolve) => TurboModuleRegistry.getEnforcing<Networking>('Networking').clearCookies(() => resolve()));
