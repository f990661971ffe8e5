import { buildValues } from '../build/buildValues';
import { readUniqueId } from './readUniqueId';

let uniqueId: string | undefined;

export const deviceInfo = {
  /** The random id of this installation. */
  uniqueId(): string {
    uniqueId ??= readUniqueId();
    return uniqueId;
  },
  /** Such as "5.2.0". */
  version: (): string => buildValues.APP_VERSION ?? '0.0.0',
  /** With the build number, such as "5.2.0.100". */
  readableVersion: (): string => `${deviceInfo.version()}.${buildValues.BUILD_NUMBER ?? '0'}`,
};
