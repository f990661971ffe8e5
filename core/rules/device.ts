import { deviceInfo, os } from '@corvane/platform';

export enum EPlatformOs {
  IOS = 'ios',
  ANDROID = 'android',
}

export const isIos = os === EPlatformOs.IOS;
export const isAndroid = os === EPlatformOs.ANDROID;

/** Removes the dashes from an id, and shortens it to `length` characters. */
export const getFormattedUniqueDeviceId = (id?: string | null, length = 32): string =>
  (id ?? '').replaceAll('-', '').slice(0, length);

export const DEVICE_TYPE = os;
/** The id of this device, without dashes. Despite the name, it doesn't identify the app. */
export const APP_IDENTIFIER = getFormattedUniqueDeviceId(deviceInfo.uniqueId());
