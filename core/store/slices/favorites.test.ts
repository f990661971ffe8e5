import { createTestStore } from '../../testing/createTestStore';
import { sandboxPerTest } from '../../testing/sandboxPerTest';

const server = sandboxPerTest();

const route = 'GET /customer/account/preferences/favorite';

test.each([400, 404])('favorites stay if loading them fails with %i', async (status) => {
  const { dispatch, endpoints, getState } = createTestStore();
  const load = () =>
    Promise.all([dispatch(endpoints.getFavoriteLocation.initiate()), dispatch(endpoints.getFavoriteItems.initiate())]);
  server.answer(`${route}/locations`, { locations: [{ id: '12' }] });
  server.answer(`${route}/items`, [{ favItemUuid: 'a' }]);
  await load();

  server.refuse(route, status);
  expect(await load()).toMatchObject([{ error: { status } }, { error: { status } }]);

  expect(getState().favoriteLocations.locations).toEqual([{ id: '12' }]);
  expect(getState().favoriteItems.favoriteItems).toMatchObject([{ favItemUuid: 'a', isFavorite: true }]);
});

test('a 404 means that there is no favorite dish if the last one was unmarked on this phone', async () => {
  const { dispatch, endpoints, getState, slices } = createTestStore();
  const { addFavoriteItem, markItemAsUnfavorite } = slices.favoriteItem.actions;
  dispatch(
    addFavoriteItem({ productId: 'burger', quantity: 1, favHashCode: 'hash', favItemUuid: 'a', isFavorite: true }),
  );
  dispatch(markItemAsUnfavorite('a'));

  server.refuse(route, 404);
  expect((await dispatch(endpoints.getFavoriteItems.initiate())).error).toBeUndefined();
  expect(getState().favoriteItems.favoriteItems).toEqual([]);
});

test('an unmarked item stays in the list, and gets a new id when it is marked again', () => {
  const { dispatch, getState, slices } = createTestStore();
  const { addFavoriteItem, markItemAsFavorite, markItemAsUnfavorite } = slices.favoriteItem.actions;
  dispatch(
    addFavoriteItem({ productId: 'burger', quantity: 1, favHashCode: 'hash', favItemUuid: 'a', isFavorite: true }),
  );

  dispatch(markItemAsUnfavorite('a'));
  expect(getState().favoriteItems.favoriteItems).toMatchObject([{ isFavorite: false }]);

  dispatch(markItemAsFavorite({ favHashCode: 'hash', favItemUuid: 'b' }));
  expect(getState().favoriteItems.favoriteItems).toMatchObject([{ isFavorite: true, favItemUuid: 'b' }]);
});
