import type { CallMeta } from './request';

/**
 * Converts a server's time to the phone's clock, which may be wrong. Otherwise, a countdown would end too early or too
 * late.
 */
export function toPhoneClock(instant: string, meta?: CallMeta): string {
  const phoneIsAheadBy = Date.now() - Date.parse(meta?.response?.headers.date ?? '');
  const moved = Date.parse(instant) + phoneIsAheadBy;
  return Number.isFinite(moved) ? new Date(moved).toISOString() : instant;
}
