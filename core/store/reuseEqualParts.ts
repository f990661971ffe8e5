import { isPlainObject } from '@reduxjs/toolkit';
import { isDeepEqual } from '../rules/values/isDeepEqual';

/** Two levels of the Redux state: the slices and their fields. */
const REUSED_LEVELS = 2;

/** Reuses the old slices and fields whose content is equal, so that components don't render again. */
export function reuseEqualParts<State>(old: unknown, fresh: State, levels?: number): State;
export function reuseEqualParts(old: unknown, fresh: unknown, levels = REUSED_LEVELS): unknown {
  if (Array.isArray(old)) return isDeepEqual(old, fresh) ? old : fresh;
  if (old === fresh || !isPlainObject(old) || !isPlainObject(fresh)) return fresh;
  const known = new Map(Object.entries(old));
  const parts = Object.entries(fresh).map(
    ([key, part]) => [key, reuseEqualParts(known.get(key), part, levels - 1)] as const,
  );
  const isKept = ([key, part]: readonly [string, unknown]) => known.has(key) && Object.is(part, known.get(key));
  const isEqual = parts.length === known.size && parts.every(isKept);
  if (isEqual) return old;
  return levels > 0 ? Object.fromEntries(parts) : fresh;
}
