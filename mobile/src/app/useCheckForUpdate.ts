import { type AppVersion, fieldAt, GeolocationErrorData, waitForPaymentToEnd, withJitter } from '@corvane/core';
import { deviceInfo, type Os, os, waitUntilInForeground } from '@corvane/platform';
import { useAppState, useEventCallback } from '@corvane/ui-kit';
import { useEffect, useRef, useState } from 'react';
import { useAfterLongAbsence } from '../navigation/root/useAfterLongAbsence';
import { queryApi } from '../store/appStore';
import { useAppDispatch } from '../store/hooks';
import { waitFor } from '../utils/time/promises';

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
      await waitFor(withJitter(RETRY_MS));
      await waitUntilInForeground();
    }
  }
}

/**
 * `shouldUpdate` is absent until the first answer. Each change of the answer is confirmed by one more call. The check
 * runs again when the customer comes back after a long time, and after any time to a refused region.
 */
export function useCheckForUpdate(): VersionState {
  const dispatch = useAppDispatch();
  const [getAppVersion] = useLazyGetAppVersionQuery({ selectFromResult: () => ({}) });
  const [state, setState] = useState<VersionState>({ appLink: '', locationRestricted: false });

  const isAsking = useRef(false);

  const check = useEventCallback(async () => {
    if (isAsking.current) return;
    isAsking.current = true;
    const {
      shouldUpdate,
      appLink = '',
      locationRestricted = false,
    } = await checkForAppUpdate(getAppVersion, deviceInfo.version(), os);
    // A refusal takes the place of every screen.
    await dispatch(waitForPaymentToEnd());
    isAsking.current = false;
    setState({ shouldUpdate, appLink, locationRestricted });
  });

  useEffect(() => {
    void check();
  }, [check, state.shouldUpdate, state.appLink]);

  useAfterLongAbsence(() => void check());
  useAppState({
    onForeground() {
      if (state.locationRestricted) void check();
    },
  });

  return state;
}
