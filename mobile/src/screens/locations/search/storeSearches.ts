import type { EndpointName, StoreState } from '@corvane/core';
import { t } from '../../../locales/t';
import { showCallFailure } from '../../../utils/texts/showCallFailure';
import { createSearchQueue } from './createSearchQueue';

/** Every search that writes the store list goes through this queue. */
export const queueStoreSearch = createSearchQueue();

const SEARCH_ENDPOINTS: readonly string[] = ['getStoreList', 'getPlaceLocation'] satisfies EndpointName[];

export const isSearchingStores = (state: StoreState) =>
  Object.values(state.api.queries).some(
    (call) => call?.status === 'pending' && SEARCH_ENDPOINTS.includes(call.endpointName),
  );

export const showSearchFailure = (error: unknown) => showCallFailure(error, t('common.genericError'));
