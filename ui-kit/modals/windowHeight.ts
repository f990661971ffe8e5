import { Dimensions } from 'react-native';

/** At the app's start, because the window shrinks when a phone's browser shows the keyboard. */
export const INITIAL_WINDOW_HEIGHT = Dimensions.get('window').height;
