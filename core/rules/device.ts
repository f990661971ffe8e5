import { deviceInfo, os } from '@corvane/platform';

export enum EPlatformOs {
  IOS = 'ios',
  ANDROID = 'android',
}

/** True on iPhones, and in browsers if the web app was built to behave as on an iPhone. */
export const isIos = os === EPlatformOs.IOS;
/** True on Android phones, and in browsers if the web app was built to behave as on Android (the default). */
export const isAndroid = os === EPlatformOs.ANDROID;

/** Formats the given device or session id: removes the dashes, and shortens the id to `length` characters. */
export const getFormattedUniqueDeviceId = (id?: string | null, length = 32): string =>
  (id ?? '').replaceAll('-', '').slice(0, length);

/**
 * The phone's operating system: "ios" or "android". In browsers, the web app's build decides this value, not the
 * customer's device.
 */
export const DEVICE_TYPE = os;
/** The random id of this installation, not the bundle id. Contains no dashes. A reinstalled app gets another id. */
export const APP_IDENTIFIER = getFormattedUniqueDeviceId(deviceInfo.uniqueId());
