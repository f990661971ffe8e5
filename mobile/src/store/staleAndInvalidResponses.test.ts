import { EOrderStatuses } from '@corvane/core';
import { callsTo, phone } from '@corvane/platform/testing';
import { EToastTypes } from '@corvane/ui-kit';
import { BURGER, placeOrder, priceBag, typeGuestDetails } from '../../testing/checkout';
import { holdTimers } from '../../testing/clock';
import { FIRST_ORDER_ID } from '../../testing/orders';
import { eventually } from '../../testing/showApp';
import { type App, relaunch, startApp } from '../../testing/startApp';

const TALLY = 'POST /bag/tally';
const TOKEN = 'POST /oidc/token';
const LATE = '2026-06-10T23:45:00.000Z';
const AFRESH = { forceRefetch: true, subscribe: false };

afterEach(() => jest.restoreAllMocks());

async function loadDiscount({ core, dispatch, settled }: App) {
  dispatch(core.getBagDiscount());
  await settled();
}

test.each(['Mervos', 'Nobix'] as const)(
  '%s: an edit finds its line after a new response about the discount',
  async (brand) => {
    const app = await startApp({ brand, signedIn: true, restaurant: true });
    const lines = () => app.read(app.select.bag.items);
    app.add(BURGER[brand], { quantity: 3 });
    app.redeem('set-price');
    await loadDiscount(app);
    const opened = lines().find(({ quantity }) => quantity === 2);
    if (!opened) throw new Error('The deal has split no line');

    await loadDiscount(app);
    app.dispatch(app.core.modifyBagWithUnavailableItems({ ...opened, quantity: 1 }));
    await app.settled();

    expect(lines().map(({ quantity }) => quantity)).toEqual([1, 1]);
  },
);

test.each([0, 1])(
  'if a burger has been merged with equal ones, units are added to all of them (line %i)',
  async (position) => {
    const app = await startApp({ signedIn: true, restaurant: true });
    app.add('hearth-classic', { quantity: 3 });
    app.redeem('set-price');
    await loadDiscount(app);
    const openedLine = app.read(app.select.bag.items)[position];
    if (!openedLine) throw new Error('The deal has split no line');

    app.dispatch(app.core.clearOffersFromBagAction());
    const edit = { ...openedLine, quantity: openedLine.quantity + 1 };
    app.dispatch(app.core.modifyBagWithUnavailableItems(edit, { openedLine }));
    expect(app.lines()).toEqual(['101: 4 hearth-classic']);
  },
);

test('an edit of a line that no longer exists changes no other line, and shows an error', async () => {
  const app = await startApp({ restaurant: true });
  app.add('hearth-classic');
  const [line] = app.read(app.select.bag.items);
  if (line) app.dispatch(app.core.modifyBagWithUnavailableItems({ ...line, lineItemId: 901 }));

  expect(app.lines()).toEqual(['101: 1 hearth-classic']);
  expect(phone.toasts.at(-1)?.type).toBe(EToastTypes.ERROR);
});

test.each([
  { answer: 'refusal', change: (app: App) => app.sandbox.catalog.setPrice('hearth-classic', 9.99, '1001') },
  { answer: 'price', change: () => {} },
])('a stale $answer from a restaurant that isn’t chosen any more has no effect', async ({ change }) => {
  const app = await startApp({ restaurant: true });
  app.add('hearth-classic');
  const prices = () => app.read(app.select.bag.items).map(({ price }) => price);
  const before = prices();
  change(app);
  app.sandbox.faults.add(TALLY, { isHeld: true });
  const late = app.dispatch(app.endpoints.postTally.initiate({}));
  await eventually(() => expect(app.sandbox.requests(TALLY)).toHaveLength(1));

  await app.dispatch(app.endpoints.getStoreDetailsById.initiate({ locationId: '1002' }, AFRESH));
  app.sandbox.faults.release();
  await late;

  expect(prices()).toEqual(before);
  expect(app.read(app.select.tally.tallyOriginal)).toEqual({});
});

