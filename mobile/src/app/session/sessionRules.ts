import { fieldAt, textAt } from '@corvane/core';
import type { ShoppingSession } from '../../hooks/session/useSession';

/** A blank text means that no interval is set; as a number it would be 0 and end every session at once. */
export const isUsableInterval = (seconds: string) => seconds.trim() !== '' && !Number.isNaN(Number(seconds));

export const hasExpired = (startTime: Date | string, seconds: string, now: number) =>
  (now - new Date(startTime).getTime()) / 1000 >= Number(seconds);

/** Throws when the text is not JSON. */
export function parseSession(text: string): ShoppingSession {
  const stored: unknown = JSON.parse(text);
  return {
    sessionStartTime: textAt(stored, 'sessionStartTime') || null,
    isSessionValid: fieldAt(stored, 'isSessionValid') === true,
  };
}
