import type { RemoteConfigValues } from '../../domain/records/applicationConfig';
import { toBoolean } from '../../rules/remoteFlags';

let resolveValues: (values: RemoteConfigValues) => void;
const loadedValues = new Promise<RemoteConfigValues>((resolve) => {
  resolveValues = resolve;
});

/**
 * Passes the remote config to the API client. Requests wait for this, because the config decides which version of the
 * API they use. Only the first call counts, so the version stays the same until the app is started again.
 */
export const callFirebaseResolver = (values: RemoteConfigValues = {}): void => resolveValues(values);

/** Tells whether requests may use version 3 of the API. Waits until the remote config is loaded. */
export const RemoteConfigService = {
  getIsV3Enabled: async (): Promise<boolean> => toBoolean((await loadedValues).useV3),
};
