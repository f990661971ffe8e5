import type { DimensionValue } from 'react-native';

// CSS recalculates these lengths when the window is resized or turned. The cast is needed because React Native's types
// don't know `calc`.
const calc = (full: string, share: number, points: number) =>
  `calc(${full} * ${share} + ${points}px)` as DimensionValue;

/**
 * Returns a share of the app's width (0.5 is half of it), plus some pixels. In a wide window, the app is narrower than
 * the window.
 */
export const shareOfWindowWidth = (share: number, points: number) => calc('var(--app-width)', share, points);
/** Returns a share of the window's height, plus some pixels. The length stays the same while the keyboard is open. */
export const shareOfWindowHeight = (share: number, points: number) => calc('100dvh', share, points);
