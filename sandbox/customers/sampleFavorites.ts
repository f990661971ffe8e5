/*
 * Makes the favorites that the sample customer starts with. Each product row is turned into the
 * brand's standard order line, reduced to the customer's choices and given the hash by which the
 * app recognizes it. Stores are picked by their position in the catalog. The dates count back from
 * the given time, one day for each entry, so both lists run from newest to oldest.
 */
import { createHash } from 'node:crypto';
import type { FavoriteChildItem, FavoriteItem, FavoriteLocation, MenuProducts } from '@corvane/core/domain';
import type { Brand } from '../brand';
import type { Catalog } from '../catalog/catalog';
import { DAY, isoOf } from '../durations';
import { standardLine } from '../pricing/standardLine';

/**
 * A plain string is a product as it is normally served. The longer form adds one modifier to one
 * of its groups.
 */
type Row = string | [productId: string, groupId: string, addedModifierId: string];

// biome-ignore format: one brand a paragraph
/** Each list covers special cases, such as a combo and a product that one restaurant has sold out. */
const ITEMS: Record<Brand, Row[]> = {
  MERVOS: [
    ['cheddar-hearth', 'add-toppings', 'with-bacon'], 'turkey-trail-club-meal-large', 'pitmaster-brisket', 'early-bird-croissant', 'onion-hoops-large',
    'salted-caramel-shake-medium', 'woodland-melt', 'mini-chicken', 'peach-iced-tea-large', 'cherry-hand-pie', 'brisket-mac',
  ],
  ZAQ: [
    ['red-card-burger', 'add-toppings', 'with-bacon'], 'fast-break-bundle', 'title-game-burger', 'midnight-minis', 'smoked-wings-10',
    'pickle-chips', 'skillet-mac-large', 'hat-trick-tacos', 'mango-cooler-regular', 'skillet-cookie', 'chicken-salad-crispy',
  ],
  NOBIX: [
    ['coastal-burger', 'make-it-yours', 'add-bacon'], 'back-seat-wrap', 'luau-burger', 'sunrise-burrito', 'onion-hoops-large',
    'mango-mirage-slush-large', 'lakefront-dog', 'club-convertible', 'banana-shake-medium', 'cookie-pileup', 'soft-pretzel',
  ],
};

/**
 * Positions that count from 1, not store ids. A brand with fewer stores simply gets fewer
 * favorites.
 */
const STORE_NUMBERS = [2, 5, 9, 12, 15];

/**
 * Copies only the product, its quantity and its modifiers, at every depth, and leaves out whatever
 * else the order line holds.
 */
const choiceOf = ({ productId, quantity, modifierGroups = [] }: FavoriteChildItem): FavoriteChildItem => ({
  productId,
  quantity,
  modifierGroups: modifierGroups.map((group) => ({
    productId: group.productId,
    modifiers: group.modifiers?.map(choiceOf),
  })),
});

/**
 * Lists modifiers and child items as 'with-bacon:1', including those nested deeper. Group ids are
 * not part of the result.
 */
const tokensIn = ({ modifierGroups = [] }: FavoriteChildItem, children: FavoriteChildItem[] = []): string[] =>
  [...modifierGroups.flatMap(({ modifiers = [] }) => modifiers), ...children].flatMap((part) => [
    `${part.productId}:${part.quantity}`,
    ...tokensIn(part),
  ]);

function favoriteOf(menu: MenuProducts, row: Row): FavoriteItem {
  const [productId, groupId, modifierId] = typeof row === 'string' ? [row] : row;
  const line = standardLine(menu, productId);
  // The modifier must be added before the choices are copied below, or both the favorite and its
  // hash would lack it.
  if (groupId && modifierId)
    line.modifierGroups?.push({ productId: groupId, modifiers: [{ productId: modifierId, quantity: 1 }] });
  // The hash covers the product id without a quantity, plus the tokens of all parts, such as
  // 'red-card-burger' and 'with-bacon:1'. They are sorted first, so the order of the parts doesn't
  // change it.
  const choice = choiceOf(line);
  const childItems = line.childItems?.map(choiceOf);
  // Must equal the app's own hash, by which the app recognizes favorites.
  const favHashCode = createHash('sha256')
    .update([productId, ...tokensIn(choice, childItems)].sort().join('_'))
    .digest('hex');
  return {
    ...choice,
    childItems,
    favHashCode,
    favItemUuid: `favorite-${productId}`,
    customerFavLabel: menu[productId]?.displayName,
  };
}

/**
 * Index 0 is one day ago and index 1 two days ago.
 */
const daysBefore = (now: number, index: number) => isoOf(now - (index + 1) * DAY);

export function sampleFavoriteItems(brand: Brand, catalog: Catalog, now: number): FavoriteItem[] {
  const { products } = catalog.menuOf(brand);
  return ITEMS[brand].map((row, index) => ({
    ...favoriteOf(products, row),
    createdDate: daysBefore(now, index),
    lastModifiedDate: daysBefore(now, index),
  }));
}

/**
 * The second index counts only the stores that were kept: the store at position 2 was added one
 * day ago, the one at position 5 two days ago.
 */
export const sampleFavoriteStores = (brand: Brand, catalog: Catalog, now: number): FavoriteLocation[] =>
  catalog
    .storesOf(brand)
    .filter((_, index) => STORE_NUMBERS.includes(index + 1))
    .map(({ storeId }, index) => ({ id: storeId, createdDate: daysBefore(now, index) }));
