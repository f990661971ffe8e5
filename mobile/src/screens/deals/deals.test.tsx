/*
 * Tests the deals pages, and the bag where it offers deals, by running the app against a sandbox
 * back end. A test opens a screen, presses texts as a customer would, and then checks the route,
 * the visible texts, the store or the requests sent. In the options of `openScreen`, `before`
 * changes the sandbox's data and `arrange` acts on the app, for example to fill the bag. A deal
 * can sit in the bag or have a code for the counter, and many tests follow it between the two.
 * Time is set by hand, so expiry needs no waiting.
 */
import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { applyPromoCode, BURGER, eventsNamed, placeOrder, priceBag } from '../../../testing/checkout';
import { holdTimers } from '../../../testing/clock';
import { openScreen } from '../../../testing/openScreen';
import { lastToast, SANDBOX_BRAND_IDS } from '../../../testing/orders';
import { eventually } from '../../../testing/showApp';
import type { App } from '../../../testing/startApp';

/**
 * Tests that need a particular restaurant override `restaurant` with its number, such as '1002'.
 */
const MEMBER = { signedIn: true, restaurant: true } as const;
const CODE_REQUEST = 'POST /customer/account/rewards/qrcode';
/**
 * 05:00 UTC is midnight at the offset -05:00 that the tests use, so the deal starts with the first
 * minute of 11 June.
 */
const TOMORROW = { startDateTime: '2026-06-11T05:00:00Z' };

/**
 * `undefined` when no deal has a code, as after a deal has moved from the counter to the bag.
 */
const codeOf = ({ read, select }: App) => read(select.user.userRewards).instoreRedemptionOffer;
/**
 * Tests compare the whole list, so a second deal left in the bag would fail them too.
 */
const dealsInBag = ({ read, select }: App) => read(select.bag.appliedDiscounts).map(({ id }) => id);

test('a guest is asked to join, and a member without a restaurant or national deals to choose one', async () => {
  const app = await openScreen('DEALS_LIST', undefined, {
    // The only deal is tied to a restaurant. A national deal would give the member something to
    // see before choosing one.
    before: ({ offers }) => offers.set('MERVOS', 'alex@example.com', ['one-store']),
  });
  await app.press('Sign in');

  await app.press('Select a location');

  expect(app.rootRoutes()).toContain('LOCATIONS_STACK');
});

test('a restaurant whose only deal starts tomorrow leads to no empty list of deals', async () => {
  phone.permissions.location = 'granted';
  const app = await openScreen('DEALS_LIST', undefined, {
    signedIn: true,
    before({ offers }) {
      // `set` leaves the member with one deal and `change` moves its start to tomorrow, so a deal
      // exists but none can be used today.
      offers.set('MERVOS', 'alex@example.com', ['one-store']);
      offers.change('MERVOS', 'alex@example.com', 'one-store', TOMORROW);
    },
  });
  await app.press('Select a location');
  expect(screen.getAllByText('No Deals available for this store').length).toBeGreaterThan(0);
  // The text above could appear beside a button to the empty list, so the button's absence is
  // checked separately.
  expect(screen.queryAllByText('View Deals')).toEqual([]);
});

test.each([
  ['Mervos', 'Pickup - 1001', 'Redeem online'],
  ['Nobix', 'Order Now - 3001', 'Redeem Reward'],
] as const)('%s: without a restaurant, a deal’s details lead to one and back', async (brand, restaurant, action) => {
  phone.permissions.location = 'granted';
  // Uses the stack in front of the tabs, because both brands have it. Only Mervos also has these
  // pages inside a tab.
  const app = await openScreen(
    'DEAL_DETAILS',
    { id: 'set-price' },
    { brand, signedIn: true, stack: 'ROOT_DEALS_STACK' },
  );
  // With no restaurant chosen, the page must ask for one and not claim that the deal is
  // unavailable there.
  expect(screen.queryByText(/not available at this location/i)).toBeNull();
  await app.press('Select a location');
  expect(app.currentRoute()?.name).toBe('LOCATIONS');

  await app.press(restaurant);
  expect(app.currentRoute()?.name).toBe('DEAL_DETAILS');
  expect(screen.getByText(action)).toBeOnTheScreen();
});

