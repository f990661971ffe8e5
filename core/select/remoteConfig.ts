import { REMOTE_FLAGS } from '../domain/constants/remoteFlags';
import { toBoolean, toDefineSdkStatusWith } from '../rules/remoteFlags';
import type { RootState } from '../store/RootState';
import type { Selector } from './derive';

function entryOf(state: RootState, name: string) {
  const entry = state.remoteConfig[name];
  return typeof entry === 'object' && !(entry instanceof Date) ? entry : undefined;
}

/** Selects whether a remote flag is on. The result is false while the flag is unknown, such as at the first start. */
export const remoteFlag =
  (name: string): Selector<boolean> =>
  (state) =>
    toBoolean(entryOf(state, name));

type Switches = Record<(typeof REMOTE_FLAGS)[number], Selector<boolean>>;

/** The selectors of the remote config. A selector with the name of a flag returns true if this flag is on. */
export const remoteConfig = {
  ...(Object.fromEntries(REMOTE_FLAGS.map((name) => [name, remoteFlag(name)])) as Switches),
  remoteConfig: (state: RootState) => state.remoteConfig,
  loadedAt: (state: RootState) => state.remoteConfig.loadedAt,
  enableBraze: (state: RootState) => toDefineSdkStatusWith(entryOf(state, 'enableBraze')),
  locationDataExpiryInterval: (state: RootState) => Number(entryOf(state, 'locationDataExpiryInterval')?._value),
};
