import { type AppVersion, fieldAt, GeolocationErrorData } from '@corvane/core';
import { deviceInfo, type Os, os } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { queryApi } from '../store/appStore';

const RETRY_MS = 60_000;

const { useLazyGetAppVersionQuery } = queryApi.hooks;

type GetAppVersion = (args: { version: string; platform: Os }) => { unwrap(): Promise<AppVersion> };
type Outcome = { shouldUpdate: boolean; appLink?: string; locationRestricted?: boolean };
type VersionState = { shouldUpdate?: boolean; appLink: string; locationRestricted: boolean };

/** Asks until the back end accepts this version, requires an update or refuses the region. */
export async function checkForAppUpdate(getAppVersion: GetAppVersion, version: string, platform: Os): Promise<Outcome> {
  for (;;) {
    try {
      const { UPDATE_REQUIRED, appLink } = await getAppVersion({ version, platform }).unwrap();
      return UPDATE_REQUIRED ? { shouldUpdate: true, appLink } : { shouldUpdate: false };
    } catch (error) {
      if (fieldAt(error, 'data') === GeolocationErrorData.RESTRICTED_GEO_ERROR)
        return { shouldUpdate: false, locationRestricted: true };
      await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    }
  }
}

/** `shouldUpdate` is absent until the first answer. Each change of the answer is confirmed by one more call. */
export function useCheckForUpdate(): VersionState {
  const [getAppVersion] = useLazyGetAppVersionQuery({ selectFromResult: () => ({}) });
  const [state, setState] = useState<VersionState>({ appLink: '', locationRestricted: false });

  useEffect(() => {
    void checkForAppUpdate(getAppVersion, deviceInfo.version(), os).then(
      ({ shouldUpdate, appLink = '', locationRestricted = false }) =>
        setState({ shouldUpdate, appLink, locationRestricted }),
    );
  }, [getAppVersion, state.shouldUpdate, state.appLink]);

  return state;
}
