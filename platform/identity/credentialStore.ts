import { appState } from '../appState/appState';
import { secureStorage } from '../storage/secureStorage';
import { createProviderOutageError } from './waitForProvider';

export type Credentials = {
  accessToken: string;
  idToken?: string;
  refreshToken?: string;
  /** In seconds since the epoch. */
  expiresAt: number;
};

const KEY = 'credentials';

export const credentialStore = {
  async read(): Promise<Credentials | undefined> {
    const text = await secureStorage.getItem(KEY).catch((error) => {
      const mayBeLocked = appState.current() !== 'active';
      // On a locked iPhone, the keychain may be closed. Other errors than an outage could sign the customer out.
      throw mayBeLocked ? createProviderOutageError('The keychain is closed') : error;
    });
    return text ? JSON.parse(text) : undefined;
  },
  write: (credentials: Credentials) => secureStorage.setItem(KEY, JSON.stringify(credentials)),
  clear: () => secureStorage.removeItem(KEY),
};
