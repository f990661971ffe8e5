import { useEffect, useMemo, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useCoreSelector } from './storeHooks';

/**
 * Follows the loading register's entries of these names. A name without an entry counts as `defaultLoading`;
 * `initialLoading` holds for the first render only.
 */
export function useLoading(names: readonly string[], defaultLoading = false, initialLoading?: boolean) {
  const entries = useCoreSelector((state) => names.map((name) => state.loading[name]), shallowEqual);
  const [firstRenderValue, setFirstRenderValue] = useState(initialLoading);
  useEffect(() => setFirstRenderValue(undefined), []);
  const isLoading = firstRenderValue ?? entries.some((entry) => entry?.status ?? defaultLoading);

  // What ends while something else still runs is not reported before all has ended.
  const outcome = entries.find((entry) => entry?.error || entry?.meta);
  const [reported, setReported] = useState({ outcome, isLoading });
  if (isLoading !== reported.isLoading || (!isLoading && outcome !== reported.outcome)) {
    setReported({ outcome, isLoading });
  }

  const { error, meta } = reported.outcome ?? {};
  // Screens list the whole record among the dependencies of their effects.
  return useMemo(() => ({ isLoading, error, meta }), [isLoading, error, meta]);
}