test('a deal that was ordered leaves the list, and one that has ended was never in it', async () => {
  const app = await openScreen('DEALS_LIST', undefined, {
    ...MEMBER,
    // The back end still sends the expired deal, so the app itself has to leave it out. That is
    // why two deals give one "View Deal" below.
    before: ({ offers }) => offers.set('MERVOS', 'alex@example.com', ['set-price', 'expired']),
    arrange(app) {
      app.add('hearth-classic');
      app.redeem('set-price');
    },
  });
  expect(screen.getAllByText('View Deal')).toHaveLength(1);
  expect(screen.getByText('added to bag')).toBeOnTheScreen();

  // The order is placed by code and not by a press, so the list stays open and must update by
  // itself.
  await act(() => placeOrder(app));
  await app.idle();

  expect(screen.getByText('Check again soon')).toBeOnTheScreen();
});

test('the page of a used deal leads to the list, unless its code is being shown', async () => {
  const app = await openScreen('DEAL_DETAILS', { id: 'amount-off' }, MEMBER);
  // Acts as if the deal had been used elsewhere: changes it in the sandbox, then loads the rewards
  // again. Without `forceRefetch`, the cached rewards would be returned and the app wouldn't
  // notice.
  const use = async (id: string) => {
    app.sandbox.offers.change('MERVOS', 'alex@example.com', id, { redemptionDate: '2026-06-10' });
    await act(() => app.dispatch(app.endpoints.getUserRewards.initiate(undefined, { forceRefetch: true })));
    await app.idle();
  };
  // Gives 'amount-off' a code before it is used, so its page must stay open. 'set-price' gets none
  // below, so its page must close.
  await app.press('Redeem in-store');
  await use('amount-off');
  expect(screen.getByText('Activated in-store')).toBeOnTheScreen();

  await app.open('DEAL_DETAILS', { id: 'set-price' });
  await use('set-price');
  expect(app.currentRoute()?.name).toBe('DEALS_LIST');
});

test('two quick presses on a deal’s card report and open it once', async () => {
  const app = await openScreen('DEALS_LIST', undefined, MEMBER);
  const card = screen.getByTestId(/^1 - offerContainer/);
  // No `idle` between the presses, so the second one comes before the app has settled after the
  // first.
  await app.user.press(card);
  await app.user.press(card);
  await app.idle();

  expect(eventsNamed('rewards')).toHaveLength(1);
  // One step back must reach the list. If the page had opened twice, its first copy would still be
  // in front.
  await app.goBack();
  expect(app.currentRoute()?.name).toBe('DEALS_LIST');
});

test('with in-store redemption off, deals carry badges and one is swapped for another', async () => {
  const app = await openScreen(
    'DEAL_DETAILS',
    { id: 'amount-off' },
    {
      ...MEMBER,
      before: ({ flags }) => flags.setExperiments({ instore_redemption_flag: { enabled: false } }),
      // With 'set-price' already in the bag, the page of 'amount-off' offers a swap instead of a
      // plain redemption.
      arrange: (app) => app.redeem('set-price'),
    },
  );
  expect(screen.getByText('Online Only')).toBeOnTheScreen();
  expect(screen.queryByText('Redeem in-store')).toBeNull();

  await app.press('Swap to this deal');
  expect(dealsInBag(app)).toEqual(['amount-off']);

  await app.open('DEAL_DETAILS', { id: 'in-store' });
  expect(screen.getByText('In-Store Only')).toBeOnTheScreen();
});

// The columns after the title are the dish in the bag, the deal already redeemed, the deal to open
// and its button. In the first row 'one-store' is held, so the button offers a swap; in the second
// nothing is held, so it redeems.
test.each([
  ['met, and replaces one for another restaurant', BURGER.Mervos, 'one-store', 'set-price', 'Swap to this deal'],
  ['complete, but itself for another restaurant', 'brown-butter-cookie', undefined, 'one-store', 'Redeem online'],
] as const)('a deal that is %s leads to no further dishes', async (_, dish, held, id, button) => {
  const app = await openScreen(
    'DEAL_DETAILS',
    { id },
    {
      ...MEMBER,
      restaurant: '1002',
      arrange(app) {
        app.add(dish);
        if (held) app.redeem(held);
      },
    },
  );
  await app.press(button);
  // Still being on the details page proves that no page for choosing dishes has opened.
  expect([dealsInBag(app), app.currentRoute()?.name]).toEqual([[id], 'DEAL_DETAILS']);
});

