import type { FavoriteItem, FavoriteLocation } from '../../domain/records/favorites';
import type { LoadedAt } from '../../domain/records/menu';

/** The slice `favoriteLocations`: the ids of the customer's favorite restaurants. */
export type FavoriteLocationState = { locations: FavoriteLocation[]; customerId: string; loadedAt?: LoadedAt };

export const favoriteLocationInitialState: FavoriteLocationState = { locations: [], customerId: '' };

/**
 * The customer's favorite dishes. Dishes that were just unmarked stay here with `isFavorite: false`, so that a second
 * tap can mark them again.
 */
export type FavoriteItemsState = { favoriteItems: FavoriteItem[] };

export const favoriteItemsInitialState: FavoriteItemsState = { favoriteItems: [] };
