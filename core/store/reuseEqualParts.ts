import { isPlainObject } from '@reduxjs/toolkit';
import { isDeepEqual } from '../rules/values/isDeepEqual';

/**
 * Only two levels are merged from old and new parts: the state, and each slice. If a field of a slice has changed, its
 * new value is used as a whole.
 */
const MERGED_LEVELS = 2;

/**
 * Returns the new state, but with the old object for each slice and field whose content is equal. Selectors, components
 * and redux-persist compare objects by reference. They would calculate, render and save a new object again, although
 * nothing has changed.
 */
export function reuseEqualParts<State>(old: unknown, fresh: State, levels?: number): State;
export function reuseEqualParts(old: unknown, fresh: unknown, levels = MERGED_LEVELS): unknown {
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
