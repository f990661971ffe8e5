import { createContext, use } from 'react';

/** While a session is valid, the app remembers the chosen store, the delivery address and the bag. */
export type ShoppingSession = {
  sessionStartTime: Date | string | null;
  isSessionValid: boolean;
};

export const NO_SESSION: ShoppingSession = { sessionStartTime: null, isSessionValid: false };

export const createSession = (): ShoppingSession => ({ sessionStartTime: new Date(), isSessionValid: true });

type SessionValue = {
  session: ShoppingSession;
  /** Doesn't save the session. If sessions can expire, `SessionProvider` saves it when the customer leaves the app. */
  setSession: (session: ShoppingSession) => void;
  /** True if an experiment limits sessions. `OPTIMIZELY_ENABLE_CLEAR_LOCATION_DATA` can turn this limit off. */
  isLocationDataExpiryIntervalValid: boolean;
};

export const SessionContext = createContext<SessionValue>({
  session: NO_SESSION,
  setSession: () => {},
  isLocationDataExpiryIntervalValid: false,
});

export const useSession = () => use(SessionContext);
