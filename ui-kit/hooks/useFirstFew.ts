import { useDeferredValue } from 'react';

/** Only the first `few` items for the first paint, and all right after it, so that a long list opens faster. */
export function useFirstFew<Item>(items: readonly Item[], few: number): readonly Item[] {
  const hasPainted = useDeferredValue(items.length > 0, false);
  return hasPainted || items.length <= few ? items : items.slice(0, few);
}
