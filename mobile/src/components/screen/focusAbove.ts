import { isBrowser } from '@corvane/platform';
import type { ViewStyle } from 'react-native';

/** For a scroll view with buttons floating over its end: the browser scrolls a focused control clear of them. */
export const focusAbove = (buttonsHeight: number): ViewStyle | undefined =>
  isBrowser ? ({ scrollPaddingBottom: buttonsHeight } as ViewStyle) : undefined;
