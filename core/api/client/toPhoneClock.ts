import type { CallMeta } from './request';

/**
 * Converts a server's time to the time of the phone's clock, which may be wrong. So a countdown ends at the right
 * moment.
 */
export function toPhoneClock(instant: string, meta?: CallMeta): string {
  const phoneIsAheadBy = Date.now() - Date.parse(meta?.response?.headers.date ?? '');
  const moved = Date.parse(instant) + phoneIsAheadBy;
  return Number.isFinite(moved) ? new Date(moved).toISOString() : instant;
}
