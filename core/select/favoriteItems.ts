import type { RootState } from '../store/RootState';
import { derive } from './derive';

export const data = (state: RootState) => state.favoriteItems;
export const list = (state: RootState) => data(state).favoriteItems;
export const favoritedItems = derive([list], (items) => items?.filter(({ isFavorite }) => isFavorite));
