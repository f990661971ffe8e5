import { startApp } from '../../../testing/startApp';
import { generateUniqueHash } from './favoriteHash';

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  'the sample favourites of %s carry the hashes that the app works out',
  async (brand) => {
    const { dispatch, endpoints, read, select } = await startApp({ brand, signedIn: true });
    await dispatch(endpoints.getFavoriteItems.initiate(undefined));

    const favorites = read(select.favoriteItems.list) ?? [];
    expect(favorites.length).toBeGreaterThan(10);
    expect(favorites.map(({ favHashCode }) => favHashCode)).toEqual(favorites.map(generateUniqueHash));
  },
);
