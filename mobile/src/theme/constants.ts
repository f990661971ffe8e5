import { Dimensions } from 'react-native';

/** The opacity of a control while it is pressed. */
export const DEFAULT_OPACITY = 0.8;

export const { width: DEVICE_WIDTH, height: DEVICE_HEIGHT } = Dimensions.get('window');

const { width: screenWidth, height: screenHeight } = Dimensions.get('screen');
/**
 * The window's width in portrait. Use it to decide on compact layouts, because a browser may load the app in landscape.
 */
export const PORTRAIT_WIDTH = Math.min(DEVICE_WIDTH, screenWidth, screenHeight);

export const DEFAULT_GRADIENT_WRAPPER_COLORS: [string, string, string] = [
  'rgba(255, 255,255, 0)',
  'rgba(255, 255, 255, 1)',
  'rgba(255, 255, 255, 1)',
];
export const DEFAULT_GRADIENT_WRAPPER_LOCATIONS: [number, number, number] = [0.09, 0.28, 1];

/** The height of a stack's header, without the safe-area inset above it. */
export const DEFAULT_HEADER_HEIGHT = 56;

/** The distance of checkout's toasts from the bottom on Android ("AOS"). */
export const DEFAULT_AOS_BOTTOM_TOAST_OFFSET = 19;
export const DEFAULT_IOS_BOTTOM_TOAST_OFFSET = 25;

/** Below this width, the window gets compact layouts. */
export const defaultDeviceWidth = 375;
/** Below this width, the window gets smaller texts. */
export const wideDeviceWidth = 390;

export const MODAL_PADDING_BOTTOM = 20;
export const MODAL_HEADER_HEIGHT = 65;
/** The height of the area with a modal's drag handle. `MODAL_HEADER_HEIGHT` includes it. */
export const DRAWER_HEIGHT = 20;

/** The margin below the highlighted label of an error modal. */
export const MARGIN_BOTTOM_WITH_BUTTON = 40;
export const MARGIN_BOTTOM_WITHOUT_BUTTON = 120;

/**
 * The distance between the tab bar and a toast on Android. Without it, the toast would cover the button that the
 * customer presses next.
 */
export const TOAST_MARGIN_BOTTOM = 83;
