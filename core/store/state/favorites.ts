import type { FavoriteItem, FavoriteLocation } from '../../domain/records/favorites';
import type { LoadedAt } from '../../domain/records/menu';

export type FavoriteLocationState = { locations: FavoriteLocation[]; customerId: string; loadedAt?: LoadedAt };

export const favoriteLocationInitialState: FavoriteLocationState = { locations: [], customerId: '' };

/**
 * The customer's favorite dishes. The list can contain items that aren't favorites any more. If the customer unmarks
 * one, it can stay visible, so that a second tap restores it.
 */
export type FavoriteItemsState = { favoriteItems: FavoriteItem[] };

export const favoriteItemsInitialState: FavoriteItemsState = { favoriteItems: [] };
