import {
  allowScreenCaptureAsync,
  enableAppSwitcherProtectionAsync,
  preventScreenCaptureAsync,
} from 'expo-screen-capture';
import { useEffect, useId } from 'react';
import { os } from '../device/os';

/**
 * Hides the current screen in the phone's app switcher. Call this hook where private data is visible, such as a card
 * number.
 */
export function useHideInAppSwitcher(): void {
  const screen = useId();
  useEffect(() => {
    const ignore = () => undefined;
    if (os === 'ios') {
      // From now on, blur the whole app in the iPhone's app switcher. This stays on after the screen has closed,
      // because a blurred preview does no harm.
      enableAppSwitcherProtectionAsync().catch(ignore);
      return;
    }
    // Hide the screen in Android's app switcher. `preventScreenCaptureAsync` also blocks screenshots while the screen
    // is open.
    preventScreenCaptureAsync(screen).catch(ignore);
    return () => void allowScreenCaptureAsync(screen).catch(ignore);
  }, [screen]);
}
