import type { CallMeta } from './request';

/**
 * Converts a server's time to the phone's clock, because countdowns use this clock. If the clock is 5 minutes ahead,
 * the result is 5 minutes later.
 */
export function toPhoneClock(instant: string, meta?: CallMeta): string {
  const phoneIsAheadBy = Date.now() - Date.parse(meta?.response?.headers.date ?? '');
  const moved = Date.parse(instant) + phoneIsAheadBy;
  return Number.isFinite(moved) ? new Date(moved).toISOString() : instant;
}
