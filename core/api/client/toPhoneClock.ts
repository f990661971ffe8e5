import type { CallMeta } from './request';

/** Countdowns use the phone's clock. If this clock is 5 minutes ahead of the server's, adds 5 minutes. */
export function toPhoneClock(instant: string, meta?: CallMeta): string {
  const phoneIsAheadBy = Date.now() - Date.parse(meta?.response?.headers.date ?? '');
  const moved = Date.parse(instant) + phoneIsAheadBy;
  return Number.isFinite(moved) ? new Date(moved).toISOString() : instant;
}
