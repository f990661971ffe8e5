import { Dimensions } from 'react-native';

/** The opacity of a pressed control. */
export const DEFAULT_OPACITY = 0.8;

export const { width: DEVICE_WIDTH, height: DEVICE_HEIGHT } = Dimensions.get('window');

const { width: screenWidth, height: screenHeight } = Dimensions.get('screen');
/**
 * In portrait, even if a browser loads the app in landscape. So layouts still fit after the customer turns the phone.
 */
export const PORTRAIT_WIDTH = Math.min(DEVICE_WIDTH, screenWidth, screenHeight);

/** From transparent to white, for `GradientWrapper`. */
export const DEFAULT_GRADIENT_WRAPPER_COLORS: [string, string, string] = [
  'rgba(255, 255,255, 0)',
  'rgba(255, 255, 255, 1)',
  'rgba(255, 255, 255, 1)',
];
/** The position of each color, from 0 to 1. */
export const DEFAULT_GRADIENT_WRAPPER_LOCATIONS: [number, number, number] = [0.09, 0.28, 1];

/** Without the safe-area inset above. */
export const DEFAULT_HEADER_HEIGHT = 56;

/** No effect, because no brand shows the toast about an unavailable time at the bottom. */
export const DEFAULT_AOS_BOTTOM_TOAST_OFFSET = 19;
/** No effect, for the same reason. */
export const DEFAULT_IOS_BOTTOM_TOAST_OFFSET = 25;

/** Despite its name, a breakpoint: in narrower windows, some layouts are compact. */
export const defaultDeviceWidth = 375;
/** A breakpoint: below this width, some texts are smaller. */
export const wideDeviceWidth = 390;

export const MODAL_PADDING_BOTTOM = 20;
export const MODAL_HEADER_HEIGHT = 65;
/** The strip with a modal's drag handle. `MODAL_HEADER_HEIGHT` includes it. */
export const DRAWER_HEIGHT = 20;

/** Below an error modal's text. */
export const MARGIN_BOTTOM_WITH_BUTTON = 40;
/** Below an error modal's text. */
export const MARGIN_BOTTOM_WITHOUT_BUTTON = 120;

/** Leaves room for a button between the tab bar and a toast. */
export const TOAST_MARGIN_BOTTOM = 83;
