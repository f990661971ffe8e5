/*
 * Tests home through the whole running app, with a sandbox in place of the servers and `phone` in
 * place of the device. A test usually prepares content, orders, flags or faults in `before`, opens
 * home with `openScreen`, and then presses buttons as a customer would. It checks the visible
 * texts, the current route, the bag's lines, the recorded events and the number of requests. Where
 * the order of start, sign-in and faults matters, a test calls `startApp` and `showApp` itself.
 */
import { EOrderStatuses, EPickupTimeType } from '@corvane/core';
import { callsTo, phone } from '@corvane/platform/testing';
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { BURGER, eventsNamed, placeOrder } from '../../../testing/checkout';
import { openScreen } from '../../../testing/openScreen';
import { FIRST_ORDER_ID } from '../../../testing/orders';
import { eventually, showApp } from '../../../testing/showApp';
import { type AppOptions, startApp } from '../../../testing/startApp';

/**
 * Returns a function for the `before` option, so the flags are already set when home first reads
 * them.
 */
const withExperiments =
  (...flags: string[]): AppOptions['before'] =>
  (sandbox) => {
    for (const flag of flags) sandbox.flags.tryExperiment(flag);
  };

/**
 * `getAllByTestId` throws when nothing matches, so `screen.root` is never pressed; it only
 * satisfies the type of an indexed access.
 */
const pressFirst = (testID: string | RegExp, section?: string) =>
  fireEvent.press((section ? within(screen.getByTestId(section)) : screen).getAllByTestId(testID)[0] ?? screen.root);

/**
 * Searches the event as text, so the placement may be in any field, provided that it comes after
 * the word "Impression".
 */
const impressionsIn = (placement: string) =>
  eventsNamed('banner').filter((event) => JSON.stringify(event).match(`Impression.*${placement}`));

/**
 * A fixed moment, which is half an hour ahead only while the tests' clock stands at 17:00 UTC.
 */
const IN_HALF_AN_HOUR = '2026-06-10T17:30:00Z';

describe('marketing', () => {
  test('tiles report each impression once, and open their terms, details and targets', async () => {
    const app = await openScreen('HOME', undefined);
    expect(screen.getByTestId('Home - Start An Order')).toBeOnTheScreen();

    // Nothing is laid out in a test, so the events have to supply where the two slots end.
    fireEvent(screen.getByTestId('through upper slot'), 'layout', { nativeEvent: { layout: { height: 900 } } });
    fireEvent(screen.getByTestId('through lower slot'), 'layout', { nativeEvent: { layout: { height: 1800 } } });
    // The lower edge of the view moves to 750, 900 and 1000. It therefore reaches the upper slot's
    // end at 900 in two of the three events, but never the lower slot's at 1800.
    for (const y of [50, 200, 300]) {
      const nativeEvent = { contentOffset: { y }, layoutMeasurement: { height: 700 } };
      fireEvent.scroll(screen.getByTestId('HomeScroll'), { nativeEvent });
    }
    await app.idle();
    // The expected array also fixes the length, so a second report of the same tile would fail
    // here.
    expect(impressionsIn("What's New")).toMatchObject([{ banner_name: 'Hot Honey Chicken' }]);
    expect(impressionsIn('Explore More')).toEqual([]);

    pressFirst('View details', 'Whats New');
    await app.idle();
    expect(app.currentRoute()).toMatchObject({ name: 'LEGAL_MESSAGE', params: { legalMessage: /participating/ } });

    // No card has this id, so the page must not open and the terms stay in front.
    await app.open('OFFER_DETAILS', { cardId: 'gone' });
    expect(app.currentRoute()?.name).toBe('LEGAL_MESSAGE');
    await app.goBack();

    await app.press('View details');
    expect(app.currentRoute()?.name).toBe('OFFER_DETAILS');
    expect(screen.getByText('View Details')).toBeOnTheScreen();
    await app.press('offer-details-CTA-primary');
    // With only the tabs left at the root, the details page has closed and does not lie over the
    // menu.
    expect([app.rootRoutes(), app.currentRoute()?.name]).toEqual([['APP_TABS'], 'MENU']);
  });

  test('with the designs switched, a tile without terms has no link to an empty page', async () => {
    await openScreen('HOME', undefined, { brand: 'ZAQ', before: withExperiments('switch_marketing_tiles_flag') });
    // Skips the second card; the third is the one without terms.
    const [first, , withoutTerms] = screen.getAllByTestId('Explore More Card').map((card) => within(card));

    expect(first?.getByTestId('View details')).toBeOnTheScreen();
    expect(withoutTerms?.getByText('Dare Sudden Death')).toBeOnTheScreen();
    expect(withoutTerms?.queryByTestId('View details')).toBeNull();
  });

  test('content cards replace the tiles while the customer consents, and no longer', async () => {
    const app = await openScreen('HOME', undefined, { before: withExperiments('moengage_cards_flag') });
    // The cards arrive after home has opened, so the test has to wait for them.
    await eventually(() => screen.getByText('Member Week'));
    expect(screen.queryByText('Salted Caramel Shake')).toBeNull();

    await app.press('Learn More');
    expect(callsTo('messaging', 'cardClicked')).toEqual([['card-2', 3]]);
    expect(phone.openedUrls).toEqual([expect.stringMatching(/promos$/)]);

    // Counted before consent is withdrawn, to show at the end that no later fetch was made.
    const fetches = callsTo('messaging', 'fetchCards').length;
    jest.requireActual('@corvane/platform').consentService.showPreferences();
    await act(async () => phone.pressAlertButton('Reject Non-Essential'));
    expect(screen.queryByText('Member Week')).toBeNull();
    // Leaving home and returning gives it a fresh occasion to fetch cards, which it must not take.
    await app.open('BAG_SCREEN', undefined);
    await app.open('HOME', undefined);
    await eventually(() => screen.getByText('Salted Caramel Shake'));
    expect(callsTo('messaging', 'fetchCards')).toHaveLength(fetches);
  });

  test('content that fails to load can be asked for again', async () => {
    const app = await openScreen('HOME', undefined, {
      // Fails far more often than home should ask, so that only clearing the fault below lets the
      // content load.
      before: ({ faults }) => faults.add('GET /contentful/get-mobile-content-data', { status: 404, times: 99 }),
    });
    app.sandbox.faults.clear();
    // The pattern accepts either wording of the button.
    await app.press(/^(refresh|try again)$/i);
    await eventually(() => screen.getByTestId('Main Banner'));
  });
});

