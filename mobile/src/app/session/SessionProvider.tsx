import { quietly } from '@corvane/core';
import { appState, keyValueStorage } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  OPTIMIZELY_ENABLE_CLEAR_LOCATION_DATA,
  OPTIMIZELY_LOCATION_DATA_EXPIRY_INTERVAL,
} from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { NO_SESSION, SessionContext, type ShoppingSession, sessionStartingNow } from '../../hooks/session/useSession';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { isUsableInterval, parseSession } from './sessionRules';
import { useCheckSessionValidity } from './useCheckSessionValidity';

const SESSION_KEY = 'session';

/** Starts the session with the choice of a store, saves it when the app is left and checks at the return how long that was. */
export function SessionProvider({ children }: { children: ReactNode }) {
  const [session, setSession] = useState(NO_SESSION);
  const store = useAppSelector(select.user.store);
  const isClearingOn = useOptimizelyDecision(OPTIMIZELY_ENABLE_CLEAR_LOCATION_DATA);
  const interval = useOptimizelyDecision(OPTIMIZELY_LOCATION_DATA_EXPIRY_INTERVAL);
  const isLocationDataExpiryIntervalValid = isUsableInterval(interval);

  // A restaurant can be chosen before the first check. The stored session, which may have run out, is then over.
  const isStoredOver = useRef(false);

  function replaceSession(next: ShoppingSession) {
    isStoredOver.current = true;
    setSession(next);
  }

  const readStored = async () => (isStoredOver.current ? null : keyValueStorage.getItem(SESSION_KEY));

  function writeStored(text: string) {
    isStoredOver.current = false;
    return keyValueStorage.setItem(SESSION_KEY, text);
  }

  const reloadSession = () =>
    quietly(async () => {
      const stored = await readStored();
      setSession(stored ? parseSession(stored) : NO_SESSION);
    });

  const checkSessionValidity = useCheckSessionValidity({
    readStored,
    writeStored,
    reloadSession,
    interval,
    isClearingOn,
    isIntervalValid: isLocationDataExpiryIntervalValid,
  });

  useEffect(() => {
    if (store) setSession((current) => (current.sessionStartTime ? current : sessionStartingNow()));
  }, [store]);

  /** The time in front does not count, so a running session is saved as one that starts now. */
  const saveSession = useEventCallback(() =>
    writeStored(JSON.stringify(session.isSessionValid ? sessionStartingNow() : session)),
  );
  useEffect(() => {
    if (!isClearingOn) return;
    let previous = appState.current();
    return appState.onChange((next) => {
      if (previous === 'active' && next !== 'active') void quietly(saveSession);
      else if (previous !== 'active' && next === 'active') void checkSessionValidity();
      previous = next;
    });
  }, [isClearingOn, saveSession, checkSessionValidity]);

  return (
    <SessionContext value={{ session, setSession: replaceSession, isLocationDataExpiryIntervalValid }}>
      {children}
    </SessionContext>
  );
}
