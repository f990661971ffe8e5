import type { EndpointName, LoadState } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';

const FROM_WORST: readonly LoadState[] = ['failed', 'loading'];

/** Whether what these endpoints load is known by now, wherever the calls were started. It starts none itself. */
export const useLoadState = (...endpoints: EndpointName[]): LoadState =>
  useAppSelector(({ loads }) => {
    const states = endpoints.map((endpoint) => loads[endpoint] ?? 'loading');
    return FROM_WORST.find((state) => states.includes(state)) ?? 'loaded';
  });
