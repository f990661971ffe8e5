import { EFacilityStatus, EOfferStatuses, type StoreInfo, type TallyRequest } from '@corvane/core';
import { inDollars } from '@corvane/format';
import { callsTo, phone } from '@corvane/platform/testing';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { applyPromoCode, BURGER, confirmAddress, SIDE } from '../../../../testing/checkout';
import { holdTimers } from '../../../../testing/clock';
import { openBag, textOfTestId } from '../../../../testing/openBag';
import { submitSearch } from '../../../../testing/openStoreList';
import { SANDBOX_BRAND_IDS } from '../../../../testing/orders';
import { eventually } from '../../../../testing/showApp';
import type { App } from '../../../../testing/startApp';
import { aStoreOpen, week } from '../../../../testing/storeHours';

const DAY = 24 * 60 * 60 * 1000;

afterEach(() => jest.restoreAllMocks());

test('the question about a closer restaurant opens once, however often the button is pressed', async () => {
  phone.permissions.location = 'granted';
  const bag = await openBag({ restaurant: '1003' }, (app) => app.add(BURGER.Mervos));

  const searches = () => bag.sandbox.requests('GET /stores').length;
  const searchesBefore = searches();

  const button = screen.getByTestId('CheckoutButton');
  fireEvent.press(button);
  fireEvent.press(button);
  await bag.idle();
  expect(bag.rootRoutes()).toEqual(['APP_TABS', 'FAR_AWAY_MODAL']);
  expect(searches()).toBe(searchesBefore + 1);

  await bag.press('Change');
  expect(bag.currentRoute()).toMatchObject({ name: 'LOCATIONS', params: { shouldRefreshStoreList: false } });

  await bag.open('BAG_SCREEN', undefined);
  bag.sandbox.faults.add('GET /stores', { status: 400 });
  await bag.press('CheckoutButton');
  expect(bag.rootRoutes()).toEqual(['APP_TABS', 'CHECKOUT_STACK']);
});

const hoursOf = ({ locationHours, services }: StoreInfo) => ({ locationHours, services });
const NO_ORDERS_AHEAD = aStoreOpen('06:00-22:00', { orderAhead: week('06:00-11:00') });

test.each([
  { brand: 'Mervos', is: 'shut for now', change: { facilityStatus: EFacilityStatus.TEMP_CLOSED } },
  { brand: 'Mervos', is: 'closed when the order is ready', change: hoursOf(aStoreOpen('06:00-12:05')) },
  { brand: 'Mervos', is: 'open or not, which the search leaves out', change: { facilityStatus: undefined } },
  { brand: 'ZAQ', is: 'without online orders', change: { orderAheadAvailable: false } },
  { brand: 'ZAQ', is: 'closed', change: hoursOf(aStoreOpen('18:00-22:00')) },
  { brand: 'Nobix', is: 'offline', change: { additionalFeatures: { isOffline: true } } },
  { brand: 'Nobix', is: 'past its last online order', change: hoursOf(NO_ORDERS_AHEAD) },
] as const)('$brand proposes no closer restaurant that is $is', async ({ brand, change }) => {
  phone.permissions.location = 'granted';
  const [chosen, closer] = ({ Mervos: ['1002', '1001'], ZAQ: ['2002', '2001'], Nobix: ['3002', '3001'] } as const)[
    brand
  ];
  const bag = await openBag({ brand, restaurant: chosen }, (app) => app.add(BURGER[brand]));
  bag.sandbox.catalog.changeStore(closer, change);
  await bag.press('CheckoutButton');
  expect(bag.route()).toBe('CHECKOUT');

  bag.sandbox.catalog.changeStore(closer, aStoreOpen('06:00-22:00', { storeId: closer, additionalFeatures: {} }));
  await bag.open('BAG_SCREEN', undefined);
  await bag.press('CheckoutButton');
  expect(bag.route()).toBe('FAR_AWAY_MODAL');
});

test.each([
  ['Mervos', '1'],
  ['ZAQ', '2'],
  ['Nobix', '3'],
] as const)(
  'where %s’ nearest restaurant is closed, “Change” highlights the one that takes the order, until another is looked for',
  async (brand, id) => {
    phone.permissions.location = 'granted';
    const before = ({ catalog }: App['sandbox']) => catalog.closeStore(`${id}001`);
    const bag = await openBag({ brand, restaurant: `${id}003`, before }, (app) => app.add(BURGER[brand]));
    await bag.press('CheckoutButton');
    await bag.press('Change');
    const highlighted = () => screen.getByTestId(/^highlightedStore/).props.testID;
    expect(highlighted()).toBe(`highlightedStore - ${id}002`);

    submitSearch('Chicago');
    await bag.idle();
    expect(highlighted()).toBe(`highlightedStore - ${id}001`);
    await bag.press(`storeListItem - ${id}003`);
    expect(highlighted()).toBe(`highlightedStore - ${id}003`);
  },
);

