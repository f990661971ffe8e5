import { createContext, use } from 'react';

/** The period for which the app remembers the chosen store, the delivery address and the bag. */
export type ShoppingSession = {
  sessionStartTime: Date | string | null;
  isSessionValid: boolean;
};

export const NO_SESSION: ShoppingSession = { sessionStartTime: null, isSessionValid: false };

/** Returns a shopping session that starts now. When a session expires, the app forgets the chosen store and the bag. */
export const createSession = (): ShoppingSession => ({ sessionStartTime: new Date(), isSessionValid: true });

type SessionValue = {
  session: ShoppingSession;
  /**
   * Changes the session in memory, but doesn't save it. If sessions can expire, the `SessionProvider` saves it when the
   * customer leaves the app.
   */
  setSession: (session: ShoppingSession) => void;
  /**
   * True if an experiment sets a time limit for sessions. Also check `OPTIMIZELY_ENABLE_CLEAR_LOCATION_DATA`, which can
   * turn the limit off.
   */
  isLocationDataExpiryIntervalValid: boolean;
};

/**
 * Contains the shopping session: the period for which the app remembers the chosen store and the bag. The
 * `SessionProvider` sets the value.
 */
export const SessionContext = createContext<SessionValue>({
  session: NO_SESSION,
  setSession: () => {},
  isLocationDataExpiryIntervalValid: false,
});

/**
 * Returns the shopping session, and the function that changes it. During a session, the app remembers the chosen store
 * and the bag.
 */
export const useSession = () => use(SessionContext);