test('a top pick adds to the bag and leaves the row at its limit; the update banner stays dismissed', async () => {
  const app = await openScreen('HOME', undefined, {
    restaurant: true,
    before: withExperiments('soft_notification_flag'),
    // Starts one short of the limit: 19 in the bag and one press make the 20 at which the product
    // leaves the row.
    arrange: ({ add }) => add('hearth-classic', { quantity: 19 }),
  });
  await app.press('Hearth Classic - add to bag');
  // A single line shows that the press raised the quantity instead of adding a second line.
  expect(app.lines()).toEqual(['101: 20 hearth-classic']);
  expect(eventsNamed('cta_toppick')).toMatchObject([{ label: 'Hearth Classic', action: 'add' }]);
  expect(screen.queryByTestId('productName - Hearth Classic')).toBeNull();

  expect(screen.getByText('Update')).toBeOnTheScreen();
  // The added-to-bag notice has a "Close" button too.
  await app.press('updateBannerClose');
  // The banner checks for an update whenever home regains focus, so only a stored dismissal keeps
  // it hidden after this round trip.
  await app.open('MENU', undefined);
  await app.open('HOME', undefined);
  expect(screen.queryByText('Update')).toBeNull();
});

test('the crossed-out price of a Nobix combo in happy hour includes its side and its drink', async () => {
  const applicability = { price: 1, buyCount: 1, eligibleIds: [{ menuId: 'back-seat-wrap' }] };
  const app = await openScreen('HOME', undefined, {
    brand: 'Nobix',
    signedIn: true,
    restaurant: true,
    before: ({ offers }) => offers.change('NOBIX', 'alex@example.com', 'combo', { autoDiscount: true, applicability }),
  });
  // Reads the price from the store, so the test holds for other catalog prices too. The discount
  // is 1: a combo at $10.49 would show $9.49 as new and $10.49 as old.
  const { defaultPrice = 0 } = app.read(app.select.product.byId('back-seat-wrap'));
  expect(screen.getByTestId('AutoDiscounts - newPrice')).toHaveTextContent(`$${(defaultPrice - 1).toFixed(2)}`);
  expect(screen.getByTestId('AutoDiscounts - oldPrice')).toHaveTextContent(`$${defaultPrice.toFixed(2)}`);
});

