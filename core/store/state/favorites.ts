import type { FavoriteItem, FavoriteLocation } from '../../domain/records/favorites';
import type { LoadedAt } from '../../domain/records/menu';

export type FavoriteLocationState = { locations: FavoriteLocation[]; customerId: string; loadedAt?: LoadedAt };

export const favoriteLocationInitialState: FavoriteLocationState = { locations: [], customerId: '' };

/**
 * The customer's favorite dishes. The list can also contain dishes that the customer has just unmarked. They have
 * `isFavorite: false`, and can still be visible, so that a second tap marks them again.
 */
export type FavoriteItemsState = { favoriteItems: FavoriteItem[] };

export const favoriteItemsInitialState: FavoriteItemsState = { favoriteItems: [] };
