import { useEffect, useMemo, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useCoreSelector } from './storeHooks';

/**
 * Returns whether any operation in `names` is loading, and the `error` and `meta` of a failed operation. `names` are
 * keys of `state.loading`, such as "location/changeLocation".
 */
export function useLoading(names: readonly string[], defaultLoading = false, initialLoading?: boolean) {
  const entries = useCoreSelector((state) => names.map((name) => state.loading[name]), shallowEqual);
  // In the first render, return `initialLoading` if the caller has set it. The operation may not have started yet.
  const [firstRenderValue, setFirstRenderValue] = useState(initialLoading);
  useEffect(() => setFirstRenderValue(undefined), []);
  // An operation that has never started has no status, so use `defaultLoading`.
  const isLoading = firstRenderValue ?? entries.some((entry) => entry?.status ?? defaultLoading);

  const outcome = entries.find((entry) => entry?.error || entry?.meta);
  const [reported, setReported] = useState({ outcome, isLoading });
  // If an operation fails while others are running, wait for them before returning its error. Otherwise, a screen could
  // show the error while it is still loading.
  if (isLoading !== reported.isLoading || (!isLoading && outcome !== reported.outcome)) {
    setReported({ outcome, isLoading });
  }

  const { error, meta } = reported.outcome ?? {};
  // Return the same object until a value changes, so that callers can use the object as a dependency of effects.
  return useMemo(() => ({ isLoading, error, meta }), [isLoading, error, meta]);
}
