import type { RootState } from '../store/RootState';
import { derive } from './derive';

export const data = (state: RootState) => state.favoriteItems;
/** A dish that was just removed stays in this list, so that the customer can easily add it again. */
export const list = (state: RootState) => data(state).favoriteItems;
/** Without dishes that the customer has just removed. */
export const favoritedItems = derive([list], (items) => items?.filter(({ isFavorite }) => isFavorite));
