import { fieldAt, textAt } from '@corvane/core';
import { keyValueStorage } from '@corvane/platform';
import type { ShoppingSession } from '../../hooks/session/useSession';

const SESSION_KEY = 'session';

/**
 * The session as it is saved when the customer leaves the app. It contains the interval after which it expires, because
 * the next start can't wait for the flags: the customer may already be ordering when they arrive.
 */
type StoredSession = ShoppingSession & { interval: string };

/** Reads the session that was saved when the customer last left the app. Throws if the stored string isn't JSON. */
export async function readStoredSession(): Promise<StoredSession> {
  const stored: unknown = JSON.parse((await keyValueStorage.getItem(SESSION_KEY)) ?? 'null');
  return {
    sessionStartTime: textAt(stored, 'sessionStartTime') || null,
    isSessionValid: fieldAt(stored, 'isSessionValid') === true,
    interval: textAt(stored, 'interval') ?? '',
  };
}

export const storeSession = (session: StoredSession) => keyValueStorage.setItem(SESSION_KEY, JSON.stringify(session));

export const deleteStoredSession = () => keyValueStorage.removeItem(SESSION_KEY);
