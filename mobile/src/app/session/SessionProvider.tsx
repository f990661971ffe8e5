/*
 * Holds the session in React state for the whole subtree and ties it to the app state of the
 * phone. The stored session is checked on mount and on each return to the active state, and it is
 * rewritten or deleted on each departure. A departure also holds back new pages until the check of
 * the next return has finished. When that check ends the session, it resets the state here, and
 * the next chosen store starts a new one.
 */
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
import { deleteStoredSession, readStoredSession, writeStoredSession } from './storedSession';
import { useCheckSessionValidity } from './useCheckSessionValidity';

/** If the shopping session expires while the customer is away, the chosen store and the bag are deleted. */
export function SessionProvider({ children }: { children: ReactNode }) {
  const [session, setSession] = useState(NO_SESSION);
  const store = useAppSelector(select.user.store);
  const experiments = useExperimentClient();
  const isRemoteConfigLoaded = useAppSelector(select.remoteConfig.loadedAt) !== undefined;
  const isClearingOn = useOptimizelyDecision(OPTIMIZELY_ENABLE_CLEAR_LOCATION_DATA);
  const interval = useOptimizelyDecision(OPTIMIZELY_LOCATION_DATA_EXPIRY_INTERVAL);

  useEffect(() => {
    // A running session keeps its start time when the customer switches to another store.
    if (store) setSession((current) => (current.sessionStartTime ? current : createSession()));
  }, [store]);

  const checkSessionValidity = useCheckSessionValidity(() => setSession(NO_SESSION));

  const saveSessionOnLeave = useEventCallback(async () => {
    const left = { ...createSession(), isSessionValid: session.isSessionValid };
    // Until the experiments have loaded, `isClearingOn` and `interval` are only default values. Without an experiment
    // client, the remote configuration may still turn the experiments on.
    const isKnown = experiments ? experiments.isReady() : isRemoteConfigLoaded;
    // Only a known "off" deletes the session. Deleting on a default value would lose an interval
    // that still applies, so in doubt the stored interval is carried over.
    if (isKnown && !isClearingOn) return deleteStoredSession();
    return writeStoredSession({ ...left, interval: isKnown ? interval : (await readStoredSession()).interval });
  });

  useEffect(() => {
    // This check may close all open pages, so a deep link's page must open later.
    delayPagesUntil(checkSessionValidity());
    let releasePages = () => {};
    // Only steps into or out of `active` count, so going from `inactive` to `background` doesn't
    // save again.
    let previous = appState.current();
    const stopListening = appState.onChange((next) => {
      if (previous === 'active' && next !== 'active') {
        delayPagesUntil(
          new Promise<void>((resolve) => {
            // The executor runs synchronously, so `releasePages` is set before any return can call
            // it.
            releasePages = resolve;
          }),
        );
        void ignoreErrors(saveSessionOnLeave);
      } else if (previous !== 'active' && next === 'active') {
        void checkSessionValidity().then(releasePages);
      }
      previous = next;
    });
    return () => {
      stopListening();
      // Without this, an unmount during an absence would leave the delayed pages waiting forever.
      releasePages();
    };
  }, [saveSessionOnLeave, checkSessionValidity]);

  return (
    <SessionContext value={{ session, setSession, isLocationDataExpiryIntervalValid: isNumberOfSeconds(interval) }}>
      {children}
    </SessionContext>
  );
}
