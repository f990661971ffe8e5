import { Dimensions } from 'react-native';

/** The window's height at the start. Overlays use this constant, because the keyboard shrinks the window on Android. */
export const WINDOW_HEIGHT = Dimensions.get('window').height;
