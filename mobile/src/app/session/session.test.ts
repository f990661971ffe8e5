/*
 * Runs the app against a simulated phone and sandbox back end, and checks what an absence does to
 * the store, the bag, the open pages and the stored session. Most tests start with `shop`, fill
 * the bag and then move the clock between a departure and a return. Others put a session into
 * storage or restart the app, so that the check on mount decides instead. The interval is 14400
 * seconds, so three hours keep everything, while four or more end the session.
 */
import { EPickUpOptions } from '@corvane/core';
import { callsTo, phone } from '@corvane/platform/testing';
import { act, screen, userEvent } from '@testing-library/react-native';
import { applyPromoCode, BURGER, priceBag } from '../../../testing/checkout';
import { killApp } from '../../../testing/killApp';
import { eventually, showApp } from '../../../testing/showApp';
import { type App, NOON, startApp } from '../../../testing/startApp';
import { hasSessionExpired, isNumberOfSeconds } from './sessionRules';

const { DRIVE_THROUGH, PICKUP } = EPickUpOptions;
const HOUR = 3_600_000;
/**
 * This is what stays in storage after an expiry: no start time, but still the interval, so that a
 * later save can reuse it before the flags have loaded.
 */
const ENDED = { sessionStartTime: null, isSessionValid: false, interval: '14400' };
const LEFT_AT_NOON = JSON.stringify({ sessionStartTime: new Date(NOON), isSessionValid: true, interval: '14400' });

const CLEARING = 'enable_clear_location_data';

/**
 * A missing entry becomes null, which lets a test tell a deleted session from one that was saved.
 */
const storedSession = () => JSON.parse(phone.keyValues.get('session') ?? 'null');

/** Starts the app with a chosen restaurant. In the sandbox, a session expires after four hours. */
async function shop(visit: Parameters<typeof startApp>[0] = {}) {
  return open(await startApp({ restaurant: true, ...visit }));
}

async function open(run: App) {
  // When this flag is in the Redux store, the experiments have arrived.
  run.sandbox.flags.setExperiments({
    enable_delivery_flag: { enabled: true, variables: { enable_delivery_variable: true } },
  });
  const app = await showApp(run);
  await app.started();
  await eventually(() => expect(app.getState().checkout.deliveryEnabled).toBe(true));
  await app.idle();

  // The order matters: the departure stores the current time, and only then does the clock move.
  // With the clock moved first, the absence would count as zero hours.
  async function comeBackAfter(hours: number) {
    await act(async () => phone.setAppState('background'));
    app.setNow(Date.now() + hours * HOUR);
    await act(async () => phone.setAppState('active'));
    await app.idle();
  }
  return { ...app, comeBackAfter, storeId: () => app.read(app.select.user.storeId) };
}

test('an interval must be a number, and the session expires exactly at its end', () => {
  // `'0'` is a valid interval, with which a session expires at once. The blank strings are refused
  // although `Number` turns them into 0, and `'abc'` is refused because it gives NaN.
  expect(['14400', '0', '', ' ', 'abc'].filter(isNumberOfSeconds)).toEqual(['14400', '0']);
  // 59,999 ms are 59.999 seconds, just below 60, and 60,000 ms are exactly 60, which already
  // counts as expired.
  expect([59_999, 60_000].map((now) => hasSessionExpired(new Date(0).toISOString(), '60', now))).toEqual([false, true]);
});

test('a return in time restarts the interval, and a later one deletes store and bag, closes the modal and tells the customer', async () => {
  const app = await shop();
  await act(async () => app.add('hearth-classic'));
  await app.comeBackAfter(3);
  // Six hours have passed in total, but each absence lasts only 10,800 of the 14,400 seconds,
  // because the first return stored a new time.
  await app.comeBackAfter(3);
  expect([app.storeId(), app.lines()]).toEqual(['1001', ['101: 1 hearth-classic']]);

  await app.navigate('BAG_STACK');
  await app.navigate('REMOVE_UNAVAILABLE_ITEMS');
  // Four hours are exactly 14,400 seconds, so this is the earliest return that ends the session.
  await app.comeBackAfter(4);
  expect([app.storeId(), app.lines(), storedSession()]).toEqual(['', [], ENDED]);
  expect(app.rootRoutes()).toEqual(['APP_TABS', 'SESSION_END_MODAL']);
  // The menu is fetched again after the expiry, now without the deleted restaurant.
  expect(app.sandbox.requests('GET /menu/products').at(-1)?.url).not.toContain('1001');

  // Choosing a restaurant again must start a new valid session, which the next departure then
  // stores.
  await act(() => app.pickRestaurant());
  await app.comeBackAfter(1);
  expect([app.storeId(), storedSession().isSessionValid]).toEqual(['1001', true]);
});

