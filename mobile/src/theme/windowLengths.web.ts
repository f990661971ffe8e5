import type { DimensionValue } from 'react-native';

// A browser's window is turned and resized, and its style sheets follow by themselves. React Native's types know no `calc`.
const calc = (full: string, share: number, points: number) =>
  `calc(${full} * ${share} + ${points}px)` as DimensionValue;

export const shareOfWindowWidth = (share: number, points: number) => calc('var(--app-width)', share, points);
/** This height stays while the keyboard is open. */
export const shareOfWindowHeight = (share: number, points: number) => calc('100dvh', share, points);
