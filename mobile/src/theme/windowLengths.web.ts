import type { DimensionValue } from 'react-native';

// CSS recalculates these lengths when the window changes. React Native's types don't know `calc`.
const calc = (full: string, share: number, points: number) =>
  `calc(${full} * ${share} + ${points}px)` as DimensionValue;

/** A share of the app's width, which is narrower than a wide window. */
export const shareOfWindowWidth = (share: number, points: number) => calc('var(--app-width)', share, points);
/** Stays the same while the keyboard is open. */
export const shareOfWindowHeight = (share: number, points: number) => calc('100dvh', share, points);
