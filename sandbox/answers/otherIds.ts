import { createHash } from 'node:crypto';

/** The app knows some ids by their letters: no size, the favorites, a tip of one's own, and the variants of a sauce. */
const MUST_STAY = /^(none|favorites|custom)$|[A-Z]/;

const idsBySentNumber = new Map<string, string>();
const sentNumbers = new Map<string, string>();

/** 'cruiser-burger' as a server with numbers has it, always the same long one. '3001' is 3001. */
export function numberOf(id: string): string | number {
  if (!id || MUST_STAY.test(id)) return id;
  if (/^\d+$/.test(id)) return Number(id);
  const number = Number.parseInt(createHash('sha1').update(id).digest('hex').slice(0, 12), 16);
  idsBySentNumber.set(String(number), id);
  sentNumbers.set(id, String(number));
  return number;
}

/** What the app calls the id since it has been sent as a number. */
export const sentIdOf = (id: unknown): unknown => sentNumbers.get(String(id)) ?? id;

/** The id that has been sent as this number or text. Anything else stays as it is. */
export const ownIdOf = (sent: unknown): unknown => idsBySentNumber.get(String(sent)) ?? sent;
