import type { RootState } from '../store/RootState';
import { derive } from './derive';

export const data = (state: RootState) => state.favoriteItems;
export const list = (state: RootState) => data(state).favoriteItems;
/** Only the items that are still favorites. `list` can also contain items that the customer has unmarked. */
export const favoritedItems = derive([list], (items) => items?.filter(({ isFavorite }) => isFavorite));
