import type { CoreApi, LoadState } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';

/** Whether what an endpoint loads is known by now, wherever the call was started. It starts none itself. */
export const useLoadState = (endpoint: keyof CoreApi['endpoints']): LoadState =>
  useAppSelector((state) => state.loads[endpoint] ?? 'loading');