test('a code is requested once, times out, is activated again, and then meets its limit', async () => {
  const app = await openScreen('DEAL_DETAILS', { id: 'in-store' }, MEMBER);
  // Moves the clock one second past the code's own expiry, so the test doesn't depend on how long
  // a code lasts, and then opens the page again.
  async function letCodeLapse() {
    app.setNow(Date.parse(codeOf(app)?.expirationDateTime ?? '') + 1000);
    await app.open('DEAL_DETAILS', { id: 'in-store' });
    await eventually(() => screen.getByText('Re-activate'));
    await app.idle();
  }

  // Holds back the answer so that both presses fall within the first request. With an immediate
  // answer, the second press would test nothing.
  app.sandbox.faults.add(CODE_REQUEST, { isHeld: true });
  await app.user.press(screen.getByText('Redeem in-store'));
  await app.user.press(screen.getByText('Redeem in-store'));
  expect(screen.getByText('Please wait...')).toBeOnTheScreen();
  app.sandbox.faults.release();
  await app.idle();
  expect(app.sandbox.requests(CODE_REQUEST)).toHaveLength(1);
  expect(screen.getByText('Activated in-store')).toBeOnTheScreen();

  await letCodeLapse();
  await app.press('Re-activate');
  expect(screen.getByText('Provide after placing order.')).toBeOnTheScreen();

  // The first two activations succeed. This third one goes over the limit and shows the error.
  await letCodeLapse();
  await app.press('Re-activate');
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
  await app.press('Try again later');
  expect(app.currentRoute()?.name).toBe('DEALS_LIST');
});

// Restaurant 1003 is closed at 05:00 and open at 12:00. The offset in `now` below fixes both
// times, whatever the zone of the machine that runs the test.
test.each([
  ['05:00', true],
  ['12:00', false],
])('at %s, the button for the counter says that the restaurant is closed: %s', async (time, isClosed) => {
  const options = { signedIn: true, restaurant: '1003', now: `2026-06-10T${time}:00-05:00` };
  await openScreen('DEAL_DETAILS', { id: 'in-store' }, options);
  const reasons = screen.queryAllByText('In-store redemption is not available at this location right now.');
  expect(reasons).toHaveLength(isClosed ? 1 : 0);
  expect(screen.getByTestId('redeemInStoreButton')).toHaveProp(
    'accessibilityState',
    expect.objectContaining({ disabled: isClosed }),
  );
});

test('a code counts down from its full time on a phone whose clock is 20 minutes fast', async () => {
  const app = await openScreen('DEAL_DETAILS', { id: 'in-store' }, MEMBER);
  // A code lasts about 15 minutes. Compared directly with a clock that is 20 minutes fast, it
  // would have ended 5 minutes ago, and the page would never show it as active.
  jest.setSystemTime(Date.now() + 20 * 60_000);
  await app.press('Redeem in-store');

  expect(screen.getByText('Activated in-store')).toBeOnTheScreen();
  // Accepts 14 as well as 15 minutes, because a second can pass between the press and this check.
  expect(screen.getByText(/^1[45]:\d\d$/)).toBeOnTheScreen();
});

test('a code that comes as a number is asked for once, and shown', async () => {
  // The id depends on the form of answers that `before` selects, so the sandbox is asked for it.
  const app = await openScreen('DEAL_DETAILS', ({ sandbox }) => ({ id: sandbox.answers.idInApp('in-store') }), {
    ...MEMBER,
    before: ({ answers }) => answers.setOther(true),
  });
  await app.press('Redeem in-store');

  // Eight digits in four pairs, such as "12 34 56 78".
  expect(screen.getByText(/^(\d\d ){3}\d\d$/)).toBeOnTheScreen();
  expect(app.sandbox.requests(CODE_REQUEST)).toHaveLength(1);
});

