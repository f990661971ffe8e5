/*
 * Asks the server whether this version of the app must be updated or its region is blocked, and
 * keeps the answer as state for the caller. A check runs on mount, after the answer changes, after
 * a long absence and, while the region is blocked, on each return to the foreground. It retries
 * until there is an answer, then waits for a payment to end before it changes the state.
 */
import { type AppVersionResponse, fieldAt, GeolocationErrorData, waitForPaymentToEnd, withJitter } from '@corvane/core';
import { deviceInfo, type Os, os, waitUntilInForeground } from '@corvane/platform';
import { useAppState, useEventCallback } from '@corvane/ui-kit';
import { useEffect, useRef, useState } from 'react';
import { useAfterLongAbsence } from '../navigation/root/useAfterLongAbsence';
import { queryApi } from '../store/appStore';
import { useAppDispatch } from '../store/hooks';
import { waitFor } from '../utils/time/promises';

const RETRY_MS = 60_000;

const { useLazyGetAppVersionQuery } = queryApi.hooks;

type GetAppVersion = (args: { version: string; platform: Os }) => { unwrap(): Promise<AppVersionResponse> };
type Outcome = { shouldUpdate: boolean; appLink?: string; locationRestricted?: boolean };
/** `shouldUpdate` is `undefined` until the first check has ended. */
type VersionState = { shouldUpdate?: boolean; appLink: string; locationRestricted: boolean };

/**
 * Doesn't pass on a failed request: it retries without limit, so the promise can stay pending for
 * long.
 */
export async function checkForAppUpdate(getAppVersion: GetAppVersion, version: string, platform: Os): Promise<Outcome> {
  for (;;) {
    try {
      const { UPDATE_REQUIRED, appLink } = await getAppVersion({ version, platform }).unwrap();
      return UPDATE_REQUIRED ? { shouldUpdate: true, appLink } : { shouldUpdate: false };
    } catch (error) {
      // A blocked region is an answer, not a failure, so it ends the loop.
      if (fieldAt(error, 'data') === GeolocationErrorData.RESTRICTED_GEO_ERROR)
        return { shouldUpdate: false, locationRestricted: true };
      await waitFor(withJitter(RETRY_MS));
      await waitUntilInForeground();
    }
  }
}

export function useCheckForUpdate(): VersionState {
  const dispatch = useAppDispatch();
  // The result comes from the promise. Selecting an empty object spares the component a render
  // whenever the query's status changes.
  const [getAppVersion] = useLazyGetAppVersionQuery({ selectFromResult: () => ({}) });
  const [state, setState] = useState<VersionState>({ appLink: '', locationRestricted: false });

  // A ref changes at once, so a second trigger is stopped even before the next render.
  const isChecking = useRef(false);

  const check = useEventCallback(async () => {
    if (isChecking.current) return;
    isChecking.current = true;
    const {
      shouldUpdate,
      appLink = '',
      locationRestricted = false,
    } = await checkForAppUpdate(getAppVersion, deviceInfo.version(), os);
    // Wait, or the page for a required update or a blocked region could replace the payment screen.
    await dispatch(waitForPaymentToEnd());
    // Must come before `setState`: the new state can start another check, which would return at
    // once if this were still true.
    isChecking.current = false;
    setState({ shouldUpdate, appLink, locationRestricted });
  });

  // The first answer changes `shouldUpdate` from `undefined`, so a second check follows. If that
  // one agrees, nothing changes and the checks stop.
  useEffect(() => {
    // Check again after a change, in case a faulty response has wrongly demanded an update.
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
