import type { EndpointName, LoadState } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';

const FROM_WORST: readonly LoadState[] = ['failed', 'loading'];

/** Returns "failed" if one endpoint has failed, and "loaded" if all have loaded. Doesn't load anything itself. */
export const useLoadState = (...endpoints: EndpointName[]): LoadState =>
  useAppSelector(({ loads }) => {
    const states = endpoints.map((endpoint) => loads[endpoint] ?? 'loading');
    return FROM_WORST.find((state) => states.includes(state)) ?? 'loaded';
  });
