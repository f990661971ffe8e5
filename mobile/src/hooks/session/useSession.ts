import { createContext, use } from 'react';

/** The session during which the chosen store, the delivery address and the bag stay valid. */
export type ShoppingSession = {
  /** A string if the session was restored from the device. */
  sessionStartTime: Date | string | null;
  isSessionValid: boolean;
};

/** The value while there is no session, such as after an order was placed. */
export const NO_SESSION: ShoppingSession = { sessionStartTime: null, isSessionValid: false };

export const createSession = (): ShoppingSession => ({ sessionStartTime: new Date(), isSessionValid: true });

type SessionValue = {
  session: ShoppingSession;
  /** Changes the session in memory. It is stored on the device when the app leaves the foreground. */
  setSession: (session: ShoppingSession) => void;
  /** True if an experiment sets how long a session lasts. If not, the store and the bag are kept. */
  isLocationDataExpiryIntervalValid: boolean;
};

/** Contains the shopping session, and the function that changes it. The `SessionProvider` sets the value. */
export const SessionContext = createContext<SessionValue>({
  session: NO_SESSION,
  setSession: () => {},
  isLocationDataExpiryIntervalValid: false,
});

export const useSession = () => use(SessionContext);
