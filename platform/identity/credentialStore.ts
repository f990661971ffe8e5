import { secureStorage } from '../storage/secureStorage';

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
    const text = await secureStorage.getItem(KEY);
    return text ? JSON.parse(text) : undefined;
  },
  write: (credentials: Credentials) => secureStorage.setItem(KEY, JSON.stringify(credentials)),
  clear: () => secureStorage.removeItem(KEY),
};
