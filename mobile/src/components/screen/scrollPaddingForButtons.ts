import { isBrowser } from '@corvane/platform';
import type { ViewStyle } from 'react-native';

/** Returns a style for a scroll view, so that floating buttons don't cover the focused control in browsers. */
export const scrollPaddingForButtons = (buttonsHeight: number): ViewStyle | undefined =>
  isBrowser ? ({ scrollPaddingBottom: buttonsHeight } as ViewStyle) : undefined;
