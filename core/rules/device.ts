import { deviceInfo, os } from '@corvane/platform';

export enum EPlatformOs {
  IOS = 'ios',
  ANDROID = 'android',
}

/** True if the app behaves as on an iPhone. In browsers, the build decides this. */
export const isIos = os === EPlatformOs.IOS;
/** True if the app behaves as on Android. In browsers, the build decides this, so this can be true there, too. */
export const isAndroid = os === EPlatformOs.ANDROID;

/** Removes the dashes from an id, and shortens it to `length` characters. */
export const getFormattedUniqueDeviceId = (id?: string | null, length = 32): string =>
  (id ?? '').replaceAll('-', '').slice(0, length);

export const DEVICE_TYPE = os;
/** The id of this device, without dashes. Despite the name, it doesn't identify the app. */
export const APP_IDENTIFIER = getFormattedUniqueDeviceId(deviceInfo.uniqueId());
