import type { DimensionValue } from 'react-native';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from './constants';

// Use these functions for each length that depends on the window's size. On phones, the window keeps its size, because
// the app only runs in portrait. In browsers the size changes, so `windowLengths.web.ts` returns CSS expressions.

/** Returns a share of the window's width (0.5 is half of it), plus some points. */
export const shareOfWindowWidth = (share: number, points: number): DimensionValue => DEVICE_WIDTH * share + points;

/**
 * Returns a share of the window's height, plus some points. The length stays the same while the keyboard is open,
 * although Android shrinks the window then.
 */
export const shareOfWindowHeight = (share: number, points: number): DimensionValue => DEVICE_HEIGHT * share + points;