describe('recent orders', () => {
  test('an order with a sold-out item cannot be reordered; another asks for a restaurant first', async () => {
    phone.permissions.location = 'granted';
    const app = await openScreen('HOME', undefined, {
      signedIn: true,
      // One of the customer's two orders contains this item, so below one card reports it and only
      // the other has a reorder button.
      before: ({ catalog }) => catalog.setUnavailable('apple-hand-pie'),
    });
    expect(screen.getAllByTestId('some items unavailable')).toHaveLength(1);
    expect(screen.getAllByTestId(/^recentOrdersButton/)).toHaveLength(1);

    // Calls the handler directly, because a test cannot pull the list down.
    await act(() => screen.getByTestId('HomeScroll').props.refreshControl.props.onRefresh());
    // Counts from the start of the app, so the two include the loading before the refresh.
    expect(app.sandbox.requests('').filter(({ route }) => /GET .*order/.test(route))).toHaveLength(2);

    await app.press(/^recentOrdersButton/);
    expect(app.currentRoute()).toMatchObject({ name: 'LOCATIONS', params: { isReordering: true } });
    // The bag stays empty until a restaurant is chosen, since the reorder has only been announced
    // to the next page.
    expect(app.lines()).toEqual([]);
  });

  test('at Mervos, an order that home has opened leads back there by the arrow, the phone’s Back and a swipe', async () => {
    const app = await openScreen('HOME', undefined, { signedIn: true, restaurant: true });
    // The stack navigator dispatches this action after the customer has swiped a page away.
    const swipe = () => act(async () => app.navigationRef.current?.dispatch(StackActions.pop()));

    // Each way out gets a freshly opened order and must end at home, not at the list of orders.
    for (const close of [() => app.press('Back'), app.goBack, swipe]) {
      await app.press(/^orderContainer/);
      expect(app.currentRoute()?.name).toMatch(/ORDER_DETAILS$/);
      await close();
      expect(app.currentRoute()?.name).toBe('HOME');
    }
    // Also shows that no order page was left behind in the tab's own stack.
    await app.press('orders tab');
    expect(app.currentRoute()?.name).toBe('ORDERS_SUMMARY');
  });

  test('an order has the date of its own time zone, and the experiment puts its disabled reorder last', async () => {
    await openScreen('HOME', undefined, {
      signedIn: 'sam@example.com',
      before({ flags, orders }) {
        const variables = { emphasize_reorder_button: true };
        flags.setExperiments({ emphasize_reorder_button: { enabled: true, variables } });
        // One line with quantity 3, so the "3 Items" below can only come from adding up
        // quantities, not from counting lines.
        const items = [{ lineItemId: 1, productId: 'mini-roast', price: 3, quantity: 3 }];
        // 21:30 at UTC−5 is already 02:30 on June 9 in UTC, so only the order's own offset gives
        // June 8.
        const evening = { created: '2026-06-08T21:30:00-05:00', items };
        orders.give('MERVOS', 'sam@example.com', { orderStatus: EOrderStatuses.FULFILLED, isMBDP: true, ...evening });
      },
    });
    const card = within(screen.getByTestId('RecentOrders - container'));
    expect(card.getByText('June 8, 2026')).toBeOnTheScreen();
    expect(card.getByText('3 Items')).toBeOnTheScreen();
    // The queries return elements in the order of the tree, so the last match is the button that
    // is shown last.
    expect(card.getAllByText(/^(View Details|Reorder)$/).at(-1)).toHaveTextContent('Reorder');
    expect(card.getByTestId(/^recentOrdersButton/)).toBeDisabled();
  });

  test.each([
    ['Mervos', 'MERVOS'],
    ['ZAQ', 'ZAQ'],
    ['Nobix', 'NOBIX'],
  ] as const)('%s says so once the restaurant has canceled an order', async (brand, id) => {
    // Declared out here because `before` creates the order, while the checks below need its id.
    let orderId = '';
    const app = await openScreen('HOME', undefined, {
      brand,
      signedIn: 'sam@example.com',
      restaurant: true,
      before({ orders }) {
        orders.setSpeed(0);
        [orderId = ''] = orders.give(id, 'sam@example.com');
      },
    });
    // A function, so that each check searches the current tree rather than an element from before
    // the update.
    const badge = () => within(screen.getByTestId(`dateOrderPlacement - ${orderId}`));
    expect(badge().getByText(/^Placed 12:00 PM$/)).toBeOnTheScreen();

    app.sandbox.orders.setStatus(orderId, EOrderStatuses.CANCELLED);
    // The new status exists only on the server so far. Sending the app to the background and back
    // makes it ask again.
    await act(async () => phone.setAppState('background'));
    await act(async () => phone.setAppState('active'));
    await app.idle();
    expect(badge().getByText(/Canceled$/)).toBeOnTheScreen();
  });

  test('home has no heading for them if none of the latest orders has items', async () => {
    const app = await openScreen('HOME', undefined, {
      signedIn: 'jo@example.com',
      before: ({ orders }) => orders.give('MERVOS', 'jo@example.com', { items: [] }),
    });
    // Proves that the order did load, so the heading is missing because of its empty list of
    // items.
    expect(app.read(app.select.order.list)).toHaveLength(1);
    expect(screen.queryByText('Recent Orders')).toBeNull();
  });

  test('Nobix offers the check-in of a fresh order, cancels it and orders it again', async () => {
    const order = { pickupTimeType: EPickupTimeType.FUTURE, fulfillment: { pickup: { pickupTime: IN_HALF_AN_HOUR } } };
    const app = await openScreen('HOME', undefined, {
      brand: 'Nobix',
      signedIn: 'sam@example.com',
      restaurant: true,
      before({ orders }) {
        orders.setSpeed(0);
        orders.give('NOBIX', 'sam@example.com', order);
      },
    });
    // Two separate buttons: one on the order's card and one in the footer.
    expect(screen.getByTestId('Check In Order')).toBeOnTheScreen();
    expect(screen.getByTestId('CheckInOrderButton')).toBeOnTheScreen();

    await app.press('Cancel Order');
    await app.press(/^yes/i);
    // Canceling happened on other pages, so the test returns to the tabs before it looks for the
    // footer's button.
    await app.open('APP_TABS', undefined);
    expect(screen.queryByTestId('CheckInOrderButton')).toBeNull();

    await app.press('Reorder');
    expect(app.currentRoute()?.name).toBe('BAG_SCREEN');
    expect(app.lines()).not.toEqual([]);
  });

  // The order for tomorrow is given last and is thus the newer one. Code that simply took the
  // latest order would open the wrong id.
  test('Nobix checks in the order that is due, and not a newer one for tomorrow', async () => {
    const dueAt = (pickupTime: string) => ({
      pickupTimeType: EPickupTimeType.FUTURE,
      fulfillment: { pickup: { pickupTime } },
    });
    const app = await openScreen('HOME', undefined, {
      brand: 'Nobix',
      signedIn: 'sam@example.com',
      before({ orders }) {
        orders.setSpeed(0);
        orders.give('NOBIX', 'sam@example.com', dueAt(IN_HALF_AN_HOUR));
        orders.give('NOBIX', 'sam@example.com', dueAt('2026-06-11T17:00:00Z'));
      },
    });
    // Both orders are listed, but only the one due in half an hour may offer its check-in.
    expect(screen.getAllByTestId('Check In Order')).toHaveLength(1);

    await app.press('CheckInOrderButton');
    expect(app.currentRoute()).toMatchObject({ name: 'USER_CHECKIN_WRAPPER', params: { orderId: FIRST_ORDER_ID } });
  });
});

