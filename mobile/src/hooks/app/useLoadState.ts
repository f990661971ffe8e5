import type { EndpointName, LoadState } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';

const FROM_WORST: readonly LoadState[] = ['failed', 'loading'];

/**
 * Returns whether the data of these endpoints is loaded, is loading or has failed to load, whichever component has
 * started the calls. For several endpoints, returns the worst of their states. Doesn't start a call itself.
 */
export const useLoadState = (...endpoints: EndpointName[]): LoadState =>
  useAppSelector(({ loads }) => {
    const states = endpoints.map((endpoint) => loads[endpoint] ?? 'loading');
    return FROM_WORST.find((state) => states.includes(state)) ?? 'loaded';
  });
