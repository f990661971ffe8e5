import { appState } from '../appState/appState';
import { secureStorage } from '../storage/secureStorage';
import { createProviderOutage } from './callProvider';

/** The tokens of a signed-in customer. */
export type Credentials = {
  accessToken: string;
  idToken?: string;
  refreshToken?: string;
  /** The time at which `accessToken` expires, in seconds since the epoch. */
  expiresAt: number;
};

const KEY = 'credentials';

/** Keeps the customer's tokens in the secure storage. */
export const credentialStore = {
  async read(): Promise<Credentials | undefined> {
    const text = await secureStorage.getItem(KEY).catch((error) => {
      // A locked iPhone can refuse access to its keychain. If the app isn't active, assume this reason, and throw an
      // outage error, which doesn't sign the customer out.
      throw appState.current() === 'active' ? error : createProviderOutage('The keychain is closed');
    });
    return text ? JSON.parse(text) : undefined;
  },
  write: (credentials: Credentials) => secureStorage.setItem(KEY, JSON.stringify(credentials)),
  clear: () => secureStorage.removeItem(KEY),
};
