import type { LoadedAt } from '../../domain/records/menu';

export type RemoteConfigValue = { _value: string };

/** The flags by name, beside the time of their fetch. */
export type RemoteConfigState = { loadedAt?: LoadedAt; [flag: string]: RemoteConfigValue | LoadedAt | undefined };

export const remoteConfigInitialState: RemoteConfigState = { loadedAt: undefined };
