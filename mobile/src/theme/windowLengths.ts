import type { DimensionValue } from 'react-native';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from './constants';

// Use these functions for lengths that depend on the window's size. On phones, they use the size at the app's start.
// Browsers use `windowLengths.web.ts` instead. A wide browser window shows the app in a narrow column, so widths there
// depend on this column.

/** Returns a share of the window's width plus a fixed length (`points`). For half the width, `share` is 0.5. */
export const shareOfWindowWidth = (share: number, points: number): DimensionValue => DEVICE_WIDTH * share + points;

/**
 * Returns a share of the window's height plus a fixed length (`points`). The result stays the same while the keyboard
 * is open.
 */
export const shareOfWindowHeight = (share: number, points: number): DimensionValue => DEVICE_HEIGHT * share + points;
