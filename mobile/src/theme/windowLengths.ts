import type { DimensionValue } from 'react-native';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from './constants';

/** This share of the window's width and some points more. A phone is held upright, so that its window never changes. */
export const ofWindowWidth = (share: number, points: number): DimensionValue => DEVICE_WIDTH * share + points;

/** The same of its height. Android's keyboard shrinks the window, and nothing must move with that. */
export const ofWindowHeight = (share: number, points: number): DimensionValue => DEVICE_HEIGHT * share + points;
