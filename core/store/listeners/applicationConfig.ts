import { coreSelect } from '../../select/coreSelect';
import { refreshApplicationConfig } from '../actions/configuration';
import type { ListenerRegistrar } from '../ListenerRegistrar';
import type { ApplicationConfigState } from '../state/applicationConfig';

const MINUTE_MS = 60_000;

function isFresh({ loadedAt, config }: ApplicationConfigState, now: number): boolean {
  if (!loadedAt) return false;
  const minutesOld = Math.trunc((now - new Date(loadedAt).getTime()) / MINUTE_MS);
  return minutesOld < (config.configurationRefreshFrequency ?? 0);
}

export const addRefreshApplicationConfigListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) =>
  startListening({
    actionCreator: refreshApplicationConfig,
    effect({ payload }, { dispatch, getState }) {
      if (isFresh(coreSelect.applicationConfig.getConfig(getState()), Date.now())) return;
      // Force the request, or the cache would return the old settings again.
      dispatch(queryApi.endpoints.getAppVersion.initiate(payload, { subscribe: false, forceRefetch: true }));
    },
  });
