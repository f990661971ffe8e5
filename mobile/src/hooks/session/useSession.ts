import { createContext, use } from 'react';

/**
 * The period during which the app keeps the chosen store, the delivery address and the bag. If it has expired when the
 * customer returns to the app, they are deleted.
 */
export type ShoppingSession = {
  /** A string if the session was restored from the device. */
  sessionStartTime: Date | string | null;
  isSessionValid: boolean;
};

/** The value while there is no session, such as after an order was placed. */
export const NO_SESSION: ShoppingSession = { sessionStartTime: null, isSessionValid: false };

/** Returns a session that starts now. */
export const createSession = (): ShoppingSession => ({ sessionStartTime: new Date(), isSessionValid: true });

type SessionValue = {
  session: ShoppingSession;
  /** Changes the session in memory only. The `SessionProvider` updates the copy on the device. */
  setSession: (session: ShoppingSession) => void;
  /**
   * True if the experiment that sets the length of a session contains a number of seconds. If it doesn't, sessions
   * never expire.
   */
  isLocationDataExpiryIntervalValid: boolean;
};

/** Contains the shopping session, and the function that changes it. The `SessionProvider` sets the value. */
export const SessionContext = createContext<SessionValue>({
  session: NO_SESSION,
  setSession: () => {},
  isLocationDataExpiryIntervalValid: false,
});

/** Returns the shopping session, and the function that changes it. */
export const useSession = () => use(SessionContext);
