import type { RootState } from '../store/RootState';

/** Despite the slice's name, these are the customer's favorite restaurants. Search results are in `store.list`. */
export const data = (state: RootState) => state.searchLocations;
export const list = (state: RootState) => data(state).locationList;