test('the customer is asked before a deal moves between the bag and the counter, or takes the code of another', async () => {
  // Starts with the deal in the bag, then goes through the three questions: bag to counter, one
  // code for another, and counter to bag. After each answer, the deal must be in just one of the
  // two places.
  const app = await openScreen(
    'DEAL_DETAILS',
    { id: 'amount-off' },
    { ...MEMBER, arrange: (app) => app.redeem('amount-off') },
  );
  await app.press('Redeem in-store');
  expect(screen.getByText('Redeem In-Store?')).toBeOnTheScreen();
  await app.press('Confirm');
  expect([dealsInBag(app), codeOf(app)?.offerCode]).toEqual([[], 'mervos-alex-amount-off']);

  await app.open('DEAL_DETAILS', { id: 'percent-off' });
  await app.press('Redeem in-store');
  await app.press('Swap');
  expect(codeOf(app)?.offerCode).toBe('mervos-alex-percent-off');

  await app.press('Redeem online');
  expect(screen.getByText('Redeem Online?')).toBeOnTheScreen();
  await app.press('Confirm');
  expect([dealsInBag(app), codeOf(app)]).toEqual([['percent-off'], undefined]);
});

test('the expired code of another deal is replaced without a question', async () => {
  const app = await openScreen('DEAL_DETAILS', { id: 'set-price' }, MEMBER);
  // Requests the code directly, because only the later visit to another deal's page is under test.
  await act(() => app.dispatch(app.endpoints.getOfferQrCode.initiate({ offerCode: 'mervos-alex-amount-off' })));
  app.setNow(Date.parse(codeOf(app)?.expirationDateTime ?? '') + 1000);

  await app.open('DEAL_DETAILS', { id: 'in-store' });
  await app.press('Redeem in-store');
  // The new code is there after a single press. A question would have left the old one in place
  // until it was answered.
  expect(codeOf(app)?.offerCode).toBe('mervos-alex-in-store');
});

test('a deal whose code runs at the counter is not redeemed from the bag without a question', async () => {
  const app = await openScreen(
    'DEAL_DETAILS',
    { id: 'set-price' },
    { ...MEMBER, arrange: (app) => app.add(BURGER.Mervos) },
  );
  await act(() => app.dispatch(app.endpoints.getOfferQrCode.initiate({ offerCode: 'mervos-alex-set-price' })));
  await app.open('BAG_SCREEN', undefined);
  await app.press('Apply Deal');
  expect(screen.getByText('Redeem Online?')).toBeOnTheScreen();
  // While the question is open, the bag and the code must both be unchanged.
  expect([dealsInBag(app), codeOf(app)?.offerCode]).toEqual([[], 'mervos-alex-set-price']);

  await app.press('Confirm');
  expect([dealsInBag(app), codeOf(app)]).toEqual([['set-price'], undefined]);

  // Create an in-store code for the applied deal. The order then uses the deal, so the app must delete the code.
  await act(() => app.dispatch(app.endpoints.getOfferQrCode.initiate({ offerCode: 'mervos-alex-set-price' })));
  await act(() => placeOrder(app));
  expect(codeOf(app)).toBeUndefined();
});

// Continues the title of the test above. Each dish begins its deal without completing it, and the
// bag suggests the rest in two ways: as a product to choose, or as a button.
test.each([
  { deal: 'get-free', dish: 'tall-order', suggestion: /^DealProductsSelectTouchableArea/ },
  { deal: 'get-same', dish: 'meadow-wrap', suggestion: 'Apply Deal' },
])('nor is $deal, which the bag has begun, and nothing is added before the answer', async (row) => {
  const app = await openScreen('BAG_SCREEN', undefined, {
    ...MEMBER,
    before: ({ offers }) => offers.set('MERVOS', 'alex@example.com', [row.deal]),
    arrange: (app) => app.add(row.dish),
  });
  await act(() => app.dispatch(app.endpoints.getOfferQrCode.initiate({ offerCode: `mervos-alex-${row.deal}` })));
  // Read before the press, to show that the suggested dish doesn't slip into the bag while the
  // question is open.
  const lines = app.lines();

  await app.press(row.suggestion);
  expect(screen.getByText('Redeem Online?')).toBeOnTheScreen();
  expect(app.lines()).toEqual(lines);
});

