import type { EndpointName, LoadState } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';

const FROM_WORST: readonly LoadState[] = ['failed', 'loading'];

/**
 * Returns whether these endpoints are loading, have failed or are loaded, wherever the calls were started. Doesn't
 * start a call itself.
 */
export const useLoadState = (...endpoints: EndpointName[]): LoadState =>
  useAppSelector(({ loads }) => {
    const states = endpoints.map((endpoint) => loads[endpoint] ?? 'loading');
    return FROM_WORST.find((state) => states.includes(state)) ?? 'loaded';
  });
