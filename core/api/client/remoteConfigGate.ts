import type { RemoteConfigValues } from '../../domain/records/applicationConfig';
import { toBoolean } from '../../rules/remoteFlags';

let open: (values: RemoteConfigValues) => void;
const heldValues = new Promise<RemoteConfigValues>((resolve) => {
  open = resolve;
});

/** Lets requests leave the phone. Only the first call counts, so the API version is fixed for the run. */
export const callFirebaseResolver = (values: RemoteConfigValues = {}): void => open(values);

export const RemoteConfigService = {
  getIsV3Enabled: async (): Promise<boolean> => toBoolean((await heldValues).useV3),
};