test('a Nobix reward cannot be redeemed beside a promo code, and an unknown one closes its page', async () => {
  const app = await openScreen(
    'DEAL_DETAILS',
    { id: 'set-price' },
    {
      ...MEMBER,
      brand: 'Nobix',
      stack: 'ROOT_DEALS_STACK',
      arrange: (app) => applyPromoCode(app, 'SAVE10'),
    },
  );
  expect(screen.getByTestId(/redeemDealButton/)).toBeDisabled();
  expect(screen.getByText(/first remove the promo code/)).toBeOnTheScreen();

  // Removes the promo code through the store. The open page must enable its button without being
  // opened again.
  await act(async () => app.dispatch(app.slices.bag.actions.clearOffersAction()));
  expect(screen.getByText('Redeem Reward')).toBeEnabled();
  expect(screen.queryByText(/first remove the promo code/)).toBeNull();
  await act(async () => app.redeem('set-price'));
  expect(screen.getByText('Added to bag')).toBeOnTheScreen();

  await app.open('DEAL_DETAILS', { id: 'unknown' }, 'ROOT_DEALS_STACK');
  // Only the tabs remain, so the whole deals stack has closed and not just this page.
  await eventually(() => expect(app.rootRoutes()).toEqual(['APP_TABS']));
});

// `price` is the total for two of the product, not for one.
test.each([
  { id: 'set-price', page: 'SINGLE_PRODUCT_DETAILS', price: '7.99' },
  { id: 'combo', page: 'COMBO_PRODUCT_DETAILS', price: '7.74' },
])(
  'the deal $id opens its one product in the menu, at the price that two of them are charged',
  async ({ id, page, price }) => {
    const app = await openScreen('DEAL_DETAILS', { id }, MEMBER);
    await app.press('Redeem online');
    expect(app.currentRoute()?.name).toBe(page);

    await app.press('Increase quantity');
    // The quantity is now 2, so for 'set-price' the button must contain $7.99. Other text on the
    // button is allowed.
    expect(screen.getByTestId(/^PDP Add to Bag/)).toHaveTextContent(`$${price}`, { exact: false });
    await app.press('Add to Bag');

    expect(app.currentRoute()?.name).toBe('MENU');
    const { data } = await act(() => priceBag(app));
    // The price excludes tax, so tax is taken off the total. `toBeCloseTo` tolerates the rounding
    // error of the subtraction, and a missing response gives 0 and fails.
    expect((data?.total ?? 0) - (data?.tax ?? 0)).toBeCloseTo(Number(price));
  },
);

test.each([
  { brand: 'Mervos', list: 'DEALS_LIST', stack: undefined },
  { brand: 'Nobix', list: 'USER_REWARDS', stack: 'ROOT_DEALS_STACK' },
] as const)('$brand offers no deal that starts tomorrow, but its own page says when it does', async (row) => {
  const { brand, list, stack } = row;
  const app = await openScreen(list, undefined, {
    ...MEMBER,
    brand,
    arrange: ({ add }) => add(BURGER[brand]),
    before: ({ offers }) => offers.change(SANDBOX_BRAND_IDS[brand], 'alex@example.com', 'set-price', TOMORROW),
  });
  // The store knows the deal and its name, so its absence from the screens means that they leave
  // it out, not that it failed to load.
  const { name = '' } = app.read(app.select.user.offerById('set-price'));
  expect(screen.queryAllByText(name)).toEqual([]);
  await app.open('BAG_SCREEN', undefined);
  expect(screen.queryAllByText(name)).toEqual([]);

  await app.open('DEAL_DETAILS', { id: 'set-price' }, stack);
  expect(app.currentRoute()?.name).not.toBe('DEAL_DETAILS');
  // Midnight at the start of 11 June 2026, a Thursday, in the restaurant's time.
  expect(lastToast()).toBe('This offer can be used from Thursday, 12:00 AM.');
});

