import type { LoadedAt } from '../../domain/records/menu';

/** `_value` is always a string, even for a number or a boolean, such as "true". */
export type RemoteConfigValue = { _value: string };

export type RemoteConfigState = { loadedAt?: LoadedAt; [flag: string]: RemoteConfigValue | LoadedAt | undefined };

export const remoteConfigInitialState: RemoteConfigState = { loadedAt: undefined };