test('the blocks under the favourites wait for their answer, even for a refusal', async () => {
  const app = await openScreen('HOME', undefined);
  // `isHeld` keeps the answer back until `release`, and the status then makes it a refusal. One
  // fault thus covers both the waiting and the failure.
  app.sandbox.faults.add('GET /customer/account/preferences/favorite/items', { isHeld: true, status: 400, times: 9 });
  phone.signInForm = { email: 'alex@example.com', password: 'sandbox' };
  pressFirst('Sign In');
  // Once the orders are visible, home has its signed-in content, so the missing block below is
  // really waiting.
  await eventually(() => screen.getByTestId('RecentOrders - container'));
  expect(screen.queryByTestId('Explore More')).toBeNull();

  app.sandbox.faults.release();
  await app.idle();
  expect(screen.getByTestId('Explore More')).toBeOnTheScreen();
});

test('a member without a first name is greeted without a stray comma', async () => {
  await openScreen('HOME', undefined, { signedIn: 'jo@example.com' });
  // A string has to match the whole text, so "Hi, !" would fail.
  expect(screen.getByText('Hi!')).toBeOnTheScreen();
});

test('ZAQ’s greeting names no points that nobody knows, and loads them at a press', async () => {
  // Starts the app without `openScreen`, because the fault must be in place before the sign-in
  // that loads the points.
  const run = await startApp({ brand: 'ZAQ' });
  run.sandbox.faults.add('GET /customer/account/rewards/loyaltyProfile', { status: 400, times: 99 });
  const app = await showApp(run);
  await app.started();
  await act(() => run.signIn('sam@example.com'));
  await app.idle();

  // By default, queries pass over elements hidden from accessibility. Without this option, the
  // checks for absence could succeed merely because the greeting is hidden.
  const hidden = { includeHiddenElements: true };
  expect(screen.getByText('WELCOME, Sam!', hidden)).toBeTruthy();
  expect(screen.queryByText(/pts$/, hidden)).toBeNull();
  // A failed request must also end the loading state, or the skeleton would stay for good.
  expect(screen.queryByTestId('tierBannerSkeleton', hidden)).toBeNull();

  run.sandbox.faults.clear();
  fireEvent.press(screen.getByText('Try again', hidden));
  await app.idle();
  expect(screen.getByText(/pts$/, hidden)).toBeTruthy();
});

