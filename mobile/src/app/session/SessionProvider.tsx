import { ignoreErrors } from '@corvane/core';
import { appState } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { type ReactNode, useEffect, useState } from 'react';
import { useExperimentClient } from '../../analytics/experiments/ExperimentContext';
import {
  OPTIMIZELY_ENABLE_CLEAR_LOCATION_DATA,
  OPTIMIZELY_LOCATION_DATA_EXPIRY_INTERVAL,
} from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { createSession, NO_SESSION, SessionContext } from '../../hooks/session/useSession';
import { useAppSelector } from '../../store/hooks';
import { delayPagesUntil } from '../../store/openPage';
import { select } from '../../store/select/select';
import { isNumberOfSeconds } from './sessionRules';
import { deleteStoredSession, readStoredSession, storeSession } from './storedSession';
import { useCheckSessionValidity } from './useCheckSessionValidity';

/** Starts the session with the choice of a store, saves it when the app is left and checks at the return how long that was. */
export function SessionProvider({ children }: { children: ReactNode }) {
  const [session, setSession] = useState(NO_SESSION);
  const store = useAppSelector(select.user.store);
  const experiments = useExperimentClient();
  const isRemoteConfigLoaded = useAppSelector(select.remoteConfig.loadedAt) !== undefined;
  const isClearingOn = useOptimizelyDecision(OPTIMIZELY_ENABLE_CLEAR_LOCATION_DATA);
  const interval = useOptimizelyDecision(OPTIMIZELY_LOCATION_DATA_EXPIRY_INTERVAL);

  useEffect(() => {
    if (store) setSession((current) => (current.sessionStartTime ? current : createSession()));
  }, [store]);

  const checkSessionValidity = useCheckSessionValidity(() => setSession(NO_SESSION));

  /** The time in front does not count, so the session is saved as one that starts now. */
  const saveSession = useEventCallback(async () => {
    const left = { ...createSession(), isSessionValid: session.isSessionValid };
    // Without a client, either experiments are off, or the settings that turn them on haven't come.
    const isKnown = experiments ? experiments.isReady() : isRemoteConfigLoaded;
    if (isKnown && !isClearingOn) return deleteStoredSession();
    // Whoever only glances at the app leaves before the switches have come. Those of the last visit still hold.
    return storeSession({ ...left, interval: isKnown ? interval : (await readStoredSession()).interval });
  });

  useEffect(() => {
    // A link's page waits for the check. The news that the bag is gone then lies over it.
    delayPagesUntil(checkSessionValidity());
    let releasePages = () => {};
    let previous = appState.current();
    const stopListening = appState.onChange((next) => {
      if (previous === 'active' && next !== 'active') {
        delayPagesUntil(
          new Promise<void>((resolve) => {
            releasePages = resolve;
          }),
        );
        void ignoreErrors(saveSession);
      } else if (previous !== 'active' && next === 'active') {
        void checkSessionValidity().then(releasePages);
      }
      previous = next;
    });
    return () => {
      stopListening();
      releasePages();
    };
  }, [saveSession, checkSessionValidity]);

  return (
    <SessionContext value={{ session, setSession, isLocationDataExpiryIntervalValid: isNumberOfSeconds(interval) }}>
      {children}
    </SessionContext>
  );
}
