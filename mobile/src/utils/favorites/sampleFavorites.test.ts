import { startApp } from '../../../testing/startApp';
import { generateUniqueHash } from './favoriteHash';
import { transformFavoriteItemToBagItemPayload } from './favoriteToBag';
import { fitToDish } from './fitToDish';

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  'the sample favourites of %s carry the hashes that the app works out, and their dishes still offer all of them',
  async (brand) => {
    const { dispatch, endpoints, read, select } = await startApp({ brand, signedIn: true, restaurant: true });
    await dispatch(endpoints.getFavoriteItems.initiate(undefined));

    const favorites = read(select.favoriteItems.list) ?? [];
    expect(favorites.length).toBeGreaterThan(10);
    expect(favorites.map(({ favHashCode }) => favHashCode)).toEqual(favorites.map(generateUniqueHash));

    const products = read(select.menu.products);
    const changed = favorites.filter((favorite) => {
      const slots = read(select.product.filledChildProductsWithGroups(favorite.productId));
      const saved = transformFavoriteItemToBagItemPayload(favorite, products, slots);
      return !fitToDish(saved, products, slots).isAsSaved;
    });
    expect(changed).toEqual([]);
  },
);
