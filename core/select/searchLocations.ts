import type { RootState } from '../store/RootState';

/** The whole slice `searchLocations`. */
export const data = (state: RootState) => state.searchLocations;
/** The restaurants that the last search by restaurant ids has found. Those near a place are in `store.list`. */
export const list = (state: RootState) => data(state).locationList;
