import type { FavoriteItem } from '../../domain/records/favorites';
import { generateUniqueHash } from '../../rules/favorites/favoriteHash';
import { favoriteItem } from './accountShapes';
import { lineFields } from './orderShapes';
import { both, listOf, type Shape } from './shape';

/**
 * Tiles, pages and hearts find a favourite by its hash, which some servers don't keep. Of two with the same choices, the first
 * has the hash of the dish's heart.
 */
function withHashes(favorites: FavoriteItem[]): FavoriteItem[] {
  const taken = new Set(['', '0']);
  return favorites.map((favorite) => {
    let hash = favorite.favHashCode;
    if (!hash || taken.has(hash)) hash = generateUniqueHash(favorite);
    if (taken.has(hash)) hash += favorite.favItemUuid;
    taken.add(hash);
    return hash === favorite.favHashCode ? favorite : { ...favorite, favHashCode: hash };
  });
}

const items = listOf(both(lineFields, favoriteItem));

export const favoriteItems: Shape = (value, reportLeftOut) => {
  const read = items(value, reportLeftOut);
  return Array.isArray(read) ? withHashes(read) : undefined;
};
