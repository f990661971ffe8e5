import {
  allowScreenCaptureAsync,
  enableAppSwitcherProtectionAsync,
  preventScreenCaptureAsync,
} from 'expo-screen-capture';
import { useEffect, useId } from 'react';
import { os } from '../device/os';

/**
 * Hides the app's screen in the phone's app switcher, because it shows private data such as a card number. On iPhones,
 * the app switcher then blurs all of the app's screens, also after this one was closed. On Android, screenshots are
 * also blocked while this screen is open.
 */
export function useHiddenPreview(): void {
  const screen = useId();
  useEffect(() => {
    const ignore = () => undefined;
    if (os === 'ios') {
      enableAppSwitcherProtectionAsync().catch(ignore);
      return;
    }
    preventScreenCaptureAsync(screen).catch(ignore);
    return () => void allowScreenCaptureAsync(screen).catch(ignore);
  }, [screen]);
}
