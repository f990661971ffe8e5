import { Platform } from 'react-native';
import { buildValues } from '../build/buildValues';

export type Os = 'android' | 'ios';

/** The phone's operating system. In browsers and tests, the build value `PLATFORM_OS` chooses the system. */
export const os: Os = Platform.OS === 'ios' || buildValues.PLATFORM_OS === 'ios' ? 'ios' : 'android';

/**
 * True in a browser. Use this only where browsers differ from phones. Otherwise use `os`, the phone system that the app
 * imitates.
 */
export const isBrowser = Platform.OS === 'web';
