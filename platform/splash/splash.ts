import * as SplashScreen from 'expo-splash-screen';

export const splash = {
  /** Call this while the app's entry file loads. */
  hold: (): Promise<unknown> => SplashScreen.preventAutoHideAsync(),
  async hide({ fade = true } = {}): Promise<void> {
    SplashScreen.setOptions({ fade });
    await SplashScreen.hideAsync();
  },
};
