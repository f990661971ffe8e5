import { REMOTE_FLAGS } from '../domain/constants/remoteFlags';
import { toBoolean, toDefineSdkStatusWith } from '../rules/remoteFlags';
import type { RootState } from '../store/RootState';
import type { Selector } from './derive';

function entryOf(state: RootState, name: string) {
  const entry = state.remoteConfig[name];
  return typeof entry === 'object' && !(entry instanceof Date) ? entry : undefined;
}

/** False while the flag is unknown, such as at the first start. */
export const remoteFlag =
  (name: string): Selector<boolean> =>
  (state) =>
    toBoolean(entryOf(state, name));

type Switches = Record<(typeof REMOTE_FLAGS)[number], Selector<boolean>>;

export const remoteConfig = {
  // One selector for each flag, such as `showApplePay`.
  ...(Object.fromEntries(REMOTE_FLAGS.map((name) => [name, remoteFlag(name)])) as Switches),
  remoteConfig: (state: RootState) => state.remoteConfig,
  loadedAt: (state: RootState) => state.remoteConfig.loadedAt,
  /** An `ESdkStatus`, not a boolean. Compare it with `ENABLED`, because even `DISABLED` is truthy. */
  enableBraze: (state: RootState) => toDefineSdkStatusWith(entryOf(state, 'enableBraze')),
  locationDataExpiryInterval: (state: RootState) => Number(entryOf(state, 'locationDataExpiryInterval')?._value),
};
