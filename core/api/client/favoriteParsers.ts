import type { FavoriteItem } from '../../domain/records/favorites';
import { generateUniqueHash } from '../../rules/favorites/favoriteHash';
import { lineParser } from './orderParsers';
import { chainParsers, fieldsOfType, listOf, type Parser, recordOf, string } from './parsers';

const createdAt = ({ createdDate }: FavoriteItem) => Date.parse(createdDate ?? '') || 0;
const oldestFirst = (a: FavoriteItem, b: FavoriteItem) => createdAt(a) - createdAt(b);

/** Gives each favorite a unique `favHashCode`, because the app finds favorites by this hash. */
function withHashes(favorites: FavoriteItem[]): FavoriteItem[] {
  const sentHashes = favorites.map(({ favHashCode }) => favHashCode);
  const hasUniqueHash = ({ favHashCode: hash }: FavoriteItem) =>
    !!hash && hash !== '0' && sentHashes.indexOf(hash) === sentHashes.lastIndexOf(hash);

  const takenHashes = new Set(favorites.filter(hasUniqueHash).map(({ favHashCode }) => favHashCode));
  const newHashes = new Map<FavoriteItem, string>();
  // Start with the oldest favorite. Otherwise, its hash could change when the customer saves an equal favorite.
  for (const favorite of favorites.filter((item) => !hasUniqueHash(item)).sort(oldestFirst)) {
    const hash = generateUniqueHash(favorite);
    // For equal favorites, `generateUniqueHash` returns the same hash. So append the favorite's own id if the hash is
    // already taken.
    newHashes.set(favorite, takenHashes.has(hash) ? `${hash} ${favorite.favItemUuid}` : hash);
    takenHashes.add(hash);
  }
  return favorites.map((item) => ({ ...item, favHashCode: newHashes.get(item) ?? item.favHashCode }));
}

/** Parses a favorite's id and label, but not its dish. */
export const favoriteItemParser = recordOf(fieldsOfType(string, 'favItemUuid', 'customerFavLabel'));
const items = listOf(chainParsers(chainParsers(lineParser, favoriteItemParser), recordOf({ favHashCode: string })));

/** Parses the list of favorite dishes, and gives each dish a unique `favHashCode`. */
export const favoriteItemsParser: Parser = (value, reportOmitted) => {
  const read = items(value, reportOmitted);
  return Array.isArray(read) ? withHashes(read) : undefined;
};
