import type { FavoriteItem } from '../../domain/records/favorites';
import { generateUniqueHash } from '../../rules/favorites/favoriteHash';
import { lineParser } from './orderParsers';
import { allOf, fieldsOfType, listOf, type Parser, recordOf, string } from './parsers';

const createdAt = ({ createdDate }: FavoriteItem) => Date.parse(createdDate ?? '') || 0;
const oldestFirst = (a: FavoriteItem, b: FavoriteItem) => createdAt(a) - createdAt(b);

/**
 * Tiles, pages and hearts find a favourite by its hash. One without a hash of its own gets that of its choices, by which the
 * dish's heart looks for it. Where several have equal choices, the oldest gets it, so that no later one ever takes it away.
 */
function withHashes(favorites: FavoriteItem[]): FavoriteItem[] {
  const sent = favorites.map(({ favHashCode }) => favHashCode);
  const hasOwn = ({ favHashCode: hash }: FavoriteItem) =>
    !!hash && hash !== '0' && sent.indexOf(hash) === sent.lastIndexOf(hash);

  const taken = new Set(favorites.filter(hasOwn).map(({ favHashCode }) => favHashCode));
  const made = new Map<FavoriteItem, string>();
  for (const favorite of favorites.filter((item) => !hasOwn(item)).sort(oldestFirst)) {
    const hash = generateUniqueHash(favorite);
    made.set(favorite, taken.has(hash) ? `${hash} ${favorite.favItemUuid}` : hash);
    taken.add(hash);
  }
  return favorites.map((item) => ({ ...item, favHashCode: made.get(item) ?? item.favHashCode }));
}

export const favoriteItemParser = recordOf(fieldsOfType(string, 'favItemUuid', 'customerFavLabel'));
const items = listOf(allOf(allOf(lineParser, favoriteItemParser), recordOf({ favHashCode: string })));

export const favoriteItemsParser: Parser = (value, reportLeftOut) => {
  const read = items(value, reportLeftOut);
  return Array.isArray(read) ? withHashes(read) : undefined;
};
