import type { EndpointName, LoadState } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';

const FROM_WORST: readonly LoadState[] = ['failed', 'loading'];

/**
 * Returns the load state of these endpoints, whichever component has started the calls. It is `failed` if one of them
 * has failed, and otherwise `loading` until all are loaded. Doesn't start a call itself.
 */
export const useLoadState = (...endpoints: EndpointName[]): LoadState =>
  useAppSelector(({ loads }) => {
    const states = endpoints.map((endpoint) => loads[endpoint] ?? 'loading');
    return FROM_WORST.find((state) => states.includes(state)) ?? 'loaded';
  });
