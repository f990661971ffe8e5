import { Dimensions } from 'react-native';

/**
 * The window's height at the app's start. Overlays use it, because the current height shrinks when a phone's browser
 * shows the keyboard.
 */
export const INITIAL_WINDOW_HEIGHT = Dimensions.get('window').height;
