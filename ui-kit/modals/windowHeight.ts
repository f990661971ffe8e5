import { Dimensions } from 'react-native';

/**
 * The window's height when the app has started. Overlays use this constant, so that the keyboard of a phone's browser
 * doesn't move them.
 */
export const INITIAL_WINDOW_HEIGHT = Dimensions.get('window').height;
