import { deviceInfo, os } from '@corvane/platform';

export enum EPlatformOs {
  IOS = 'ios',
  ANDROID = 'android',
}

/** In browsers, the web app's build decides these values. The default is Android. */
export const isIos = os === EPlatformOs.IOS;
export const isAndroid = os === EPlatformOs.ANDROID;

/** Removes the dashes, and shortens the id to `length` characters. */
export const getFormattedUniqueDeviceId = (id?: string | null, length = 32): string =>
  (id ?? '').replaceAll('-', '').slice(0, length);

/** "ios" or "android". In browsers, the web app's build decides this value. */
export const DEVICE_TYPE = os;
/** The random id of this installation, not the bundle id. A reinstalled app gets another id. */
export const APP_IDENTIFIER = getFormattedUniqueDeviceId(deviceInfo.uniqueId());
