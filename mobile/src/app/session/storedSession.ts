import { fieldAt, textAt } from '@corvane/core';
import { keyValueStorage } from '@corvane/platform';
import type { ShoppingSession } from '../../hooks/session/useSession';

const SESSION_KEY = 'session';

/**
 * The shopping session as saved on the device. Here, `sessionStartTime` isn't its start, but the time when the customer
 * last used the app.
 */
type StoredSession = ShoppingSession & {
  /** The session expires after an absence of this many seconds. */
  interval: string;
};

/**
 * Reads the shopping session from the device. If none is stored, `sessionStartTime` is null. Throws if the stored
 * string isn't JSON.
 */
export async function readStoredSession(): Promise<StoredSession> {
  const stored: unknown = JSON.parse((await keyValueStorage.getItem(SESSION_KEY)) ?? 'null');
  return {
    sessionStartTime: textAt(stored, 'sessionStartTime') || null,
    isSessionValid: fieldAt(stored, 'isSessionValid') === true,
    interval: textAt(stored, 'interval') ?? '',
  };
}

/** Saves the shopping session on the device, and replaces the one that was stored. */
export const writeStoredSession = (session: StoredSession) =>
  keyValueStorage.setItem(SESSION_KEY, JSON.stringify(session));

/**
 * Deletes the stored shopping session, so that it can't expire. If a session expires, the app empties the customer's
 * bag.
 */
export const deleteStoredSession = () => keyValueStorage.removeItem(SESSION_KEY);
