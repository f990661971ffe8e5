import { useDeferredValue } from 'react';

/**
 * The first `few` items at once, and the others in a background render right after the paint.
 * A press that opens a list then waits only for the rows that fit on the screen.
 */
export function useFirstFew<Item>(items: readonly Item[], few: number): readonly Item[] {
  const hasPainted = useDeferredValue(items.length > 0, false);
  return hasPainted || items.length <= few ? items : items.slice(0, few);
}
