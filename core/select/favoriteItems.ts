import type { RootState } from '../store/RootState';
import { derive } from './derive';

/** The whole `favoriteItems` slice. To get only the dishes, use `list`. */
export const data = (state: RootState) => state.favoriteItems;
/**
 * The favorite dishes. A dish that was just removed stays in this list, so that the customer can easily add it again.
 */
export const list = (state: RootState) => data(state).favoriteItems;
/** The favorite dishes, without dishes that the customer has just removed from the favorites. */
export const favoritedItems = derive([list], (items) => items?.filter(({ isFavorite }) => isFavorite));
