import { Platform } from 'react-native';
import { buildValues } from '../build/buildValues';

export type Os = 'android' | 'ios';

/** In browsers and tests, the phone system that the app imitates. */
export const os: Os = Platform.OS === 'ios' || buildValues.PLATFORM_OS === 'ios' ? 'ios' : 'android';

/** Use this only where browsers differ from phones. Otherwise, use `os`. */
export const isBrowser = Platform.OS === 'web';
