import { fieldAt, textAt } from '@corvane/core';
import { keyValueStorage } from '@corvane/platform';
import type { ShoppingSession } from '../../hooks/session/useSession';

const SESSION_KEY = 'session';

/**
 * What the device keeps while the app is away. The interval is kept, too: at the next start the switches can come when
 * the customer is already ordering, which is too late to end anything.
 */
type StoredSession = ShoppingSession & { interval: string };

/** Throws when the text is not JSON. */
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
