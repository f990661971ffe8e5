import { ESdkStatus } from '../domain/enums/content';

type RemoteValue = { _value?: string } | null | undefined;

const TRUE_WORDS = new Set(['1', 'true', 't', 'yes', 'y', 'on']);

/** True for "true", "yes", "on" and "1", for example. */
export const toBoolean = (value?: RemoteValue): boolean => TRUE_WORDS.has(value?._value?.toLowerCase() ?? '');

/** For third-party SDKs. Without a flag, the status is `UNKNOWN`. */
export function toDefineSdkStatusWith(value?: RemoteValue): ESdkStatus {
  if (!value) return ESdkStatus.UNKNOWN;
  return toBoolean(value) ? ESdkStatus.ENABLED : ESdkStatus.DISABLED;
}
