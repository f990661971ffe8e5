import type { FavoriteItem, FavoriteLocation } from '../../domain/records/favorites';
import type { LoadedAt } from '../../domain/records/menu';

export type FavoriteLocationState = { locations: FavoriteLocation[]; customerId: string; loadedAt?: LoadedAt };

export const favoriteLocationInitialState: FavoriteLocationState = { locations: [], customerId: '' };

/** An item that the customer has just unmarked can stay listed, so that a second tap brings it back. */
export type FavoriteItemsState = { favoriteItems: FavoriteItem[] };

export const favoriteItemsInitialState: FavoriteItemsState = { favoriteItems: [] };
