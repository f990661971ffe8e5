import { buildValues } from '../build/buildValues';
import { fetchJson } from '../http/fetchJson';

/** Each `_value` is a string, such as "true". */
export type RemoteConfigValues = Record<string, { _value: string }>;
export type RemoteConfigFetchStatus = 'no_fetch_yet' | 'success' | 'failure';

let fetched: { at: number; values: RemoteConfigValues } | undefined;
let active: RemoteConfigValues = {};
let status: RemoteConfigFetchStatus = 'no_fetch_yet';

/** Feature flags and other settings from a server. `getAll` returns them only after `activate`. */
export const remoteConfig = {
  /** Does nothing if the last values are younger than `cacheSeconds`. Rejects if the request fails. */
  async fetch(cacheSeconds = 0): Promise<void> {
    if (fetched && Date.now() - fetched.at < cacheSeconds * 1000) return;
    try {
      const flags = await fetchJson<Record<string, unknown>>(`${buildValues.REMOTE_CONFIG_URL}`);
      const entries = Object.entries(flags).map(([name, value]) => [name, { _value: String(value) }]);
      fetched = { at: Date.now(), values: Object.fromEntries(entries) };
      status = 'success';
    } catch (error) {
      status = 'failure';
      throw error;
    }
  },
  /** Resolves with false if `fetch` has loaded nothing since the last `activate`. */
  async activate(): Promise<boolean> {
    if (!fetched || fetched.values === active) return false;
    active = fetched.values;
    return true;
  },
  lastFetchStatus: (): RemoteConfigFetchStatus => status,
  getAll: (): RemoteConfigValues => active,
};
