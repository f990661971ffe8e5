import { isBrowser } from '@corvane/platform';
import type { ViewStyle } from 'react-native';

/**
 * Returns a style for a scroll view with floating buttons at its end. With this, browsers scroll a focused control
 * above the buttons.
 */
export const focusAbove = (buttonsHeight: number): ViewStyle | undefined =>
  isBrowser ? ({ scrollPaddingBottom: buttonsHeight } as ViewStyle) : undefined;
