import * as SplashScreen from 'expo-splash-screen';

export const splash = {
  /** Keeps the boot splash up until `hide`. Call it while the entry loads. */
  hold: (): Promise<unknown> => SplashScreen.preventAutoHideAsync(),
  async hide({ fade = true } = {}): Promise<void> {
    SplashScreen.setOptions({ fade });
    await SplashScreen.hideAsync();
  },
};
