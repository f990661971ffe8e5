import { Platform } from 'react-native';
import { buildValues } from '../build/buildValues';

export type Os = 'android' | 'ios';

/**
 * The phone's operating system. In browsers and tests, the app behaves as on the system that the build value
 * `PLATFORM_OS` names.
 */
export const os: Os = Platform.OS === 'ios' || buildValues.PLATFORM_OS === 'ios' ? 'ios' : 'android';

/**
 * True in a browser. Use this only for what browsers do differently, such as rendering and input. For everything else
 * use `os`.
 */
export const isBrowser = Platform.OS === 'web';
