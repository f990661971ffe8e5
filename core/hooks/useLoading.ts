import { useEffect, useMemo, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useCoreSelector } from './storeHooks';

/**
 * Returns whether one of these operations is loading, and the `error` or `meta` of a finished one. The names are keys
 * of `LoadingState`, such as "location/changeLocation". If `defaultLoading` is true, an operation that has never
 * started counts as loading. `initialLoading` replaces `isLoading` in the first render only.
 */
export function useLoading(names: readonly string[], defaultLoading = false, initialLoading?: boolean) {
  const entries = useCoreSelector((state) => names.map((name) => state.loading[name]), shallowEqual);
  const [firstRenderValue, setFirstRenderValue] = useState(initialLoading);
  useEffect(() => setFirstRenderValue(undefined), []);
  const isLoading = firstRenderValue ?? entries.some((entry) => entry?.status ?? defaultLoading);

  // While an operation is still loading, ignore new outcomes of the others.
  const outcome = entries.find((entry) => entry?.error || entry?.meta);
  const [reported, setReported] = useState({ outcome, isLoading });
  if (isLoading !== reported.isLoading || (!isLoading && outcome !== reported.outcome)) {
    setReported({ outcome, isLoading });
  }

  const { error, meta } = reported.outcome ?? {};
  // Memoize the record by hand, because screens use it as a dependency of their effects.
  return useMemo(() => ({ isLoading, error, meta }), [isLoading, error, meta]);
}
