import { phone } from '@corvane/platform/testing';
import {
  ORDER_SUBMIT_ROUTE,
  orderOutcome,
  placeOrder,
  pressPayByCard,
  pressPayInStore,
  priceBag,
  typeGuestDetails,
} from '../../../testing/checkout';
import { type App, startApp } from '../../../testing/startApp';

jest.mock('./stateStorage', () => jest.requireActual('./stateStorage.web'));

afterEach(() => jest.restoreAllMocks());

/** Restarts the app as in a new tab. The test's fake keychain stands for the tab's storage. */
async function reopenInNewTab(app: App) {
  await app.quit();
  phone.secrets.clear();
  const next = await app.restart();
  await next.dispatch(next.endpoints.checkAuth.initiate());
  await next.settled();
  return next;
}

test('a reload keeps a member signed in; after the tab is closed, only their restaurant and dishes remain', async () => {
  const first = await startApp({ signedIn: true, restaurant: true });
  first.add('hearth-classic');
  const { orderId } = await placeOrder(first);
  first.add('garden-turkey');
  first.add('hearth-classic');
  const app = await first.restart();
  expect([app.read(app.select.user.name), app.getState().order.orders[0]?.orderId]).toEqual(['Alex', orderId]);

  const left = [...phone.files.values()].join();
  for (const text of ['Alex', 'alex@example.com', app.read(app.select.user.activePhone), orderId])
    expect(left).not.toContain(text);

  // Remove a line just before the tab is closed. The new tab can't undo this, so the line must be gone.
  app.dispatch(app.slices.bag.actions.markItemsToRemove([201]));
  const next = await reopenInNewTab(app);
  expect([next.read(next.select.user.storeId), next.lines()]).toEqual(['1001', ['101: 1 garden-turkey']]);
  expect(next.getState().userData).toMatchObject({ userDetails: {}, authorizedUsers: [expect.any(String)] });
});

test('a member who returns to a tab does not get the menu of the restaurant that they have chosen in another tab', async () => {
  const app = await startApp({ signedIn: true, restaurant: true });
  await app.save();
  const tabData = [...phone.secrets];
  const other = await reopenInNewTab(app);
  await other.pickRestaurant('1003');
  await other.quit();
  for (const [name, text] of tabData) phone.secrets.set(name, text);

  const { read, select } = await app.restart();
  expect([read(select.user.name), read(select.user.storeId)]).toEqual(['Alex', '1001']);
  expect(read(select.menu.hasProducts)).toBe(false);
});

test('a sign-out immediately removes the customer from the stored state', async () => {
  const app = await startApp({ signedIn: true, restaurant: true });
  await app.save();
  const stored = () => [...phone.files.values(), ...phone.secrets.values()].join();
  expect(stored()).toContain('alex@example.com');

  await app.dispatch(app.endpoints.logout.initiate());
  expect(stored()).not.toContain('alex@example.com');
});

test("a guest's orders, bag and details remain after the tab is closed", async () => {
  const app = await startApp({ restaurant: true });
  app.sandbox.catalog.changeStore('1001', { payInStore: true });
  app.add('hearth-classic');
  typeGuestDetails(app);
  await priceBag(app);
  pressPayInStore(app);
  const orderId = (await orderOutcome(app)).data?.orderId ?? '';
  app.add('garden-turkey');
  typeGuestDetails(app);

  const next = await reopenInNewTab(app);
  expect([next.lines(), next.getState().bag.checkout.firstName]).toEqual([['101: 1 garden-turkey'], 'Kim']);
  expect(next.getState().order.orders.map((order) => order.orderId)).toEqual([orderId]);
});

test('the dishes of a pending order aren’t in the bag of a new tab', async () => {
  const app = await startApp({ signedIn: true, restaurant: true });
  app.add('hearth-classic');
  await priceBag(app);
  app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { isHeld: true });
  pressPayByCard(app);
  await app.until(({ order }) => order.pending);

  expect((await reopenInNewTab(app)).lines()).toEqual([]);
});

test('if the storage is full, the bag replaces the menu, and the menu isn’t written again with each dish', async () => {
  const app = await (await startApp({ restaurant: true })).restart();
  app.add('hearth-classic');
  await app.save();

  const set = phone.files.set.bind(phone.files);
  const write = jest.spyOn(phone.files, 'set').mockImplementation((name, text) => {
    const others = [...phone.files.keys()].filter((held) => held !== name);
    if ([name, ...others].some((held) => held.includes('.menu'))) throw new Error('No room');
    return set(name, text);
  });
  app.add('garden-turkey');
  await app.save();
  write.mockClear();
  app.add('garden-turkey');
  await app.save();
  expect(write.mock.calls.map(([name]) => name).filter((name) => name.includes('.menu'))).toEqual([]);
  write.mockRestore();

  const next = await app.restart();
  expect(next.lines()).toEqual(['101: 1 hearth-classic', '201: 2 garden-turkey']);
  expect(next.read(next.select.menu.products)).toEqual({});
});
