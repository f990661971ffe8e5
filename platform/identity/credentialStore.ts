import { appState } from '../appState/appState';
import { secureStorage } from '../storage/secureStorage';
import { createProviderOutageError } from './waitForProvider';

/** The tokens of a signed-in customer. */
export type Credentials = {
  accessToken: string;
  idToken?: string;
  refreshToken?: string;
  /** The time at which `accessToken` expires, in seconds since the epoch. */
  expiresAt: number;
};

const KEY = 'credentials';

export const credentialStore = {
  async read(): Promise<Credentials | undefined> {
    const text = await secureStorage.getItem(KEY).catch((error) => {
      const mayBeLocked = appState.current() !== 'active';
      // On a locked iPhone, the keychain may be closed. Throw an outage error, because other errors could sign the
      // customer out.
      throw mayBeLocked ? createProviderOutageError('The keychain is closed') : error;
    });
    return text ? JSON.parse(text) : undefined;
  },
  write: (credentials: Credentials) => secureStorage.setItem(KEY, JSON.stringify(credentials)),
  clear: () => secureStorage.removeItem(KEY),
};
