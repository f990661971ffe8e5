import { createContext, use } from 'react';

/** The time during which the chosen store, the delivery address and the bag stay valid. */
export type ShoppingSession = {
  /** A text when it was read back from the device. */
  sessionStartTime: Date | string | null;
  isSessionValid: boolean;
};

export const NO_SESSION: ShoppingSession = { sessionStartTime: null, isSessionValid: false };

export const createSession = (): ShoppingSession => ({ sessionStartTime: new Date(), isSessionValid: true });

type SessionValue = {
  session: ShoppingSession;
  /** In memory only: the device gets it when the app leaves the foreground. */
  setSession: (session: ShoppingSession) => void;
  isLocationDataExpiryIntervalValid: boolean;
};

export const SessionContext = createContext<SessionValue>({
  session: NO_SESSION,
  setSession: () => {},
  isLocationDataExpiryIntervalValid: false,
});

export const useSession = () => use(SessionContext);