test.each([
  { brand: 'Mervos', route: 'GET /order/PICKUP/timeslots', late: { status: 200, body: { PICKUP: { times: [LATE] } } } },
  { brand: 'Mervos', route: 'GET /order/PICKUP/timeslots', late: { status: 400 } },
  { brand: 'ZAQ', route: 'GET /order/next-available-timeslot', late: { status: 200, body: { time: LATE } } },
] as const)(
  '$brand: a stale $late.status to $route from a restaurant that isn’t chosen any more changes no time',
  async (row) => {
    const app = await startApp({ brand: row.brand });
    const [left, chosen] = row.brand === 'ZAQ' ? ['2002', '2001'] : ['1002', '1001'];
    const pick = (locationId: string) =>
      app.dispatch(app.endpoints.getStoreDetailsById.initiate({ locationId }, AFRESH));
    const times = ({ fulfillmentTime, nextAvailableTimeslot, timeslots } = app.getState().checkout) => ({
      fulfillmentTime,
      nextAvailableTimeslot,
      timeslots,
    });
    app.sandbox.faults.add(row.route, { ...row.late, isHeld: true });
    await pick(left);
    await app.until(() => app.sandbox.faults.heldCount());
    await pick(chosen);
    await app.until(({ checkout }) => checkout.timeslots && checkout.fulfillmentTime && !isResponsePending());
    const before = times();

    app.sandbox.faults.release();
    await app.settled();

    expect(times()).toEqual(before);
  },
);

test('Nobix sends its automatic discounts even if the discount belongs to an older bag', async () => {
  const before = (sandbox: App['sandbox']) => sandbox.flags.setRemoteConfig({ showFutureOrder: true });
  const app = await startApp({ brand: 'Nobix', restaurant: true, before });
  app.add('cheese-dippers');
  app.add('cruiser-burger', { quantity: 2 });
  await loadDiscount(app);
  const burgers = app.read(app.select.bag.items).find(({ quantity }) => quantity === 2);

  app.sandbox.faults.add('POST /guest/discount', { isHeld: true, times: 9 });
  app.dispatch(app.slices.bag.actions.decrementBagItem(burgers?.lineItemId ?? 0));
  const { data } = await app.dispatch(app.endpoints.postTally.initiate({}));
  app.sandbox.faults.release();

  expect(data?.discounts).toMatchObject([{ name: '$1 Off Cheese Dippers', amount: 1 }]);
});

describe('a token that must be renewed', () => {
  async function withOldToken() {
    const app = await startApp({ signedIn: true });
    jest.setSystemTime(Date.now() + 86_400_000);
    const readProfile = () => app.dispatch(app.endpoints.getUserInfo.initiate(undefined, AFRESH));
    return { ...app, readProfile };
  }

  test.each([
    { status: 503, body: { error: 'temporarily_unavailable' } },
    { status: 429, body: { message: 'Slow down' } },
    { breakOff: 'before' } as const,
  ])('keeps the customer signed in during an outage: %j', async (fault) => {
    const { sandbox, readProfile, read, select } = await withOldToken();
    sandbox.faults.add(TOKEN, { ...fault, times: 9 });
    expect((await readProfile()).error).toMatchObject({ status: 'FETCH_ERROR' });
    expect(read(select.user.isLoggedIn)).toBe(true);

    sandbox.faults.clear();
    expect((await readProfile()).error).toBeUndefined();
  });

  test('signs the customer out if the provider rejects it', async () => {
    const { sandbox, readProfile, until, select } = await withOldToken();
    phone.signInForm = undefined;
    sandbox.faults.add(TOKEN, { status: 400, body: { error: 'invalid_grant' }, times: 9 });
    await readProfile();
    await until((state) => !select.user.isLoggedIn(state));
  });

  test('delays waiting requests and the sign-out for one timeout only', async () => {
    const { sandbox, readProfile, dispatch, endpoints, read, select } = await withOldToken();
    const asked = sandbox.requests(TOKEN).length;
    const runOut = holdTimers('Timeout', 10_000);
    sandbox.faults.add(TOKEN, { status: 503, isHeld: true, times: 9 });
    const calls = [readProfile(), dispatch(endpoints.getOrders.initiate())];
    await eventually(() => expect(sandbox.requests(TOKEN)).toHaveLength(asked + 1));
    const signOut = dispatch(endpoints.logout.initiate());

    await runOut();
    await Promise.all([...calls, signOut]);

    expect(read(select.user.isLoggedIn)).toBe(false);
    sandbox.faults.clear();
  });
});

