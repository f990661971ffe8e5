import { Dimensions } from 'react-native';

export const DEFAULT_OPACITY = 0.8;

export const { width: DEVICE_WIDTH, height: DEVICE_HEIGHT } = Dimensions.get('window');

export const DEFAULT_GRADIENT_WRAPPER_COLORS: [string, string, string] = [
  'rgba(255, 255,255, 0)',
  'rgba(255, 255, 255, 1)',
  'rgba(255, 255, 255, 1)',
];
export const DEFAULT_GRADIENT_WRAPPER_LOCATIONS: [number, number, number] = [0.09, 0.28, 1];
