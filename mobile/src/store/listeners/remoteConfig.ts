import {
  callFirebaseResolver,
  getFirebaseConfig,
  getFirebaseConfigFailure,
  type ListenerApi,
  type ListenerRegistrar,
  type RemoteConfigState,
  type Slices,
  withJitter,
} from '@corvane/core';
import { type RemoteConfigValues, remoteConfig } from '@corvane/platform';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { select } from '../select/select';

const MAX_RETRY_ATTEMPTS = 5;
const RETRY_PAUSE_MS = 500;
const REUSE_FOR_MS = 4 * 60 * 60_000;

function reusableFlags({ loadedAt, ...entries }: RemoteConfigState): RemoteConfigValues | undefined {
  if (!loadedAt || Date.now() - new Date(loadedAt).getTime() >= REUSE_FOR_MS) return undefined;
  const flags = Object.entries(entries).flatMap(([name, value]) =>
    typeof value === 'object' && '_value' in value ? [[name, value] as const] : [],
  );
  // The app itself always stores one flag, `newOMSMigrationFlagEnabled`.
  const hasServerFlags = flags.length > 1;
  return hasServerFlags ? Object.fromEntries(flags) : undefined;
}

async function fetchAndActivate(): Promise<boolean> {
  try {
    await remoteConfig.fetch(0);
    await remoteConfig.activate();
    return remoteConfig.lastFetchStatus() === 'success';
  } catch {
    return false;
  }
}

async function retryFetchAndActivate({ delay }: ListenerApi): Promise<boolean> {
  for (let attempt = 0; attempt < MAX_RETRY_ATTEMPTS; attempt++) {
    await delay(withJitter(RETRY_PAUSE_MS));
    if (await fetchAndActivate()) return true;
  }
  return false;
}

function storeActiveFlags(areFresh: boolean, slices: Slices, { dispatch }: ListenerApi) {
  const flags = remoteConfig.getAll();
  callFirebaseResolver(flags);
  const forced = { ...flags.newOMSMigrationFlagEnabled, _value: String(isBrandIn(BRAND_IDS.Nobix)) };
  dispatch(
    slices.remoteConfig.actions.setRemoteConfig({
      ...flags,
      newOMSMigrationFlagEnabled: forced,
      ...(areFresh && { loadedAt: new Date() }),
    }),
  );
}

/** Does nothing if the stored configuration is recent. The app's API calls wait until the first attempt has ended. */
export const addRemoteConfigListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    actionCreator: getFirebaseConfig,
    async effect(_action, api) {
      try {
        const stored = reusableFlags(select.remoteConfig.remoteConfig(api.getState()));
        if (stored) return callFirebaseResolver(stored);

        const isFetched = await fetchAndActivate();
        storeActiveFlags(isFetched, slices, api);
        if (!isFetched && (await retryFetchAndActivate(api))) storeActiveFlags(true, slices, api);
      } catch (error) {
        callFirebaseResolver({});
        api.dispatch(getFirebaseConfigFailure(error));
      }
    },
  });
