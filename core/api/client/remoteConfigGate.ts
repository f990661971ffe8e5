import type { RemoteConfigValues } from '../../domain/records/applicationConfig';
import { toBoolean } from '../../rules/remoteFlags';

let resolveValues: (values: RemoteConfigValues) => void;
const loadedValues = new Promise<RemoteConfigValues>((resolve) => {
  resolveValues = resolve;
});

/** Passes the remote config ("Firebase") to the requests that wait for it. Only the first call has an effect. */
export const callFirebaseResolver = (values: RemoteConfigValues = {}): void => resolveValues(values);

/** For other remote flags, use `core/select/remoteConfig`. */
export const RemoteConfigService = {
  /** True if requests may use version 3 of the API. Waits until the remote config has loaded or failed to load. */
  getIsV3Enabled: async (): Promise<boolean> => toBoolean((await loadedValues).useV3),
};
