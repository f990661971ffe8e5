import type { RootState } from '../store/RootState';

/** The slice `searchLocations`, which holds the customer's favorite restaurants. */
export const data = (state: RootState) => state.searchLocations;
/**
 * The customer's favorite restaurants, not the results of a search. To get search results, use the selector
 * `store.list`.
 */
export const list = (state: RootState) => data(state).locationList;
