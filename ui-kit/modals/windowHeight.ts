import { Dimensions } from 'react-native';

/** Taken once: the keyboard shrinks the window on Android, and overlays must not move with that. */
export const WINDOW_HEIGHT = Dimensions.get('window').height;
