import {
  allowScreenCaptureAsync,
  enableAppSwitcherProtectionAsync,
  preventScreenCaptureAsync,
} from 'expo-screen-capture';
import { useEffect, useId } from 'react';
import { os } from '../device/os';

/** For screens with private data, such as a card number. */
export function useHideInAppSwitcher(): void {
  const screen = useId();
  useEffect(() => {
    const ignore = () => undefined;
    if (os === 'ios') {
      // This blurs the whole app, and stays on after the screen has closed, which does no harm.
      enableAppSwitcherProtectionAsync().catch(ignore);
      return;
    }
    // On Android, this also blocks screenshots while the screen is open.
    preventScreenCaptureAsync(screen).catch(ignore);
    return () => void allowScreenCaptureAsync(screen).catch(ignore);
  }, [screen]);
}
