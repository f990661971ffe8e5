import { isBrowser } from '@corvane/platform';
import type { ViewStyle } from 'react-native';

/** In browsers, keeps floating buttons from covering the focused control. */
export const scrollPaddingForButtons = (buttonsHeight: number): ViewStyle | undefined =>
  isBrowser ? ({ scrollPaddingBottom: buttonsHeight } as ViewStyle) : undefined;
