import { isPlainObject } from '@reduxjs/toolkit';
import { isDeepEqual } from '../rules/values/isDeepEqual';

/**
 * The fresh state with its equal parts taken from the old one, so that nothing is worked out, drawn or stored again for
 * them. A list is kept or replaced as a whole, because its entries may have moved.
 */
export function keepEqual<State>(old: unknown, fresh: State): State;
export function keepEqual(old: unknown, fresh: unknown): unknown {
  if (Array.isArray(old)) return isDeepEqual(old, fresh) ? old : fresh;
  if (old === fresh || !isPlainObject(old) || !isPlainObject(fresh)) return fresh;
  const known = new Map(Object.entries(old));
  const parts = Object.entries(fresh).map(([key, part]) => [key, keepEqual(known.get(key), part)] as const);
  const isEqual = parts.length === known.size && parts.every(([key, part]) => Object.is(part, known.get(key)));
  return isEqual ? old : Object.fromEntries(parts);
}
