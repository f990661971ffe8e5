import type { FavoriteItem, FavoriteLocation } from '../../domain/records/favorites';
import type { LoadedAt } from '../../domain/records/menu';

export type FavoriteLocationState = { locations: FavoriteLocation[]; customerId: string; loadedAt?: LoadedAt };

export const favoriteLocationInitialState: FavoriteLocationState = { locations: [], customerId: '' };

/** A dish that was just unmarked stays here with `isFavorite: false`, so that a second tap can mark it again. */
export type FavoriteItemsState = { favoriteItems: FavoriteItem[] };

export const favoriteItemsInitialState: FavoriteItemsState = { favoriteItems: [] };
