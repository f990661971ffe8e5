import type { DimensionValue } from 'react-native';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from './constants';

// Use these for each length that depends on the window. A phone is held upright, so its window never changes. A browser's does,
// and windowLengths.web.ts lets the lengths follow.

/** This share of the window's width and some points more. */
export const shareOfWindowWidth = (share: number, points: number): DimensionValue => DEVICE_WIDTH * share + points;

/** The same of its height. Android's keyboard shrinks the window, and nothing must move with that. */
export const shareOfWindowHeight = (share: number, points: number): DimensionValue => DEVICE_HEIGHT * share + points;
