import type { CallMeta } from './request';

/** An instant from an answer, moved by what the phone's clock is ahead of the server's, so that both count down alike. */
export function toPhoneClock(instant: string, meta?: CallMeta): string {
  const lead = Date.now() - Date.parse(meta?.response?.headers.date ?? '');
  const moved = Date.parse(instant) + lead;
  return Number.isFinite(moved) ? new Date(moved).toISOString() : instant;
}
