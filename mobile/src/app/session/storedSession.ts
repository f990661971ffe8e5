import { fieldAt, textAt } from '@corvane/core';
import { keyValueStorage } from '@corvane/platform';
import type { ShoppingSession } from '../../hooks/session/useSession';

const SESSION_KEY = 'session';

/** Here, `sessionStartTime` is when the customer last used the app. */
type StoredSession = ShoppingSession & {
  /** The session expires after an absence of this many seconds. */
  interval: string;
};

/** If no session is stored, `sessionStartTime` is null. Throws if the stored string isn't JSON. */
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

/** A deleted session can't expire. An expired session empties the customer's bag. */
export const deleteStoredSession = () => keyValueStorage.removeItem(SESSION_KEY);
