import type { RemoteConfigValues } from '../../domain/records/applicationConfig';
import { toBoolean } from '../../rules/remoteFlags';

let resolveValues: (values: RemoteConfigValues) => void;
const loadedValues = new Promise<RemoteConfigValues>((resolve) => {
  resolveValues = resolve;
});

/**
 * Passes the remote config (feature flags) to the API client, by resolving the promise for which its requests wait.
 * Only the first call has an effect. "Firebase" in the name just means the remote config.
 */
export const callFirebaseResolver = (values: RemoteConfigValues = {}): void => resolveValues(values);

/** Reads only the remote flag `useV3`. To read another remote flag, use `core/select/remoteConfig`. */
export const RemoteConfigService = {
  /**
   * Resolves with true if requests may use version 3 of the API. Waits until the remote config has loaded or failed to
   * load.
   */
  getIsV3Enabled: async (): Promise<boolean> => toBoolean((await loadedValues).useV3),
};
