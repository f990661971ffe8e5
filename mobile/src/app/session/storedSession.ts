import { fieldAt, textAt } from '@corvane/core';
import { keyValueStorage } from '@corvane/platform';
import type { ShoppingSession } from '../../hooks/session/useSession';

const SESSION_KEY = 'session';

/**
 * The session as it is stored on the device. `interval` is the number of seconds after which it expires. It is stored,
 * too, because the next start checks the session before the experiment flags have arrived.
 */
type StoredSession = ShoppingSession & { interval: string };

/**
 * Reads the session from the device. If none is stored, `sessionStartTime` is null. Throws if the stored string isn't
 * JSON.
 */
export async function readStoredSession(): Promise<StoredSession> {
  const stored: unknown = JSON.parse((await keyValueStorage.getItem(SESSION_KEY)) ?? 'null');
  return {
    sessionStartTime: textAt(stored, 'sessionStartTime') || null,
    isSessionValid: fieldAt(stored, 'isSessionValid') === true,
    interval: textAt(stored, 'interval') ?? '',
  };
}

export const writeStoredSession = (session: StoredSession) =>
  keyValueStorage.setItem(SESSION_KEY, JSON.stringify(session));

export const deleteStoredSession = () => keyValueStorage.removeItem(SESSION_KEY);
