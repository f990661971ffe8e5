import {
  allowScreenCaptureAsync,
  enableAppSwitcherProtectionAsync,
  preventScreenCaptureAsync,
} from 'expo-screen-capture';
import { useEffect, useId } from 'react';
import { os } from '../device/os';

/** Hides this screen in the phone's app switcher, because it shows private data such as a card number. */
export function useHideInAppSwitcher(): void {
  const screen = useId();
  useEffect(() => {
    const ignore = () => undefined;
    if (os === 'ios') {
      // Blur the app in the app switcher. This call affects all screens, and the blur stays on after this screen has
      // closed.
      enableAppSwitcherProtectionAsync().catch(ignore);
      return;
    }
    // Hide the screen in Android's app switcher. `preventScreenCaptureAsync` also blocks screenshots while the screen
    // is open.
    preventScreenCaptureAsync(screen).catch(ignore);
    return () => void allowScreenCaptureAsync(screen).catch(ignore);
  }, [screen]);
}
