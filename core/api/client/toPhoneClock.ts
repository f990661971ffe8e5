import type { CallMeta } from './request';

/** Shifts a server's time by the error of this phone's clock. So a countdown on the phone ends at the right moment. */
export function toPhoneClock(instant: string, meta?: CallMeta): string {
  const phoneIsAheadBy = Date.now() - Date.parse(meta?.response?.headers.date ?? '');
  const moved = Date.parse(instant) + phoneIsAheadBy;
  return Number.isFinite(moved) ? new Date(moved).toISOString() : instant;
}
