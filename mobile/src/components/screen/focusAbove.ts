import { isBrowser } from '@corvane/platform';
import type { ViewStyle } from 'react-native';

/**
 * Returns a style for a scroll view whose end is covered by floating buttons. With it, browsers scroll far enough that
 * the buttons don't cover the focused control. On phones, returns `undefined`.
 */
export const focusAbove = (buttonsHeight: number): ViewStyle | undefined =>
  isBrowser ? ({ scrollPaddingBottom: buttonsHeight } as ViewStyle) : undefined;