test('ZAQ’s greeting asks for the points once after each order, when home comes to the front, and after a check-in', async () => {
  // The automatic check-in at the end of the test depends on the location.
  phone.permissions.location = 'granted';
  const app = await openScreen('HOME', undefined, { brand: 'ZAQ', signedIn: true, restaurant: true });
  const timesAsked = () => app.sandbox.requests('GET /customer/account/rewards/loyaltyProfile').length;
  // Later counts are compared with this one, so the requests made while opening home don't matter.
  const before = timesAsked();
  expect(screen.getByText('1,200 pts')).toBeOnTheScreen();

  await app.press('menu tab');
  app.add(BURGER.ZAQ);
  await act(() => placeOrder(app));
  // While another tab is in front, the order alone triggers no request.
  expect(timesAsked()).toBe(before);

  // Visits home twice after one order. The first visit loads the new points, and the second must
  // not ask again, hence `before + 1`.
  for (const tab of ['Home tab', 'menu tab', 'Home tab']) await app.press(tab);
  expect(screen.getByText('1,309 pts')).toBeOnTheScreen();
  expect(timesAsked()).toBe(before + 1);

  // When the customer returns to the app, an automatic check-in at the restaurant earns points.
  for (const state of ['background', 'active'] as const) await act(async () => phone.setAppState(state));
  await app.idle();
  // The check-in adds 10 to the 1,309 points that the order had led to.
  expect(screen.getByText('1,319 pts')).toBeOnTheScreen();
});

test('ZAQ’s greeting asks once at each visit of home while the points of an order fail to load', async () => {
  const app = await openScreen('HOME', undefined, { brand: 'ZAQ', signedIn: true, restaurant: true });
  const timesAsked = () => app.sandbox.requests('GET /customer/account/rewards/loyaltyProfile').length;
  await app.press('menu tab');
  app.add(BURGER.ZAQ);
  await act(() => placeOrder(app));
  const before = timesAsked();
  // Exactly two failures, one for each of the next two visits of home.
  app.sandbox.faults.add('GET /customer/account/rewards/loyaltyProfile', { status: 404, times: 2 });

  for (const tab of ['Home tab', 'menu tab', 'Home tab']) await app.press(tab);
  expect(screen.getByText('1,200 pts')).toBeOnTheScreen();
  // Both visits asked once and failed, so the old points stay on display instead of vanishing.
  expect(timesAsked()).toBe(before + 2);

  // The first of these two visits succeeds as the third request. The second finds nothing left to
  // load, so the count stops at `before + 3`.
  for (const tab of ['menu tab', 'Home tab', 'menu tab', 'Home tab']) await app.press(tab);
  expect(screen.getByText('1,309 pts')).toBeOnTheScreen();
  expect(timesAsked()).toBe(before + 3);
});