test('a failed discovery is requested again', async () => {
  const app = await startApp({
    before: (sandbox) => sandbox.faults.add('GET /oidc/.well-known', { status: 503, body: {} }),
  });
  await expect(app.signIn()).rejects.toBeDefined();
  await app.signIn();
  expect(app.read(app.select.user.isLoggedIn)).toBe(true);
});

describe("the last customer's data", () => {
  test('is deleted by the sign-out, and the restaurant stays', async () => {
    const app = await startApp({ signedIn: true, restaurant: true });
    app.add('hearth-classic');
    typeGuestDetails(app);
    await priceBag(app);
    app.dispatch(app.slices.payment.actions.updatePaymentDetails({ cardToken: 'card-everyday' }));

    await app.dispatch(app.endpoints.logout.initiate());

    const { api: _, ...sections } = app.getState();
    expect(JSON.stringify(sections)).not.toMatch(/kim@|alex@|card-everyday/);
    expect(app.read(app.select.user.storeId)).toBe('1001');
  });

  test('isn’t restored by a code that is accepted after the sign-out', async () => {
    const app = await startApp({ signedIn: true, restaurant: true });
    const body = { offers: [{ id: 'for-alex', userOfferId: 'for-alex' }] };
    app.sandbox.faults.add('POST /customer/rewards/apply', { status: 200, body, isHeld: true });
    app.dispatch(app.endpoints.applyPromoCode.initiate({ promocode: 'SAVE10' }));
    await app.until(() => app.sandbox.faults.heldCount());

    await app.dispatch(app.endpoints.logout.initiate());
    app.sandbox.faults.release();
    await app.settled();

    expect(JSON.stringify(app.getState().bag)).not.toContain('for-alex');
  });

  test.each<[string, (app: App) => unknown]>([
    [
      'POST /visit/checkin',
      ({ dispatch, endpoints }) =>
        dispatch(endpoints.postOrderCheckIn.initiate({ orderId: FIRST_ORDER_ID, stallNumber: 7, timestamp: LATE })),
    ],
    [
      'POST /order/cancel',
      ({ dispatch, endpoints }) => dispatch(endpoints.cancelOrder.initiate({ orderId: FIRST_ORDER_ID })),
    ],
    ['POST /wallet/cards', ({ dispatch, endpoints }) => dispatch(endpoints.addCard.initiate({ payload: {} }))],
  ])('isn’t mentioned if the response to %s arrives after the sign-out', async (route, send) => {
    const app = await startApp({
      brand: 'Nobix',
      signedIn: true,
      restaurant: true,
      before: ({ orders }) => orders.give('NOBIX', 'alex@example.com', { orderStatus: EOrderStatuses.PREPARING_FOOD }),
    });
    await app.dispatch(app.endpoints.getOrders.initiate());
    app.sandbox.faults.add(route, { isHeld: true });
    send(app);
    await app.until(() => app.sandbox.faults.heldCount());
    phone.toasts = [];

    await app.dispatch(app.endpoints.logout.initiate());
    app.sandbox.faults.release();
    await app.settled();

    expect(phone.toasts).toEqual([]);
  });

  test('isn’t restored with a choice of teams that couldn’t be saved', async () => {
    const app = await startApp({ brand: 'ZAQ', signedIn: true });
    await app.dispatch(app.endpoints.getMyTeamsSurvey.initiate());
    const replies = () => app.getState().userData.myTeams.replies;
    expect(replies()).not.toEqual([]);
    app.sandbox.faults.add('PUT /customer/account/survey', { status: 400, isHeld: true });
    app.dispatch(app.endpoints.putMyTeamsSurvey.initiate({ added: [], removed: replies() }));
    await app.until(() => app.sandbox.faults.heldCount());
    phone.toasts = [];

    await app.dispatch(app.endpoints.logout.initiate());
    app.sandbox.faults.release();
    await app.settled();

    expect([replies(), phone.toasts]).toEqual([[], []]);
  });

  test('is deleted by a start that finds no credentials', async () => {
    const app = await startApp({ signedIn: true, restaurant: true });
    app.add('hearth-classic');
    await placeOrder(app);
    phone.secrets.clear();

    const { dispatch, endpoints, read, select } = await app.restart();
    await dispatch(endpoints.checkAuth.initiate());

    expect(read(select.user.customerId)).toBeFalsy();
    expect(read(select.order.list)).toEqual([]);
  });

  test('is kept by a start that an iPhone makes before its keychain is open', async () => {
    const keys = { PLATFORM_OS: 'ios' };
    const app = await startApp({ keys, signedIn: true, restaurant: true });
    app.add('hearth-classic');
    await placeOrder(app);
    const orders = app.read(app.select.order.list).length;
    // The phone hasn't been unlocked since it was switched on, so the keychain is closed.
    phone.openSecrets.clear();
    Object.assign(phone, { appState: 'background', isLocked: true });

    const { dispatch, endpoints, read, select, settled } = await relaunch('Mervos', keys);
    await dispatch(endpoints.checkAuth.initiate());
    await settled();
    expect([read(select.user.name), read(select.order.list).length]).toEqual(['Alex', orders]);
  });
});

