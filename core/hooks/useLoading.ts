import { useEffect, useMemo, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useCoreSelector } from './storeHooks';

/** `names` are keys of `state.loading`. After a failure, also returns the operation's `error` and `meta`. */
export function useLoading(names: readonly string[], defaultLoading = false, initialLoading?: boolean) {
  const entries = useCoreSelector((state) => names.map((name) => state.loading[name]), shallowEqual);
  // In the first render, the operation may not have started yet.
  const [firstRenderValue, setFirstRenderValue] = useState(initialLoading);
  useEffect(() => setFirstRenderValue(undefined), []);
  // An operation that has never started has no status.
  const isLoading = firstRenderValue ?? entries.some((entry) => entry?.status ?? defaultLoading);

  const outcome = entries.find((entry) => entry?.error || entry?.meta);
  const [reported, setReported] = useState({ outcome, isLoading });
  // Wait for all operations before returning an error. Otherwise, a screen could show the error while still loading.
  if (isLoading !== reported.isLoading || (!isLoading && outcome !== reported.outcome)) {
    setReported({ outcome, isLoading });
  }

  const { error, meta } = reported.outcome ?? {};
  // Callers can use this object as a dependency of effects, because it stays the same until a value changes.
  return useMemo(() => ({ isLoading, error, meta }), [isLoading, error, meta]);
}
