import type { RootState } from '../store/RootState';

/** The whole slice `searchLocations`. */
export const data = (state: RootState) => state.searchLocations;
export const list = (state: RootState) => data(state).locationList;