type Ask = (app: App) => Promise<{ error?: unknown }>;
const search: Ask = (app) => app.dispatch(app.endpoints.getStoreList.initiate({ lat: 41.9, long: -87.6 }, AFRESH));
const menu: Ask = (app) => app.dispatch(app.endpoints.getMenuData.initiate({ locationId: '3002' }, AFRESH));
const favorites: Ask = (app) => app.dispatch(app.endpoints.getFavoriteItems.initiate());
const profile: Ask = (app) => app.dispatch(app.endpoints.getUserInfo.initiate(undefined, AFRESH));
const details: Ask = (app) => app.dispatch(app.endpoints.getStoreDetailsById.initiate({ locationId: '3002' }, AFRESH));

test('a response with a wrong format is a failed call, and the good data stays', async () => {
  const app = await startApp({ brand: 'Nobix', signedIn: true, restaurant: true });
  const stored = ({ menu, storeData, favoriteItems, userData } = app.getState()) => [
    [menu.products, storeData.storeList, favoriteItems],
    [userData.store, userData.userDetails],
  ];
  const before = stored();

  for (const [route, body, ask] of [
    ['GET /stores', {}, search],
    ['GET /menu/products', {}, menu],
    ['GET /customer/account/preferences/favorite/items', {}, favorites],
    ['GET /retrieveCustomerinfo', { customerId: 'a', phones: 'none' }, profile],
    ['GET /stores/', { displayName: 'No id' }, details],
  ] as const) {
    app.sandbox.faults.add(route, { status: 200, body, times: 9 });
    expect([route, (await ask(app)).error]).toMatchObject([route, { status: 'PARSING_ERROR' }]);
    await ask(app);
    app.sandbox.faults.clear();
  }
  expect(callsTo('monitoring').filter(([name]) => name === 'unreadable_answer')).toHaveLength(5);
  expect(stored()).toEqual(before);
});

test('an invalid record doesn’t affect the others, and a combo without one of its parts isn’t a combo', async () => {
  const app = await startApp({ brand: 'Nobix', restaurant: true });
  const products = {
    burger: { id: 'burger' },
    nameless: { id: [] },
    meal: { id: 'meal', childProducts: [null] },
    none: null,
  };
  app.sandbox.faults.add('GET /menu/products', { status: 200, body: { products } });

  expect((await menu(app)).error).toBeUndefined();

  expect(Object.keys(app.getState().menu.products)).toEqual(['burger']);
  expect(JSON.stringify(callsTo('monitoring'))).toContain('nameless,childProducts,meal');
});
