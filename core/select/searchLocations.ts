import type { RootState } from '../store/RootState';

/**
 * The slice `searchLocations`. Despite its name, it contains the customer's favorite restaurants, not search results.
 */
export const data = (state: RootState) => state.searchLocations;
/**
 * The customer's favorite restaurants, not the results of a search. To get search results, use the selector
 * `store.list`.
 */
export const list = (state: RootState) => data(state).locationList;