test('the time and the pickup option of an expired session aren’t used for the next order', async () => {
  const app = await shop();
  const tomorrowEvening = '2026-06-11T19:00:00-05:00';
  await act(async () => app.dispatch(app.core.setFulfillmentTimeAction(tomorrowEvening)));
  await act(async () => app.dispatch(app.slices.checkout.actions.setOptionForPickUp(DRIVE_THROUGH)));
  // The first return proves that both choices were really set and survive a short absence, so the
  // reset below can only come from the expiry.
  await app.comeBackAfter(3);
  expect(app.read(app.select.checkout.orderTime)).toMatchObject({ time: tomorrowEvening, status: 'scheduled' });
  expect(app.read(app.select.checkout.selectedOptionForPickUp)).toBe(DRIVE_THROUGH);

  await app.comeBackAfter(5);
  await act(() => app.pickRestaurant());
  expect(app.read(app.select.checkout.orderTime).status).toBe('asap');
  expect(app.read(app.select.checkout.selectedOptionForPickUp)).toBe(PICKUP);
});

test.each(['ZAQ', 'Nobix'] as const)(
  '%s: a typed promo code is kept when the session expires, as the back end keeps it',
  async (brand) => {
    const app = await shop({ brand });
    await act(async () => app.add(BURGER[brand]));
    await act(() => applyPromoCode(app, 'SAVE10'));
    await app.comeBackAfter(5);
    expect(app.lines()).toEqual([]);

    // The code isn't entered a second time, so a discount on the new bag shows that the first
    // entry still applies.
    await act(() => app.pickRestaurant());
    await act(async () => app.add(BURGER[brand]));
    const { data } = await act(() => priceBag(app));
    expect(data?.discounts).toMatchObject([{ promocode: 'SAVE10', applied: { success: true } }]);
  },
);

// Three hours keep the deferred code and five cancel it, with or without a restaurant. The rows
// without one matter because their stored session isn't valid, and the code must be cancelled all
// the same. `hasEnded` selects whether the check runs on the mount of a restarted app or on the
// return to a running one.
test.each([
  { brand: 'Mervos', restaurant: true, hours: 3, hasEnded: true, code: 'MEMBERS' },
  { brand: 'ZAQ', restaurant: false, hours: 3, hasEnded: true, code: 'MEMBERS' },
  { brand: 'Nobix', restaurant: true, hours: 3, hasEnded: true, code: 'MEMBERS' },
  { brand: 'Mervos', restaurant: false, hours: 5, hasEnded: true, code: undefined },
  { brand: 'ZAQ', restaurant: true, hours: 5, hasEnded: false, code: undefined },
  { brand: 'Nobix', restaurant: false, hours: 5, hasEnded: false, code: undefined },
] as const)(
  '$brand, restaurant $restaurant, app killed $hasEnded: after $hours hours the deferred promo code is $code',
  async ({ brand, restaurant, hours, hasEnded, code }) => {
    const app = await shop({ brand, restaurant });
    await act(async () => phone.openLink('app://open/promo-code?code=MEMBERS'));
    await eventually(() => expect(app.currentRoute()?.name).toBe('AUTH_MODAL'));
    await act(async () => phone.setAppState('background'));
    // The departure must be in storage before the app is killed, because the restarted app can
    // learn the length of the absence only from there.
    await app.idle();
    app.setNow(Date.now() + hours * HOUR);
    if (hasEnded) await killApp(app);
    const next = hasEnded ? await open(await app.restart()) : app;
    await act(async () => phone.setAppState('active'));
    await next.idle();
    // This modal promises that the code is applied after the sign-in.
    if (!code) expect(next.rootRoutes()).not.toContain('AUTH_MODAL');

    await act(() => next.signIn());
    await next.idle();
    // The code is applied only after the sign-in, so a code that wrongly survived would show up
    // here.
    expect(next.read(next.select.bag.appliedPromoCode)?.promoCode).toBe(code);
  },
);

// No restaurant is chosen, so the stored session isn't valid and the waiting reorder alone causes
// the end of the session. It also counts as a filled bag, which is why the customer gets the
// message although the bag is empty.
test.each([
  { hours: 3, lines: ['101: 1 hearth-classic'] },
  { hours: 4, lines: [] },
])('a reorder that waits for its restaurant adds $lines after $hours hours', async (row) => {
  phone.permissions.location = 'granted';
  const app = await shop({ restaurant: false });
  const reorderData = { addToBagItems: [{ productId: 'hearth-classic', price: 5, quantity: 1 }] };
  const params = { screen: 'LOCATIONS', params: { isReordering: true, reorderData } };
  await app.navigate('LOCATIONS_STACK', params);
  await app.comeBackAfter(row.hours);
  const isTold = app.rootRoutes()?.includes('SESSION_END_MODAL');
  // The list of restaurants is one of the pages that stay, so it is still there under the message
  // once that is closed.
  if (isTold) await act(async () => app.navigationRef.current?.goBack());
  await app.idle();
  await userEvent.press(await screen.findByTestId('Pickup - 1001'));
  await app.idle();
  expect([app.storeId(), app.lines(), isTold]).toEqual(['1001', row.lines, row.lines.length === 0]);
});

