import type { CallMeta } from './request';

/**
 * Converts a server's time to this phone's clock, which may be wrong, so that a countdown has the right length. The
 * response's `Date` header shows by how much the clocks differ.
 */
export function toPhoneClock(instant: string, meta?: CallMeta): string {
  const phoneIsAheadBy = Date.now() - Date.parse(meta?.response?.headers.date ?? '');
  const moved = Date.parse(instant) + phoneIsAheadBy;
  return Number.isFinite(moved) ? new Date(moved).toISOString() : instant;
}