describe('at midnight, when a deal ends,', () => {
  // Keeps the timers that one test holds from affecting the next.
  afterEach(() => jest.restoreAllMocks());

  async function openLate(brand: 'Mervos' | 'Nobix', id: string) {
    // Must come before the app opens and starts its timers. At 23:50:00 the next minute is 60,000
    // ms away, which lies within these limits.
    const nextMinute = holdTimers('Timeout', 10_000, 60_100);
    const app = await openScreen(
      'DEAL_DETAILS',
      { id },
      {
        ...MEMBER,
        brand,
        stack: brand === 'Nobix' ? 'ROOT_DEALS_STACK' : undefined,
        now: '2026-06-10T23:50:00-05:00',
        // 04:59:59 UTC is 23:59:59 on 10 June at -05:00, the last second of the day.
        before: ({ offers }) =>
          offers.change(brand === 'Nobix' ? 'NOBIX' : 'MERVOS', 'alex@example.com', id, {
            endDateTime: '2026-06-11T04:59:59Z',
            displayExpirationDate: '06/10/2026',
          }),
      },
    );
    async function passMidnight() {
      // The clock must move first, because the timer's callback reads the time when it runs. It is
      // then 11 seconds after the deal's end.
      app.setNow('2026-06-11T00:00:10-05:00');
      await act(() => nextMinute());
      await app.idle();
    }
    return { ...app, passMidnight };
  }

  test.each([
    { brand: 'Mervos', id: 'set-price', opened: 'DEAL_DETAILS' },
    { brand: 'Mervos', id: 'pair', opened: 'REDEEM_DEAL' },
    { brand: 'Nobix', id: 'set-price', opened: 'DEAL_DETAILS' },
    { brand: 'Nobix', id: 'set-price', opened: 'REDEEM_DEAL' },
  ] as const)('$brand says so as $opened closes', async ({ brand, id, opened }) => {
    const app = await openLate(brand, id);
    // The redemption page is reached through the details page, whose button has another text at
    // each brand.
    if (opened === 'REDEEM_DEAL') await app.press(brand === 'Nobix' ? 'Redeem Reward' : 'Redeem online');
    expect(app.currentRoute()?.name).toBe(opened);
    const { name } = app.read(app.select.user.offerById(id));

    await app.passMidnight();
    await eventually(() => expect(app.currentRoute()?.name).not.toBe(opened));
    expect(phone.toasts.map(({ text1 }) => text1)).toContain(`${name} has ended or was already used.`);
  });

  test('its code runs on, also in the list', async () => {
    const app = await openLate('Mervos', 'amount-off');
    // The code starts 30 seconds before the deal ends and so outlasts it by many minutes.
    app.setNow('2026-06-10T23:59:30-05:00');
    await app.press('Redeem in-store');
    await app.passMidnight();
    expect(screen.getByText('Activated in-store')).toBeOnTheScreen();

    // Visiting the list must not drop the code, although the deal itself has ended.
    await app.open('DEALS_LIST', undefined);
    expect(codeOf(app)).toBeTruthy();
    await app.open('DEAL_DETAILS', { id: 'amount-off' });
    expect(screen.getByText('Activated in-store')).toBeOnTheScreen();
  });

  test.each([
    { brand: 'Mervos', page: 'BAG_SCREEN', name: '$3 Hearth Classic' },
    { brand: 'Nobix', page: 'BAG_SCREEN', name: '$3 Cruiser Burger' },
    { brand: 'Nobix', page: 'USER_REWARDS', name: '$3 Cruiser Burger' },
    { brand: 'ZAQ', page: 'USER_REWARDS', name: '$8 Rookie Burger' },
    { brand: 'ZAQ', page: 'YOUR_REWARDS_LIST', name: '$8 Rookie Burger' },
  ] as const)('it leaves $brand’s open $page by itself', async ({ brand, page, name }) => {
    // At 23:59:10 the next minute is 50,000 ms away, so the limits differ from those in
    // `openLate`.
    const nextMinute = holdTimers('Timeout', 40_000, 50_100);
    const before = ({ offers }: App['sandbox']) => {
      const end = { endDateTime: '2026-06-11T04:59:59Z', displayExpirationDate: '06/10/2026' };
      // Changes the deal at all three brands, so the rows need no mapping from brand to sandbox
      // id.
      for (const id of ['MERVOS', 'ZAQ', 'NOBIX'] as const) offers.change(id, 'alex@example.com', 'set-price', end);
    };
    const app = await openScreen(page, undefined, { ...MEMBER, brand, now: '2026-06-10T23:59:10-05:00', before });
    // Without this check, a page that never showed the deal would pass the test.
    expect(screen.queryAllByText(name).length).toBeGreaterThan(0);

    app.setNow('2026-06-11T00:00:10-05:00');
    // Nothing is pressed or opened again: the passing minute alone must remove the deal.
    await act(() => nextMinute());
    expect(screen.queryAllByText(name)).toHaveLength(0);
  });
});