test('a ZAQ member without a tier reads of no progress and of no next status', async () => {
  const email = 'sam@example.com';
  await openScreen('HOME', undefined, {
    brand: 'ZAQ',
    signedIn: email,
    before: ({ points }) => points.change('ZAQ', email, { tier: 'none' }),
  });
  // Shows that the greeting has rendered, without which the missing banner would prove nothing.
  expect(screen.getByText('View Benefits')).toBeOnTheScreen();
  expect(screen.queryByTestId('tierBanner')).toBeNull();
});

test.each(['gray1', 'unknown', 'FFF'])(
  'white texts have a dark ground when the %s banner has no picture',
  async (name) => {
    // Has white text and no picture, so the ground alone must make the title readable. `FFF` would
    // put white on white.
    const homeMainBanner = { title: 'Pull up a chair', bannerTextColor: 'FFFFFF', backgroundColor: name };
    await openScreen('HOME', undefined, { before: ({ content }) => content.set({ homeMainBanner }) });
    // All three names end in the same dark color, whether the name is unusable or merely too
    // light.
    expect(screen.getByTestId('Main Banner')).toHaveStyle({ backgroundColor: '#981B32' });
  },
);

test('a banner whose texts and pictures are all taken out leaves no gap', async () => {
  // The fields are present but empty, which must count the same as if they were missing.
  const homeMainBanner = { title: '', backgroundImage: {}, bannerLogo: { uri: '' } };
  await openScreen('HOME', undefined, { before: ({ content }) => content.set({ homeMainBanner }) });
  expect(screen.queryByTestId('Main Banner')).toBeNull();
});

describe('the onboarding of Nobix', () => {
  // Returns only after the onboarding has opened and come to rest, so the tests can act on it at
  // once.
  async function startAnew() {
    const app = await showApp(await startApp({ brand: 'Nobix', signedIn: true }), { withOnboarding: true });
    await eventually(() => expect(app.currentRoute()?.name).toBe('HOME_ONBOARDING'));
    await app.idle();
    return app;
  }

  test('its close button ends it for good, with a welcome', async () => {
    const app = await startAnew();
    pressFirst('HomeOnboarding - Close Button');
    await eventually(() => screen.getByText('Welcome, Alex.'));
    expect(app.rootRoutes()).toEqual(['APP_TABS']);

    // A restart keeps what the app has stored, so this shows that the end of the onboarding was
    // saved and not just held in memory.
    const again = await showApp(await app.restart(), { withOnboarding: true });
    await again.started();
    expect(again.rootRoutes()).toEqual(['APP_TABS']);
  });

  test('it waits for the answer to the question about privacy', async () => {
    const run = await startApp({ brand: 'Nobix' });
    // Without a stored answer, the app asks about privacy at its start.
    phone.keyValues.delete('consent');
    const app = await showApp(run, { withOnboarding: true });
    await eventually(() => expect(phone.alerts).toMatchObject([{ title: 'Your privacy' }]));
    await app.started();
    // Checked once the app has started but before the answer, when the onboarding would otherwise
    // already be open.
    expect(app.rootRoutes()).toEqual(['APP_TABS']);

    await act(async () => phone.pressAlertButton('Reject Non-Essential'));
    await eventually(() => expect(app.currentRoute()?.name).toBe('HOME_ONBOARDING'));
  });

  test('it never opens when a link starts the app', async () => {
    // Has to be set before the app starts, because it is read as the link that launched it.
    phone.initialLink = 'nobix://open/orders';
    const app = await showApp(await startApp({ brand: 'Nobix', signedIn: true }), { withOnboarding: true });
    await eventually(() => expect(app.currentRoute()?.name).toBe('ORDERS_SUMMARY'));
    await app.idle();

    // The onboarding counts as shown although it never appeared, so it won't open at a later start
    // either. The next check rules out that it was opened and closed again unnoticed.
    expect(app.read(app.select.app.isOnboardingShown)).toBe(true);
    expect(app.actions.filter(app.slices.app.actions.setShowOnboarding.match)).toEqual([]);
  });

  // The first link leads to a page, while the second only names a restaurant; either must close
  // the onboarding.
  test.each(['nobix://open/orders', 'nobix://open?$locationId=3002'])('the link %s ends it', async (link) => {
    const app = await startAnew();
    await act(() => phone.openLink(link));
    await app.idle();

    expect(app.rootRoutes()).toEqual(['APP_TABS']);
    // The state may follow a little after the routes, so this check waits for it.
    await eventually(() =>
      expect(app.getState().app).toMatchObject({ showOnboarding: false, isOnboardingShown: true }),
    );
  });
});
