import { Platform } from 'react-native';
import { buildValues } from '../build/buildValues';

export type Os = 'android' | 'ios';

/** The phone that the app behaves as. In a browser and in tests the build chooses. */
export const os: Os = Platform.OS === 'ios' || buildValues.PLATFORM_OS === 'ios' ? 'ios' : 'android';

/** For the few places where drawing or input works differently in a browser; behaviour follows `os`. */
export const isBrowser = Platform.OS === 'web';