test('the time in which the app is open doesn’t count', async () => {
  const app = await shop();
  await act(async () => app.add('hearth-classic'));
  // The clock moves while the app is active. The departure that follows stores the later time, so
  // the absence is 0 seconds and not 18,000.
  app.setNow(Date.now() + 5 * HOUR);
  await app.comeBackAfter(0);
  expect([app.storeId(), app.lines()]).toEqual(['1001', ['101: 1 hearth-classic']]);
});

test('a store link that opens the app after the session has expired picks its restaurant', async () => {
  const app = await shop();
  await act(async () => phone.setAppState('background'));
  app.setNow(Date.now() + 5 * HOUR);
  // The held response separates two steps that would otherwise merge: first the expiry deletes
  // store 1001, then the link picks 1002. In the reverse order, the expiry would delete the store
  // that the link has just picked.
  app.sandbox.faults.add('GET /stores/1002/details', { isHeld: true });
  await act(() => phone.openLink('app://open?$locationId=1002'));
  await act(async () => phone.setAppState('active'));
  await eventually(() => expect(app.storeId()).toBe(''));

  app.sandbox.faults.release();
  await app.idle();
  expect(app.storeId()).toBe('1002');
});

// The first link names the same restaurant that the expiry deletes, so it must be picked anew. The
// link to the account picks none, so the store stays empty.
test.each([
  ['?$locationId=1001', '1001', 'MENU'],
  ['?$locationId=1002', '1002', 'MENU'],
  ['account', '', 'APP_MENU_SCREEN'],
])(
  'the page and the restaurant of the link %s stay if the last session expires at the start',
  async (link, storeId, page) => {
    const run = await startApp({ restaurant: true });
    phone.keyValues.set('session', LEFT_AT_NOON);
    // Five hours are 18,000 seconds, so the check on mount finds an expired session before the
    // link may open its page.
    run.setNow(Date.parse(NOON) + 5 * HOUR);
    const app = await showApp(await run.restart());
    await act(() => phone.openLink(`app://open/${link}`));
    await app.started();
    expect([app.read(app.select.user.storeId), app.currentRoute()?.name]).toEqual([storeId, page]);
  },
);

// With the flag on, the departure stores the interval, and the next start can empty the bag before
// any flag arrives. With the flag off, the departure deletes the session, so even a week later
// there is nothing that could expire.
test.each([
  ['back after a day', { hours: 24, wasOn: true }],
  ['back after a week without the flag', { hours: 7 * 24, wasOn: false }],
])('flags that arrive while the customer is ordering don’t empty the bag: %s', async (_, { hours, wasOn }) => {
  const clearing = (enabled: boolean) => ({ [CLEARING]: { enabled, variables: { [`${CLEARING}_variable`]: true } } });
  phone.keyValues.set('session', LEFT_AT_NOON);
  const app = await shop({ before: ({ flags }) => flags.setExperiments(clearing(wasOn)) });
  await act(async () => app.add('hearth-classic'));
  await act(async () => phone.setAppState('background'));
  app.setNow(Date.now() + hours * HOUR);
  const restarted = await app.restart();
  app.sandbox.flags.setExperiments(clearing(true));
  app.sandbox.faults.add('GET /experiments', { isHeld: true });
  const next = await showApp(restarted);
  await next.started();
  // A bag that is too old is emptied before the customer can change it.
  expect(next.lines()).toEqual(wasOn ? [] : ['101: 1 hearth-classic']);

  if (wasOn) await act(() => next.pickRestaurant());
  await act(async () => next.add('garden-turkey'));
  const filled = next.lines();
  // The flags arrive only now, with clearing turned on in both rows. Their arrival must not start
  // a check, so the bag filled in the meantime has to stay as it is.
  next.sandbox.faults.release();
  await eventually(() => expect(next.getState().checkout.deliveryEnabled).toBe(true));
  await next.idle();
  expect([next.lines(), next.read(next.select.user.storeId)]).toEqual([filled, '1001']);
});

