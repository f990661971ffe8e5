import type { FavoriteItem } from '../../domain/records/favorites';
import { generateUniqueHash } from '../../rules/favorites/favoriteHash';
import { lineParser } from './orderParsers';
import { chainParsers, fieldsOfType, listOf, type Parser, recordOf, string } from './parsers';

const createdAt = ({ createdDate }: FavoriteItem) => Date.parse(createdDate ?? '') || 0;
const oldestFirst = (a: FavoriteItem, b: FavoriteItem) => createdAt(a) - createdAt(b);

/** The app finds favorites by their `favHashCode`, so it must be unique. */
function withHashes(favorites: FavoriteItem[]): FavoriteItem[] {
  const sentHashes = favorites.map(({ favHashCode }) => favHashCode);
  const hasUniqueHash = ({ favHashCode: hash }: FavoriteItem) =>
    !!hash && hash !== '0' && sentHashes.indexOf(hash) === sentHashes.lastIndexOf(hash);

  const takenHashes = new Set(favorites.filter(hasUniqueHash).map(({ favHashCode }) => favHashCode));
  const newHashes = new Map<FavoriteItem, string>();
  // Start with the oldest favorite, because its hash must not change when the customer saves an equal one.
  for (const favorite of favorites.filter((item) => !hasUniqueHash(item)).sort(oldestFirst)) {
    const hash = generateUniqueHash(favorite);
    // Equal favorites have the same hash, so append the favorite's own id if the hash is already taken.
    newHashes.set(favorite, takenHashes.has(hash) ? `${hash} ${favorite.favItemUuid}` : hash);
    takenHashes.add(hash);
  }
  return favorites.map((item) => ({ ...item, favHashCode: newHashes.get(item) ?? item.favHashCode }));
}

/** Without the favorite's dish, which `lineParser` parses. */
export const favoriteItemParser = recordOf(fieldsOfType(string, 'favItemUuid', 'customerFavLabel'));
const items = listOf(chainParsers(chainParsers(lineParser, favoriteItemParser), recordOf({ favHashCode: string })));

export const favoriteItemsParser: Parser = (value, reportOmitted) => {
  const read = items(value, reportOmitted);
  return Array.isArray(read) ? withHashes(read) : undefined;
};
