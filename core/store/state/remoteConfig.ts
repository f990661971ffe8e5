import type { LoadedAt } from '../../domain/records/menu';

/** The value of a remote flag. `_value` is always a string, even for a number or a boolean, such as "true". */
export type RemoteConfigValue = { _value: string };

/** The remote flags by name, and the time at which they were loaded. */
export type RemoteConfigState = { loadedAt?: LoadedAt; [flag: string]: RemoteConfigValue | LoadedAt | undefined };

export const remoteConfigInitialState: RemoteConfigState = { loadedAt: undefined };
