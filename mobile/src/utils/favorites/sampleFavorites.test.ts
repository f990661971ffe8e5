import { generateUniqueHash } from '@corvane/core';
import { sellOut } from '../../../testing/checkout';
import { startApp } from '../../../testing/startApp';
import { transformFavoriteItemToBagItemPayload } from './favoriteToBag';
import { fitToMenu } from './fitToMenu';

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
      return !fitToMenu(saved, products, slots).isAsSaved;
    });
    expect(changed).toEqual([]);
  },
);

test('a favourite Nobix combo is available as long as its own hot dog is, even if the default hot dog is sold out', async () => {
  const app = await startApp({ brand: 'Nobix', signedIn: true, restaurant: true });
  const { dispatch, endpoints, read, select } = app;
  const childIds = ['desert-dog', 'drive-in-cola-small', 'soft-serve-cone'];
  const childItems = childIds.map((productId) => ({ productId, quantity: 1 }));
  const favorite = { productId: 'pick-a-dog-combo', quantity: 1, childItems };
  await dispatch(endpoints.saveFavoriteItem.initiate({ ...favorite, favHashCode: generateUniqueHash(favorite) }));
  await dispatch(endpoints.getFavoriteItems.initiate(undefined));
  const isOffered = () =>
    read(select.favoriteItems.availableFavorites).some(({ productId }) => productId === 'pick-a-dog-combo');

  await sellOut(app, 'main-street-dog');
  expect(isOffered()).toBe(true);
  await sellOut(app, 'desert-dog');
  expect(isOffered()).toBe(false);
});
