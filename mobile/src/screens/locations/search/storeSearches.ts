import type { StoreState } from '@corvane/core';
import { t } from '../../../locales/t';
import { showCallFailure } from '../../../utils/texts/showCallFailure';
import { createQueue } from './createQueue';

/** Every search that writes the store list goes through this queue. */
export const queueStoreSearch = createQueue();

const SEARCH_ENDPOINTS = ['getStoreList', 'getPlaceLocation'];

export const isSearchingStores = (state: StoreState) =>
  Object.values(state.api.queries).some(
    (call) => call?.status === 'pending' && SEARCH_ENDPOINTS.includes(call.endpointName),
  );

export const showSearchFailure = (error: unknown) => showCallFailure(error, t('common.genericError'));