test.each([
  ['Mervos', '1'],
  ['ZAQ', '2'],
] as const)(
  'while the chosen restaurant of %s is closed, a closer one that is open now is proposed',
  async (brand, id) => {
    phone.permissions.location = 'granted';
    const bag = await openBag(
      {
        brand,
        restaurant: `${id}002`,
        before({ catalog }) {
          catalog.changeStore(`${id}001`, hoursOf(aStoreOpen('06:00-17:00')));
          catalog.changeStore(`${id}002`, hoursOf(aStoreOpen('18:00-22:00')));
        },
      },
      (app) => app.add(BURGER[brand]),
    );
    await bag.press('CheckoutButton');
    expect(bag.route()).toBe('FAR_AWAY_MODAL');
  },
);

test.each([
  ['Mervos', ['rewards', 'stores', 'timeslots']],
  ['ZAQ', ['next-available-timeslot', 'rewards', 'stores', 'timeslots']],
  ['Nobix', ['discount', 'rewards', 'stores']],
] as const)(
  'the press on checkout at %s sends all requests at once, and then only the price needs another response',
  async (brand, needed) => {
    phone.permissions.location = 'granted';
    const bag = await openBag({ brand, signedIn: true }, (app) => {
      app.add(BURGER[brand]);
      app.redeem('set-price');
    });
    const { faults, requests } = bag.sandbox;
    const countBefore = requests().length;
    const sent = () =>
      requests()
        .slice(countBefore)
        .map(({ route }) => route.replace(/.*\//, ''))
        .sort();
    faults.add('', { isHeld: true, times: 99 });
    await bag.user.press(screen.getByTestId('CheckoutButton'));
    await eventually(() => expect(sent()).toEqual(needed));

    faults.release();
    await eventually(() => expect(bag.read(bag.select.tally.isPayable)).toBe(true));
    await bag.idle();
    expect(sent()).toEqual([...needed, 'cards', 'stores', 'tally'].sort());
  },
);

test("checkout doesn't open if the customer leaves the bag during the checks", async () => {
  phone.permissions.location = 'granted';
  const bag = await openBag({ restaurant: '1003', signedIn: true }, (app) => {
    app.add(BURGER.Mervos);
    app.redeem('set-price');
  });
  bag.sandbox.faults.add('GET /customer/account/rewards', { isHeld: true });
  await bag.user.press(screen.getByTestId('CheckoutButton'));
  await bag.navigate('MENU_STACK');
  bag.sandbox.faults.release();
  await bag.idle();
  expect(bag.rootRoutes()).toEqual(['APP_TABS']);
  expect(bag.route()).toBe('MENU');
});

test('the loader of a slow search for a closer restaurant is no new visit to the bag', async () => {
  phone.permissions.location = 'granted';
  const bag = await openBag({ brand: 'Nobix' }, (app) => app.add(BURGER.Nobix));
  const discountsBefore = bag.discountCalls();
  bag.sandbox.faults.add('GET /stores', { isHeld: true });
  await bag.user.press(screen.getByTestId('CheckoutButton'));
  await eventually(() => expect(bag.rootRoutes()).toContain('GENERAL_FULL_LOADER'));
  await act(async () => bag.navigationRef.current?.goBack());
  bag.sandbox.faults.release();
  await bag.idle();
  expect(bag.discountCalls()).toBe(discountsBefore + 1);
});

test.each([
  { brand: 'Mervos', id: '1', meanwhile: 'waits', next: 'FAR_AWAY_MODAL', closerStore: 'Pickup - 1001' },
  { brand: 'ZAQ', id: '2', meanwhile: 'waits', next: 'FAR_AWAY_MODAL', closerStore: 'Pickup Order - 2001' },
  { brand: 'Nobix', id: '3', meanwhile: 'waits', next: 'FAR_AWAY_MODAL', closerStore: 'Order Now - 3001' },
  { brand: 'Mervos', id: '1', meanwhile: 'pays', next: 'CHECKOUT', closerStore: undefined },
  { brand: 'Mervos', id: '1', meanwhile: 'returns to the bag', next: 'BAG_SCREEN', closerStore: undefined },
] as const)(
  'when the search for a closer restaurant ends late, a $brand customer who $meanwhile sees $next',
  async ({ brand, id, meanwhile, next, closerStore }) => {
    phone.permissions.location = 'granted';
    const bag = await openBag({ brand, restaurant: `${id}003` }, (app) => app.add(BURGER[brand]));
    const passFiveSeconds = holdTimers('Timeout', 5000);
    bag.sandbox.faults.add('GET /stores', { isHeld: true });
    await bag.user.press(screen.getByTestId('CheckoutButton'));
    await bag.until(() => bag.rootRoutes()?.includes('GENERAL_FULL_LOADER'));
    await act(() => passFiveSeconds());
    jest.restoreAllMocks();
    await eventually(() => expect(bag.route()).toBe('CHECKOUT'));

    if (meanwhile === 'pays') await act(async () => void bag.dispatch(bag.slices.payment.actions.setStage('paying')));
    if (meanwhile === 'returns to the bag') await act(async () => bag.navigationRef.current?.goBack());
    bag.sandbox.faults.release();
    await bag.idle();
    expect(bag.route()).toBe(next);
    if (!closerStore) return;

    await bag.press('Change');
    await bag.press(closerStore);
    expect([bag.route(), bag.read(bag.select.user.storeId)]).toEqual(['CHECKOUT', `${id}001`]);
    expect(bag.read(bag.select.tally.isPayable)).toBe(true);
  },
);

test('after two late searches, the question about a closer restaurant comes only once', async () => {
  phone.permissions.location = 'granted';
  const bag = await openBag({ restaurant: '1003' }, (app) => app.add(BURGER.Mervos));
  const passFiveSeconds = holdTimers('Timeout', 5000);
  bag.sandbox.faults.add('GET /stores', { isHeld: true, times: 9 });
  const openCheckoutLate = async () => {
    await bag.user.press(screen.getByTestId('CheckoutButton'));
    await bag.until(() => bag.rootRoutes()?.includes('GENERAL_FULL_LOADER'));
    await act(() => passFiveSeconds());
    await eventually(() => expect(bag.route()).toBe('CHECKOUT'));
  };
  await openCheckoutLate();
  await act(async () => bag.navigationRef.current?.goBack());
  // From another position, the second search is a separate request.
  phone.position = { latitude: 41.884, longitude: -87.6325 };
  await openCheckoutLate();
  jest.restoreAllMocks();
  bag.sandbox.faults.release();
  await bag.idle();
  expect(bag.route()).toBe('FAR_AWAY_MODAL');

  await bag.press('Far Away Drawer - Keep');
  expect(bag.route()).toBe('CHECKOUT');
});

test.each(['another restaurant', 'delivery'])(
  'a customer who changes to %s during the checks isn’t asked about a restaurant closer than the old one',
  async (choice) => {
    phone.permissions.location = 'granted';
    const bag = await openBag({ restaurant: '1003', signedIn: true }, (app) => {
      app.add(BURGER.Mervos);
      app.redeem('set-price');
    });
    bag.sandbox.faults.add('GET /customer/account/rewards', { isHeld: true });
    const searchesBefore = bag.sandbox.requests('GET /stores').length;
    await bag.user.press(screen.getByTestId('CheckoutButton'));
    // The list of stores changes when the search has ended.
    await bag.until(() => bag.sandbox.requests('GET /stores').length > searchesBefore);
    await bag.until(() => bag.getState().storeData.storeList.length > 0);

    const isDelivery = choice === 'delivery';
    await act(async () => void (isDelivery ? confirmAddress(bag) : bag.pickRestaurant('1001')));
    await bag.until(() => bag.read(bag.select.user.storeId) === '1001');
    expect(bag.read(bag.select.user.isDelivery)).toBe(isDelivery);
    bag.sandbox.faults.release();
    await bag.idle();
    expect(bag.route()).toBe('CHECKOUT');
  },
);

test('the loader of a slow search goes away under a message that has covered it', async () => {
  phone.permissions.location = 'granted';
  let findPosition = () => {};
  phone.positionSearch = new Promise((resolve) => {
    findPosition = resolve;
  });
  const bag = await openBag({ restaurant: '1003' }, (app) => app.add(BURGER.Mervos));
  await bag.user.press(screen.getByTestId('CheckoutButton'));
  await eventually(() => expect(bag.rootRoutes()).toEqual(['APP_TABS', 'GENERAL_FULL_LOADER']));
  await bag.navigate('LEGAL_MESSAGE', { legalMessage: 'Terms apply.' });

  await act(async () => findPosition());
  await bag.idle();
  expect(bag.rootRoutes()).toEqual(['APP_TABS', 'LEGAL_MESSAGE']);
});

test.each([
  { position: 'is found late', age: undefined, next: 'CHECKOUT_STACK' },
  { position: 'was found four minutes ago', age: 4 * 60_000, next: 'FAR_AWAY_MODAL' },
])('checkout does not wait for an exact position: one that $position', async ({ age, next }) => {
  phone.permissions.location = 'granted';
  phone.positionAge = age;
  phone.positionSearch = new Promise(() => {});
  const bag = await openBag({ restaurant: '1003' }, (app) => app.add(BURGER.Mervos));
  const runOut = holdTimers('Timeout', 2500);
  await bag.user.press(screen.getByTestId('CheckoutButton'));
  if (!age) await bag.until(() => bag.rootRoutes()?.includes('GENERAL_FULL_LOADER'));
  await act(() => runOut());
  await bag.until(() => bag.rootRoutes()?.includes(next));
});

test.each([
  ['Mervos', 'emptied', 'quick', []],
  ['Mervos', 'emptied', 'slow', []],
  ['Nobix', 'left with condiments alone', 'quick', ['ketchup-packet']],
] as const)(
  'a %s bag that is %s during a %s search for a nearer restaurant stays open',
  async (brand, _, pace, others) => {
    phone.permissions.location = 'granted';
    const bag = await openBag({ brand }, (app) => {
      for (const id of [BURGER[brand], ...others]) app.add(id);
    });
    bag.sandbox.faults.add('GET /stores', { isHeld: true });
    await bag.user.press(screen.getByTestId('CheckoutButton'));
    await act(async () => void bag.dispatch(bag.slices.bag.actions.markItemsToRemove([101])));
    // After some seconds, the app stops waiting for the search.
    if (pace === 'slow') await eventually(() => expect(screen.getByTestId('CheckoutButton')).not.toBeBusy());
    bag.sandbox.faults.release();
    await bag.idle();

    // The line is still in the bag, because the customer can undo the removal.
    expect([bag.route(), bag.lines()[0]]).toEqual(['BAG_SCREEN', `101: 1 ${BURGER[brand]}`]);
  },
);

test.each([
  ['Mervos', 'Pickup - 1001'],
  ['ZAQ', 'Pickup Order - 2001'],
  ['Nobix', 'Order Now - 3001'],
] as const)('%s has a restaurant chosen first, and then goes on', async (brand, button) => {
  phone.permissions.location = 'granted';
  const line = { lineItemId: 101, productId: BURGER[brand], price: 5, quantity: 1 };
  const bag = await openBag({ brand, restaurant: false }, (app) => app.dispatch(app.core.setBagItems([line])));

  if (brand === 'ZAQ') await bag.fill('Enter promo code', 'save10');
  await bag.press('CheckoutButton');
  expect(bag.route()).toBe('LOCATIONS');
  await bag.goBack();
  expect(bag.route()).toBe('BAG_SCREEN');

  await bag.press('CheckoutButton');
  await bag.press(button);
  expect(bag.route()).toBe('CHECKOUT');
  expect(bag.pricings()).toEqual([200]);
  expect(!!bag.read(bag.select.bag.appliedPromoCode)).toBe(brand === 'ZAQ');
});

test.each([
  ['Mervos', '1001'],
  ['ZAQ', '2001'],
  ['Nobix', '3001'],
] as const)('%s goes on to checkout once the restaurant of a link has been found', async (brand, id) => {
  phone.permissions.location = 'granted';
  const line = { lineItemId: 101, productId: BURGER[brand], price: 5, quantity: 1 };
  const bag = await openBag({ brand, restaurant: false }, (app) => app.dispatch(app.core.setBagItems([line])));
  bag.sandbox.faults.add(`GET /stores/${id}/details`, { isHeld: true });
  await act(() => phone.openLink(`app://open?$locationId=${id}`));
  await bag.until(() => bag.sandbox.faults.heldCount());
  await bag.navigate('BAG_STACK');
  await bag.user.press(screen.getByTestId('CheckoutButton'));
  expect(bag.route()).toBe('LOCATIONS');

  bag.sandbox.faults.release();
  await bag.idle();
  expect(bag.route()).toBe('CHECKOUT');
});

test("checkout doesn't open later if the customer has left the list of restaurants for another page", async () => {
  phone.permissions.location = 'granted';
  const line = { lineItemId: 101, productId: BURGER.ZAQ, price: 5, quantity: 1 };
  const bag = await openBag({ brand: 'ZAQ', restaurant: false }, (app) => app.dispatch(app.core.setBagItems([line])));

  // The link opens a new list of restaurants. A choice in this list must not lead to checkout.
  await bag.press('CheckoutButton');
  await act(() => phone.openLink('app://open?$deeplink_path=locations'));
  await bag.idle();
  await bag.press('Pickup Order - 2001');
  expect(bag.route()).toBe('BAG_SCREEN');

  // The customer selects a restaurant, but then opens its menu.
  bag.dispatch(bag.core.resetSelectedStore());
  await bag.press('CheckoutButton');
  await bag.press('storeInfo - 2001');
  await bag.press(/^See the Menu/);
  await bag.navigate('BAG_STACK');
  await bag.idle();
  expect(bag.route()).toBe('BAG_SCREEN');
});

test('ZAQ warns of an unmet deal and lets a met one pass', async () => {
  const bag = await openBag({ brand: 'ZAQ', signedIn: true }, (app) => {
    app.add('kickoff-bundle');
    app.redeem('set-price');
  });

  await bag.press('CheckoutButton');
  expect(screen.getByTestId('dealsAlertModal')).toHaveTextContent(/requirements for your \$8 Rookie Burger\./);
  await bag.press('Add more items');
  expect(bag.route()).toBe('SINGLE_PRODUCT_DETAILS');
  expect(bag.rootRoutes()).toEqual(['APP_TABS']);

  await act(async () => bag.add(BURGER.ZAQ));
  await bag.goBack();
  await bag.press('CheckoutButton');
  expect(bag.route()).toBe('CHECKOUT');
});

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: a dish removed from a deal can come back after the warning, and is not priced without that',
  async (brand) => {
    const bag = await openBag({ brand, signedIn: true }, (app) => {
      for (const id of [BURGER[brand], SIDE[brand]]) app.add(id);
      app.redeem('set-price');
    });
    const removeBurger = () => act(async () => void bag.dispatch(bag.slices.bag.actions.markItemsToRemove([101])));
    await removeBurger();
    await bag.press('CheckoutButton');
    expect(bag.route()).toBe('DEALS_ALERT');
    await bag.goBack();
    await bag.press(/^Add this item back/i);
    expect(bag.read(bag.select.bag.badgeCount)).toBe(2);

    await removeBurger();
    await bag.press('CheckoutButton');
    await bag.press('Checkout now');
    const priced = bag.sandbox.requests('POST /bag/tally').map(({ body }) => (body as TallyRequest).products);
    expect(priced).toEqual([[expect.objectContaining({ productId: SIDE[brand] })]]);
  },
);

test('a deal that would not be redeemed is not sent, although the back end would take it', async () => {
  const bag = await openBag({ signedIn: true }, (app) => {
    app.add('hearth-classic-meal-medium');
    app.redeem('set-price');
  });

  await bag.press('CheckoutButton');
  expect(screen.getByTestId('dealsAlertModal')).toHaveTextContent(/The deal will not be redeemed/);
  await bag.press('Checkout now');

  expect(bag.appliedOffers()).toEqual([]);
  expect(bag.pricings()).toEqual([200]);
});

test('a deal of another restaurant leaves the bag on confirmation, so that the order can be priced', async () => {
  const bag = await openBag({ signedIn: true }, async (app) => {
    app.add('brown-butter-cookie');
    app.redeem('one-store');
    await app.pickRestaurant('1003');
  });

  await bag.press('CheckoutButton');
  expect(screen.getByTestId('dealsLocationAlertModal')).toBeOnTheScreen();
  await bag.press('Checkout now');

  expect(bag.appliedOffers()).toEqual([]);
  expect(bag.rootRoutes()).toEqual(['APP_TABS', 'CHECKOUT_STACK']);
  expect(bag.pricings()).toEqual([200]);
});

test('Nobix says that a reward has expired, and goes on without it', async () => {
  const bag = await openBag({ brand: 'Nobix', signedIn: true }, async (app) => {
    app.add('fudge-sundae');
    app.redeem('percent-off');
    const endDateTime = new Date(Date.now() - 2 * DAY).toISOString();
    app.sandbox.offers.change('NOBIX', 'alex@example.com', 'percent-off', { endDateTime });
    await app.pickRestaurant();
  });
  expect(screen.getByText('This reward is expired or no longer available.')).toBeOnTheScreen();

  await bag.press('CheckoutButton');
  expect(screen.getByText(/One of your rewards is expired/)).toBeOnTheScreen();
  await bag.press('confirmRemovalButton');

  expect(bag.appliedOffers()).toEqual([]);
  expect(bag.pricings()).toEqual([200]);
  expect(bag.events('modal')).toEqual(
    expect.arrayContaining([
      expect.objectContaining({ modal_name: 'ARE YOU SURE YOU WANT TO CONTINUE?', link_text: 'CHECKOUT NOW' }),
    ]),
  );
});

test('Nobix says that a code is outside its hours instead of asking for items; one without an end stays', async () => {
  const bag = await openBag({ brand: 'Nobix', signedIn: true }, async (app) => {
    app.add(BURGER.Nobix);
    app.sandbox.promoCodes.change('SAVE10', { endDateTime: undefined });
    await applyPromoCode(app, 'SAVE10');
  });
  await bag.press('CheckoutButton');
  expect(bag.route()).toBe('CHECKOUT');

  await bag.open('BAG_SCREEN', undefined);
  await bag.user.press(screen.getByTestId('Remove'));
  await bag.idle();
  await bag.enterCode('EVENING');
  expect(screen.getByText('This offer can be used from 7:00 PM.')).toBeOnTheScreen();
  await bag.press('CheckoutButton');
  expect(screen.getByTestId('dealsHoursAlertModal')).toHaveTextContent(/EVENING can be used from 7:00 PM/);
  await bag.press('Checkout now');
  expect([bag.route(), bag.appliedOffers()]).toEqual(['CHECKOUT', []]);
});

test('a code with hours holds for an order in them, and leaves one that is moved out of them', async () => {
  const bag = await openBag({ signedIn: true }, (app) => {
    app.add(BURGER.Mervos);
    return applyPromoCode(app, 'EVENING');
  });
  const chooseTime = (time: string) =>
    act(async () => void bag.dispatch(bag.core.setFulfillmentTimeAction(`2026-06-10T${time}:00-05:00`)));
  const { offersDiscountsAmount } = bag.select.tally;
  expect(screen.getByText('This offer can be used from 7:00 PM.')).toBeOnTheScreen();
  await chooseTime('19:15');
  expect(screen.queryByText(/can be used from/)).toBeNull();

  await bag.press('CheckoutButton');
  expect([bag.route(), bag.read(offersDiscountsAmount)]).toEqual(['CHECKOUT', 1]);

  await chooseTime('18:00');
  await bag.idle();
  expect(bag.toasts()).toContain('20% Off After 7 PM can be used from 7:00 PM. It has left your bag.');
  expect([bag.route(), bag.read(offersDiscountsAmount)]).toEqual(['CHECKOUT', 0]);
});

test('ZAQ lets pricing put a better offer in the place of a code that can not be used yet', async () => {
  const bag = await openBag({ brand: 'ZAQ', signedIn: true }, (app) => app.add('rookie-burger', { quantity: 4 }));
  await bag.enterCode('EVENING');
  await bag.press('CheckoutButton');
  expect(screen.getByText('We found a better offer for you!')).toBeOnTheScreen();
  await bag.press('confirmRemovalButton');

  expect([bag.route(), bag.read(bag.select.tally.offersDiscountsAmount)]).toEqual(['CHECKOUT', 5]);
});

test.each([
  ['FIVEOFF', /^Only \$9.01 more needed to use this deal.$/],
  ['TREAT', /do not qualify for the promo code/],
])(
  'ZAQ returns from checkout because %s gives no discount, says why, and continues without it',
  async (code, reason) => {
    const bag = await openBag({ brand: 'ZAQ' }, (app) => app.add(BURGER.ZAQ));
    await bag.enterCode(code);

    await bag.press('CheckoutButton');
    expect(within(screen.getByTestId('expiredPromocodeAlertModal')).getByText(reason)).toBeOnTheScreen();
    await bag.press('confirmRemovalButton');

    expect(bag.route()).toBe('CHECKOUT');
    expect(bag.read(bag.select.bag.appliedPromoCode)).toBeUndefined();
    expect(bag.sandbox.requests('POST /customer/rewards/remove')).toMatchObject([{ status: 200 }]);
  },
);

test.each([
  { brand: 'Mervos', route: 'CHECKOUT', notice: /^10% Off Your Order has ended or was already used/ },
  { brand: 'ZAQ', route: 'APPLIED_PROMO_EXPIRED_ALERT', notice: /do not qualify for the promo code/ },
  { brand: 'Nobix', route: 'BAG_SCREEN', notice: /^10% Off Your Order has ended or was already used/ },
] as const)('$brand says that a promo code was used up elsewhere since it was applied', async (row) => {
  const { brand, route, notice } = row;
  const bag = await openBag({ brand, signedIn: true }, async (app) => {
    app.add(BURGER[brand]);
    await applyPromoCode(app, 'SAVE10');
  });
  bag.sandbox.promoCodes.change('SAVE10', { isUsedUp: true });
  await bag.press('CheckoutButton');

  expect(await screen.findByText(notice)).toBeOnTheScreen();
  expect(bag.route()).toBe(route);
});

test('Nobix says once that the restaurant has closed since the bag was opened', async () => {
  const bag = await openBag({ brand: 'Nobix', restaurant: '3003' }, (app) => app.add(BURGER.Nobix));
  bag.setNow('2026-06-11T02:30:00-05:00');
  // Any change of the state makes the bag read the clock. In the app, it also does so every minute.
  await act(async () => void bag.dispatch(bag.slices.checkout.actions.setSelectedOptionForDelivery('Door')));

  expect(bag.route()).toBe('ORDERING_DISABLED_MODAL');
  const alert = within(screen.getByTestId('orderingDisabledModal'));
  expect(alert.getByText(/location is closed/)).toBeOnTheScreen();
  expect(alert.queryByText(/^Call/)).toBeNull();
  await bag.goBack();

  expect(bag.route()).toBe('BAG_SCREEN');
  expect(screen.getByText('Select a Different Location')).toBeOnTheScreen();
});

test('the message about a closed restaurant goes away when it opens', async () => {
  const now = '2026-06-10T05:59:00-05:00';
  const bag = await openBag({ brand: 'Nobix', restaurant: '3003', now }, (app) => app.add(BURGER.Nobix));
  expect(bag.route()).toBe('ORDERING_DISABLED_MODAL');

  bag.setNow('2026-06-10T06:00:00-05:00');
  await act(async () => void bag.dispatch(bag.slices.checkout.actions.setSelectedOptionForDelivery('Door')));
  await bag.idle();
  expect(bag.route()).toBe('BAG_SCREEN');
});

/** Midnight in Chicago. In UTC, this is already today. */
const LAST_NIGHT = { endDateTime: '2026-06-10T04:59:59.999Z', displayExpirationDate: undefined };
const TOMORROW = { startDateTime: '2026-06-11T05:00:00.000Z' };
const AN_HOUR_AGO = { endDateTime: '2026-06-10T16:00:00.000Z', displayExpirationDate: '06/10/2026' };

test.each([
  { brand: 'Mervos', id: 'MERVOS', how: 'used at the counter', change: { redemptionDate: '2026-06-10T17:00:00Z' } },
  { brand: 'Mervos', id: 'MERVOS', how: 'ended', change: { endDateTime: '2026-06-01T17:00:00Z' } },
  { brand: 'Mervos', id: 'MERVOS', how: 'ended last night', change: LAST_NIGHT },
  { brand: 'ZAQ', id: 'ZAQ', how: 'ended last night', change: LAST_NIGHT },
  { brand: 'ZAQ', id: 'ZAQ', how: 'used elsewhere', change: { redemptionDate: '2026-06-10T17:00:00Z' } },
  { brand: 'Mervos', id: 'MERVOS', how: 'withdrawn', change: { status: EOfferStatuses.INACTIVE } },
] as const)(
  'a $brand deal that was $how since it was applied is removed with a message, and the order continues',
  async (row) => {
    const { brand, id, change } = row;
    const bag = await openBag({ brand, signedIn: true }, (app) => {
      app.add(BURGER[brand]);
      app.redeem('set-price');
    });
    bag.sandbox.offers.change(id, 'alex@example.com', 'set-price', change);

    await bag.press('CheckoutButton');
    expect(bag.toasts()).toEqual([expect.stringContaining('has ended or was already used')]);
    expect(bag.appliedOffers()).toEqual([]);
    expect(bag.route()).toBe('BAG_SCREEN');

    await bag.press('CheckoutButton');
    expect(bag.route()).toBe('CHECKOUT');
    expect(bag.pricings()).toEqual([200]);
  },
);

const FOR_COUNTER = { isRedeemableOnline: false, isRedeemableInStoreOnly: true };

test.each([
  ['Mervos', 'MERVOS', FOR_COUNTER, 'can be used only at the counter'],
  ['ZAQ', 'ZAQ', { status: EOfferStatuses.INACTIVE }, 'must first be activated in Rewards'],
] as const)(
  'a %s deal that can’t be used as it is is removed from the bag, with the reason',
  async (brand, id, change, reason) => {
    const bag = await openBag({ brand, signedIn: true }, (app) => {
      app.add(BURGER[brand]);
      app.redeem('set-price');
    });
    bag.sandbox.offers.change(id, 'alex@example.com', 'set-price', change);

    await bag.press('CheckoutButton');
    expect(bag.toasts()).toEqual([expect.stringContaining(reason)]);
    await bag.press('CheckoutButton');
    expect([bag.route(), bag.appliedOffers(), bag.pricings()]).toEqual(['CHECKOUT', [], [200]]);
  },
);

test.each([
  ['Mervos', 'MERVOS'],
  ['ZAQ', 'ZAQ'],
] as const)('a %s deal that ended an hour ago is removed in checkout, with a message', async (brand, id) => {
  const bag = await openBag({ brand, signedIn: true }, (app) => {
    app.add(BURGER[brand]);
    app.redeem('set-price');
  });
  bag.sandbox.offers.change(id, 'alex@example.com', 'set-price', AN_HOUR_AGO);

  await bag.press('CheckoutButton');
  expect(bag.toasts()).toContainEqual(expect.stringContaining('has ended or was already used'));
  expect([bag.route(), bag.appliedOffers(), bag.pricings()]).toEqual(['CHECKOUT', [], [400, 200]]);
});

test.each([
  ['was used elsewhere', { redemptionDate: '2026-06-10T17:00:00Z' }],
  ['ended last night', LAST_NIGHT],
  ['ended an hour ago', AN_HOUR_AGO],
  ['was withdrawn', { status: EOfferStatuses.INACTIVE }],
])('Nobix says that a reward %s, and goes on without it', async (_, change) => {
  const bag = await openBag({ brand: 'Nobix', signedIn: true }, (app) => {
    app.add(BURGER.Nobix);
    app.redeem('set-price');
  });
  bag.sandbox.offers.change('NOBIX', 'alex@example.com', 'set-price', change);

  await bag.press('CheckoutButton');
  expect(screen.getByText(/One of your rewards is expired/)).toBeOnTheScreen();
  await bag.press('confirmRemovalButton');
  expect(bag.appliedOffers()).toEqual([]);
  expect(bag.pricings()).toEqual([200]);
});

test.each([
  { brand: 'Mervos', notice: /can be used from Thursday, 12:00 AM. It has left your bag/ },
  { brand: 'ZAQ', notice: /can be used from Thursday, 12:00 AM. It has left your bag/ },
  { brand: 'Nobix', notice: /can be used from Thursday, 12:00 AM, and will not be redeemed now/ },
] as const)('$brand says that a deal in the bag starts only tomorrow', async ({ brand, notice }) => {
  const bag = await openBag({ brand, signedIn: true }, (app) => {
    app.add(BURGER[brand]);
    app.redeem('set-price');
  });
  bag.sandbox.offers.change(SANDBOX_BRAND_IDS[brand], 'alex@example.com', 'set-price', TOMORROW);

  await bag.press('CheckoutButton');
  expect(screen.getByText(notice)).toBeOnTheScreen();
  expect(bag.route()).not.toBe('CHECKOUT');
});

test.each(['when its discount has loaded', 'after five seconds without its discount'])(
  'Nobix checks a deal %s, and then charges the order with it',
  async (moment) => {
    const bag = await openBag({ brand: 'Nobix', signedIn: true }, (app) => app.add(BURGER.Nobix));
    bag.sandbox.faults.add('POST /customer/account/discount', { isHeld: true, times: 9 });
    const passFiveSeconds = holdTimers('Timeout', 5000);
    await act(async () => bag.redeem('set-price'));
    await bag.user.press(screen.getByTestId('CheckoutButton'));
    expect(screen.getByTestId('CheckoutButton')).toBeDisabled();
    expect(bag.route()).toBe('BAG_SCREEN');

    if (moment === 'when its discount has loaded') bag.sandbox.faults.release();
    else {
      await bag.until(() => bag.sandbox.faults.heldCount() === 2);
      await act(() => passFiveSeconds());
    }
    await eventually(() => expect(bag.route()).toBe('CHECKOUT'));
    await eventually(() => expect(bag.read(bag.select.tally.offersDiscountsAmount)).toBeGreaterThan(0));
  },
);

test.each(['the press on checkout', 'the return to the app'])(
  'a Nobix happy hour that begins over the open bag counts from %s',
  async (moment) => {
    const bag = await openBag({ brand: 'Nobix', now: '2026-06-10T13:59:30-05:00' }, (app) =>
      app.add('blue-comet-slush-medium'),
    );
    const price = bag.read(bag.select.bag.subtotals(true));
    bag.setNow('2026-06-10T14:00:10-05:00');

    if (moment === 'the return to the app') {
      await act(async () => phone.setAppState('background'));
      await act(async () => phone.setAppState('active'));
      await bag.idle();
      expect(textOfTestId('totalAmount')).toBe(inDollars(Number(price) / 2));
    }
    await bag.press('CheckoutButton');
    expect(bag.read(bag.select.tally.offersDiscountsAmount)).toBeCloseTo(Number(price) / 2);
  },
);

test.each([
  ['Mervos', 'mini-pork', '16:49:30', '16:50:10'],
  ['Nobix', 'blue-comet-slush-medium', '15:59:30', '16:01:10'],
] as const)('%s says that the total has risen since the bag showed it', async (brand, dish, opened, pressed) => {
  const bag = await openBag({ brand, now: `2026-06-10T${opened}-05:00` }, (app) => app.add(dish));
  const goToCheckout = async () => {
    // Press at once, before the bag reads the clock.
    fireEvent.press(screen.getByTestId('CheckoutButton'));
    await bag.idle();
    expect(bag.route()).toBe('CHECKOUT');
  };
  bag.setNow(`2026-06-10T${pressed}-05:00`);
  await goToCheckout();
  const toasts = bag.toasts();
  // The same toast can be listed twice, because checkout moves it to the top.
  expect(new Set(toasts)).toEqual(new Set(['Your total has changed']));

  await bag.open('BAG_SCREEN', undefined);
  await goToCheckout();
  expect(bag.toasts()).toEqual(toasts);
});

test('the checkout button still works after a check has thrown', async () => {
  const bag = await openBag({ now: '2026-06-10T16:49:30-05:00' }, (app) => app.add('mini-pork'));
  bag.setNow('2026-06-10T16:50:10-05:00');
  // The total has risen, and the announcement of the toast throws.
  jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockImplementationOnce(() => {
    throw new Error('No voice');
  });
  fireEvent.press(screen.getByTestId('CheckoutButton'));
  await bag.idle();
  expect(String(callsTo('crashReports', 'recordError'))).toMatch(/checkout_check_failure.*No voice/);

  await bag.open('BAG_SCREEN', undefined);
  await bag.press('CheckoutButton');
  expect(bag.route()).toBe('CHECKOUT');
});

test.each<[string, (sandbox: App['sandbox']) => void]>([
  ['the discount fails to load', ({ faults }) => faults.add('POST /guest/discount', { status: 400 })],
  ['a dish got dearer, which checkout explains', ({ catalog }) => catalog.setPrice('blue-comet-slush-medium', 9)],
])("Nobix doesn't announce a new total when %s", async (_, change) => {
  const bag = await openBag({ brand: 'Nobix', now: '2026-06-10T15:00:00-05:00' }, (app) =>
    app.add('blue-comet-slush-medium'),
  );
  change(bag.sandbox);
  await bag.press('CheckoutButton');
  expect(bag.rootRoutes()).toContain('CHECKOUT_STACK');
  expect(bag.toasts()).not.toContain('Your total has changed');
});

describe('a promo code that was typed, but not submitted', () => {
  const APPLY = 'POST /customer/rewards/apply';
  const codeInBag = ({ read, select }: App) => read(select.bag.appliedPromoCode)?.promoCode;

  test.each([
    ['ZAQ', 'save10', ['CHECKOUT'], 'SAVE10'],
    ['Nobix', 'save10 ', ['CHECKOUT'], 'SAVE10'],
    ['Nobix', 'expired', ['BAG_SCREEN', 'CHECKOUT'], undefined],
    ['ZAQ', 'expired', ['BAG_SCREEN', 'CHECKOUT'], undefined],
    ['ZAQ', 'members', ['APPLIED_PROMO_EXPIRED_ALERT', 'CHECKOUT'], undefined],
    ['ZAQ', ' ', ['CHECKOUT'], undefined],
  ] as const)('at %s, "%s": each press on checkout leads to %j', async (brand, code, routes, applied) => {
    const bag = await openBag({ brand, signedIn: brand === 'Nobix' }, (app) => app.add(BURGER[brand]));
    await bag.fill('Enter promo code', code);

    for (const route of routes) {
      await bag.press('CheckoutButton');
      expect(bag.route()).toBe(route);
      if (route === 'APPLIED_PROMO_EXPIRED_ALERT') await bag.goBack();
    }
    expect(codeInBag(bag)).toBe(applied);
    expect(bag.sandbox.requests(APPLY)).toHaveLength(code.trim() ? 1 : 0);
  });

  test("doesn't open checkout if the customer has left the bag", async () => {
    const bag = await openBag({ brand: 'ZAQ', signedIn: true }, (app) => app.add(BURGER.ZAQ));
    bag.sandbox.faults.add(APPLY, { isHeld: true });
    await bag.fill('Enter promo code', 'save10');
    await bag.user.press(screen.getByTestId('CheckoutButton'));
    await bag.navigate('MENU_STACK');
    bag.sandbox.faults.release();
    await bag.idle();
    expect([bag.route(), codeInBag(bag)]).toEqual(['MENU', 'SAVE10']);
  });
});
