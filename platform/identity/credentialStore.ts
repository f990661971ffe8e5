import { appState } from '../appState/appState';
import { secureStorage } from '../storage/secureStorage';
import { createProviderOutage } from './callProvider';

export type Credentials = {
  accessToken: string;
  idToken?: string;
  refreshToken?: string;
  /** Seconds since the epoch. */
  expiresAt: number;
};

const KEY = 'credentials';

export const credentialStore = {
  async read(): Promise<Credentials | undefined> {
    const text = await secureStorage.getItem(KEY).catch((error) => {
      // The keychain of a locked iPhone can be closed. Like an outage, that says nothing about the customer.
      throw appState.current() === 'active' ? error : createProviderOutage('The keychain is closed');
    });
    return text ? JSON.parse(text) : undefined;
  },
  write: (credentials: Credentials) => secureStorage.setItem(KEY, JSON.stringify(credentials)),
  clear: () => secureStorage.removeItem(KEY),
};
