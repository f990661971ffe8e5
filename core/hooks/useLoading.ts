import { useEffect, useMemo, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useCoreSelector } from './storeHooks';

/**
 * Returns whether any of these operations is loading, and the `error` and `meta` of one that has failed or was
 * cancelled. `names` are keys of `LoadingState`, such as "location/changeLocation".
 *
 * - `defaultLoading`: if true, an operation that has never started counts as loading.
 * - `initialLoading`: if set, replaces `isLoading` in the first render.
 */
export function useLoading(names: readonly string[], defaultLoading = false, initialLoading?: boolean) {
  const entries = useCoreSelector((state) => names.map((name) => state.loading[name]), shallowEqual);
  const [firstRenderValue, setFirstRenderValue] = useState(initialLoading);
  useEffect(() => setFirstRenderValue(undefined), []);
  const isLoading = firstRenderValue ?? entries.some((entry) => entry?.status ?? defaultLoading);

  // If one operation fails while another is still loading, report the error only when none is loading any more.
  const outcome = entries.find((entry) => entry?.error || entry?.meta);
  const [reported, setReported] = useState({ outcome, isLoading });
  if (isLoading !== reported.isLoading || (!isLoading && outcome !== reported.outcome)) {
    setReported({ outcome, isLoading });
  }

  const { error, meta } = reported.outcome ?? {};
  // Memoize the result by hand, so that callers can use it as a dependency of an effect.
  return useMemo(() => ({ isLoading, error, meta }), [isLoading, error, meta]);
}
