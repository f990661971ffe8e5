/*
 * Checks that a list requested before a save, but delivered after it, still includes the saved
 * dish. Holding back the list request forces this order, so `loadItems` has to ask again.
 */
import { visitSandbox } from '../../testing/visitSandbox';

test('a late list of favorites contains a dish that was saved in the meantime', async () => {
  const { sandbox, endpoints, run, signIn, until } = await visitSandbox();
  await signIn();
  sandbox.faults.add('GET /customer/account/preferences/favorite/items', { isHeld: true });
  const list = run(endpoints.getFavoriteItems.initiate());
  await until(() => sandbox.faults.heldCount());
  const dish = { productId: 'hearth-classic', quantity: 1, favHashCode: 'new' };
  await run(endpoints.saveFavoriteItem.initiate(dish));
  sandbox.faults.release();

  expect(await list).toContainEqual(expect.objectContaining(dish));
});