// In each row the app is left again while it can't know whether clearing is on, so the departure
// must keep the interval from the earlier visit. In the row with five hours, the first start
// already ends the session, and the interval has to survive that as well.
test.each([
  ['the flags', { hours: 0, route: 'GET /experiments', fault: { isHeld: true } }],
  ['the flags of a new session', { hours: 5, route: 'GET /experiments', fault: { isHeld: true } }],
  ['the settings that turn them on', { hours: 3, route: 'GET /remote-config', fault: { status: 500, times: 99 } }],
])('after a short visit that ended before %s had arrived, an old bag still expires', async (_, late) => {
  const app = await shop();
  await act(async () => app.add('hearth-classic'));
  await act(async () => phone.setAppState('background'));
  app.setNow(Date.now() + late.hours * HOUR);
  app.sandbox.faults.add(late.route, late.fault);
  const next = await showApp(await app.restart());
  await next.started();
  if (late.hours > 4) await act(() => next.pickRestaurant());
  if (late.hours > 4) await act(async () => next.add('hearth-classic'));
  expect(next.lines()).toEqual(['101: 1 hearth-classic']);
  await act(async () => phone.setAppState('background'));
  await next.idle();

  next.setNow(Date.now() + 24 * HOUR);
  await act(async () => phone.setAppState('active'));
  // The fault is still active here, so the interval that empties the bag can only come from
  // storage.
  await eventually(() => expect(next.lines()).toEqual([]));
  next.sandbox.faults.release();
  await next.idle();
});

test('an order that is being paid keeps its bag', async () => {
  const app = await shop();
  await act(async () => app.add('hearth-classic'));
  // The check returns before it even reads the stored session while a payment is running, so five
  // hours have no effect.
  await act(async () => app.dispatch(app.slices.payment.actions.setStage('paying')));
  await app.comeBackAfter(5);
  expect([app.storeId(), app.lines()]).toEqual(['1001', ['101: 1 hearth-classic']]);
});

// None of these pages is on the list of those that stay, so all pages over the tabs close before
// the message opens.
test.each([
  ['checkout', ['CHECKOUT_STACK', 'EDIT_CREDIT_CARD']],
  ['the edit of a line', ['PRODUCT_SINGLE_MODIFY', 'PRODUCT_MODIFY']],
])('%s closes when the bag has expired', async (_, opened) => {
  const app = await shop();
  await act(async () => app.add('hearth-classic'));
  const params = { id: 'hearth-classic', lineItemId: 101, selectedModifiers: [], cardToken: 'token' };
  for (const name of opened) await app.navigate(name, name === 'CHECKOUT_STACK' ? undefined : params);
  expect(app.rootRoutes()).toEqual(['APP_TABS', ...opened]);

  await app.comeBackAfter(5);
  expect(app.rootRoutes()).toEqual(['APP_TABS', 'SESSION_END_MODAL']);
});

// The session does end here, and the store is deleted with it. Only the message is left out,
// because there is no bag to fill again.
test('if the bag is empty, the store is deleted without a message', async () => {
  const app = await shop();
  await app.comeBackAfter(5);
  expect([app.storeId(), app.rootRoutes()]).toEqual(['', ['APP_TABS']]);
});

test('if the session expires while the menu loads, the start-up loader gives way to the message', async () => {
  const run = await startApp({ brand: 'Nobix', restaurant: true });
  run.add('cruiser-burger');
  phone.keyValues.set('session', LEFT_AT_NOON);
  // The stored menu has expired, too. Otherwise there would be no loader.
  run.setNow(Date.parse(NOON) + 5 * HOUR);
  const restarted = await run.restart();
  // The menu request stays open until the end of the test, so the message has to appear without
  // waiting for the menu.
  run.sandbox.faults.add('GET /menu/products', { isHeld: true, times: 9 });

  const app = await showApp(restarted);
  await eventually(() => expect(app.rootRoutes()).toEqual(['APP_TABS', 'SESSION_END_MODAL']));
  // The end of the session starts a new menu request but doesn't wait for it, so the ended session
  // is stored although the menu never arrives.
  expect(storedSession()).toEqual(ENDED);
});

// With the flag off, the departure deletes the session. Without an interval the session is still
// saved, but the check stops at an interval that isn't a number.
test.each([
  ['the flag is off', CLEARING, false],
  ['no interval is set', 'location_data_expiry_interval', true],
])('nothing expires while %s', async (_, flag, isSaved) => {
  const app = await shop({ before: ({ flags }) => flags.setExperiments({ [flag]: { enabled: false } }) });
  await app.comeBackAfter(5);
  expect([app.storeId(), storedSession() !== null]).toEqual(['1001', isSaved]);
});

test('a stored session that can’t be read is reported, and nothing expires', async () => {
  phone.keyValues.set('session', '{');
  const app = await shop();
  expect(app.storeId()).toBe('1001');
  // Parsing `{` throws before anything is deleted, and the failure is caught and logged, so the
  // start goes on. Only the beginning of the message is compared, because the rest of a
  // `SyntaxError` text depends on the JavaScript engine.
  expect(callsTo('crashReports', 'log')).toContainEqual([
    expect.stringMatching(/^Session validity check failed: SyntaxError - /),
  ]);
});
