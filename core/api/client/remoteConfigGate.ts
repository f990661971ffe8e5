import type { RemoteConfigValues } from '../../domain/records/applicationConfig';
import { toBoolean } from '../../rules/remoteFlags';

let resolveValues: (values: RemoteConfigValues) => void;
const loadedValues = new Promise<RemoteConfigValues>((resolve) => {
  resolveValues = resolve;
});

/**
 * Passes the remote config to the API client. All requests wait for this call, because the config decides which version
 * of the API they use. Later calls change nothing, so the version stays the same until the next start.
 */
export const callFirebaseResolver = (values: RemoteConfigValues = {}): void => resolveValues(values);

/** Tells whether requests use version 3 of the API. Waits until the remote config is loaded. */
export const RemoteConfigService = {
  getIsV3Enabled: async (): Promise<boolean> => toBoolean((await loadedValues).useV3),
};
