import { Dimensions } from 'react-native';

/** The default `activeOpacity`: the opacity of a control while it is pressed. */
export const DEFAULT_OPACITY = 0.8;

export const { width: DEVICE_WIDTH, height: DEVICE_HEIGHT } = Dimensions.get('window');

const { width: screenWidth, height: screenHeight } = Dimensions.get('screen');
/**
 * A phone's width in portrait, even if a browser loads the app in landscape. Layouts chosen by this width still fit
 * after the customer turns the phone.
 */
export const PORTRAIT_WIDTH = Math.min(DEVICE_WIDTH, screenWidth, screenHeight);

/** The default colors of the ui-kit's `GradientWrapper`, from transparent to white. */
export const DEFAULT_GRADIENT_WRAPPER_COLORS: [string, string, string] = [
  'rgba(255, 255,255, 0)',
  'rgba(255, 255, 255, 1)',
  'rgba(255, 255, 255, 1)',
];
/** Where each color of `DEFAULT_GRADIENT_WRAPPER_COLORS` is in the gradient, from 0 (its start) to 1 (its end). */
export const DEFAULT_GRADIENT_WRAPPER_LOCATIONS: [number, number, number] = [0.09, 0.28, 1];

/** The height of a stack's header, without the safe-area inset above it. */
export const DEFAULT_HEADER_HEIGHT = 56;

/**
 * On Android ("AOS"), the space below the toast about an unavailable time. No effect now, because no brand shows this
 * toast at the bottom.
 */
export const DEFAULT_AOS_BOTTOM_TOAST_OFFSET = 19;
/**
 * On iPhones, the space below the toast about an unavailable time. No effect now, because no brand shows this toast at
 * the bottom.
 */
export const DEFAULT_IOS_BOTTOM_TOAST_OFFSET = 25;

/**
 * A breakpoint: in narrower windows, some layouts are compact. Despite the name, not this device's width
 * (`DEVICE_WIDTH`).
 */
export const defaultDeviceWidth = 375;
/** A breakpoint: below this width, some texts are smaller. */
export const wideDeviceWidth = 390;

export const MODAL_PADDING_BOTTOM = 20;
export const MODAL_HEADER_HEIGHT = 65;
/**
 * The height of the "drawer" of Nobix's modals: the strip with the drag handle. `MODAL_HEADER_HEIGHT` includes this
 * height.
 */
export const DRAWER_HEIGHT = 20;

/** The space below the last line of an error modal's text, if the modal has a button. */
export const MARGIN_BOTTOM_WITH_BUTTON = 40;
/** The space below the last line of an error modal's text, if the modal has no button. */
export const MARGIN_BOTTOM_WITHOUT_BUTTON = 120;

/** The default space between the tab bar and a toast. It leaves room for a button at the bottom of the page. */
export const TOAST_MARGIN_BOTTOM = 83;
