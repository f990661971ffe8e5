import { buildValues } from '../build/buildValues';
import { readUniqueId } from './readUniqueId';

let uniqueId: string | undefined;

export const deviceInfo = {
  /** The random id of this installation. If the app is removed and installed again, it gets another id. */
  uniqueId(): string {
    uniqueId ??= readUniqueId();
    return uniqueId;
  },
  /** The app's version, such as "5.2.0". */
  version: (): string => buildValues.APP_VERSION ?? '0.0.0',
  /** The app's version and build number, such as "5.2.0.100". */
  readableVersion: (): string => `${deviceInfo.version()}.${buildValues.BUILD_NUMBER ?? '0'}`,
};
