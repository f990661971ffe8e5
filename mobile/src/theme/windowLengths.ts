import type { DimensionValue } from 'react-native';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from './constants';

// For lengths that depend on the window. Browsers show the app in a column, so they use `windowLengths.web.ts`.

/** For half the width, `share` is 0.5. `points` are added. */
export const shareOfWindowWidth = (share: number, points: number): DimensionValue => DEVICE_WIDTH * share + points;

/** Stays the same while the keyboard is open. */
export const shareOfWindowHeight = (share: number, points: number): DimensionValue => DEVICE_HEIGHT * share + points;
