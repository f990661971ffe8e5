import { fieldAt, textAt } from '@corvane/core';
import { keyValueStorage } from '@corvane/platform';
import type { ShoppingSession } from '../../hooks/session/useSession';

const SESSION_KEY = 'session';

/**
 * The shopping session on the device. The session expires if the customer is away for `interval` seconds, which an
 * experiment sets.
 */
type StoredSession = ShoppingSession & { interval: string };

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

/**
 * Saves the session with its lifetime (`interval`), which an experiment sets. The next start needs this lifetime before
 * the experiments have loaded.
 */
export const writeStoredSession = (session: StoredSession) =>
  keyValueStorage.setItem(SESSION_KEY, JSON.stringify(session));

/** Deletes the shopping session that is stored on the device. The customer stays signed in. */
export const deleteStoredSession = () => keyValueStorage.removeItem(SESSION_KEY);
