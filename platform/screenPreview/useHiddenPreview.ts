import {
  allowScreenCaptureAsync,
  enableAppSwitcherProtectionAsync,
  preventScreenCaptureAsync,
} from 'expo-screen-capture';
import { useEffect, useId } from 'react';
import { os } from '../device/os';

/**
 * Keeps what a screen shows, such as a card's number, out of the picture in the app switcher. An iPhone then blurs the
 * pictures of all screens. Android can only refuse every picture, screenshots too, so it does so as long as this one is open.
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
