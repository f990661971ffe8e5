import { Dimensions } from 'react-native';

/**
 * The window's height when the app has started. Overlays use this constant, because in a phone's browser the keyboard
 * changes the height that `Dimensions` returns, and overlays must not move then.
 */
export const WINDOW_HEIGHT = Dimensions.get('window').height;
