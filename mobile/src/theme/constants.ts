import { Dimensions } from 'react-native';

export const DEFAULT_OPACITY = 0.8;

export const { width: DEVICE_WIDTH, height: DEVICE_HEIGHT } = Dimensions.get('window');

const { width: screenWidth, height: screenHeight } = Dimensions.get('screen');
/** Decides about compact layouts, also where a browser loads the app on a phone that lies on its side. */
export const PORTRAIT_WIDTH = Math.min(DEVICE_WIDTH, screenWidth, screenHeight);

export const DEFAULT_GRADIENT_WRAPPER_COLORS: [string, string, string] = [
  'rgba(255, 255,255, 0)',
  'rgba(255, 255, 255, 1)',
  'rgba(255, 255, 255, 1)',
];
export const DEFAULT_GRADIENT_WRAPPER_LOCATIONS: [number, number, number] = [0.09, 0.28, 1];

/** Of the stack header, below the top safe-area inset. */
export const DEFAULT_HEADER_HEIGHT = 56;

export const DEFAULT_AOS_BOTTOM_TOAST_OFFSET = 19;
export const DEFAULT_IOS_BOTTOM_TOAST_OFFSET = 25;

/** A narrower window gets compact layouts. */
export const defaultDeviceWidth = 375;
/** A narrower window gets smaller texts. */
export const wideDeviceWidth = 390;

export const MODAL_PADDING_BOTTOM = 20;
export const MODAL_HEADER_HEIGHT = 65;
/** The block of a modal's drag handle. It is part of `MODAL_HEADER_HEIGHT`. */
export const DRAWER_HEIGHT = 20;

/** Below the highlighted label of an error modal. */
export const MARGIN_BOTTOM_WITH_BUTTON = 40;
export const MARGIN_BOTTOM_WITHOUT_BUTTON = 120;

/** The room between the tab bar and a toast on Android, which would otherwise cover the button that is pressed next. */
export const TOAST_MARGIN_BOTTOM = 83;
