/*
 * Runs the checkout against a sandbox server and checks which pickup and delivery times customers
 * see and which time is sent with the order. A typical test opens the checkout with changed
 * restaurant data, presses visible labels, and then compares the order body that `placedOrder`
 * returns. Restaurant data must be changed in `before`, ahead of the first load, while later
 * changes of clock, delay or faults go through the opened app. Local times have the offset -05:00,
 * and the expected instants are in UTC.
 */
import type { StoreService } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import {
  BURGER,
  confirmAddress,
  eventsNamed,
  ORDER_SUBMIT_ROUTE,
  orderOutcome,
  pressPayByCard,
} from '../../../../testing/checkout';
import { holdTimers } from '../../../../testing/clock';
import { openCheckout, TALLY } from '../../../../testing/openCheckout';
import { openScreen } from '../../../../testing/openScreen';
import { eventually } from '../../../../testing/showApp';
import { aStoreOpen, THU, week } from '../../../../testing/storeHours';

/**
 * 10 June 2026, the day on which many of these tests take place, is a Wednesday. `LUNCH` therefore
 * applies on that day from 11:00 to 13:00, and its wide range of dates never gets in the way.
 */
const dayOfTheWeek = ['WEDNESDAY'];
const LUNCH = {
  Date: [{ dayOfTheWeek, value: '2000-01-01/2100-01-01' }],
  Time: [{ dayOfTheWeek, value: '11:00/13:00' }],
};

type Checkout = Awaited<ReturnType<typeof openCheckout>>;

/** Pays without the payment screens, and returns the order that the server has accepted. */
async function placedOrder(app: Checkout) {
  // The press and the wait for its outcome share one `act`, so the state updates in between are
  // flushed before the test goes on.
  await act(async () => {
    pressPayByCard(app);
    await orderOutcome(app);
  });
  await app.idle();
  // The last request counts, in case the app has submitted more than once. The status check makes
  // a refused order fail here, and not later as a puzzling difference between two bodies.
  const request = app.sandbox.requests(ORDER_SUBMIT_ROUTE).at(-1);
  expect(request?.status).toBe(200);
  return request?.body;
}

// The start of the chosen range is what gets ordered: 1:00 AM on Thursday at -05:00 is 06:00 UTC,
// and 12:30 PM on Wednesday is 17:30 UTC. The ranges are 15 minutes wide in the first two rows and
// 5 minutes in the last.
test.each([
  { brand: 'Mervos', day: 'Thursday', range: '1:00 AM - 1:15 AM', instant: '2026-06-11T06:00:00Z' },
  { brand: 'ZAQ', day: 'Thursday', range: '1:00 AM - 1:15 AM', instant: '2026-06-11T06:00:00Z' },
  { brand: 'Nobix', day: 'Today', range: '12:30 PM - 12:35 PM', instant: '2026-06-10T17:30:00Z' },
] as const)('a $brand pickup starts as ASAP, and is ordered for the scheduled time', async (row) => {
  // `as const` on the rows keeps `brand` a literal type, which `openCheckout` and the index into
  // `BURGER` can then check.
  const app = await openCheckout({ brand: row.brand });
  expect(screen.getByTestId('option-ASAP-container')).toBeChecked();

  await app.press('Schedule for later');
  await app.press(row.day);
  await app.press(row.range);
  await app.press('Confirm');

  // Confirming must move the selection away from ASAP on the screen as well as in the order, so
  // both are checked.
  expect(screen.getByTestId('option-ASAP-container')).not.toBeChecked();
  expect(screen.getByText(/You have scheduled a pickup time that is ~/)).toBeOnTheScreen();
  expect(await placedOrder(app)).toMatchObject({
    orderData: { isAsap: false, requestedDateTime: row.instant, products: [{ productId: BURGER[row.brand] }] },
  });
});

// The preparation crosses midnight: 23:50 plus 15 minutes is 00:05 on Thursday, although the order
// is placed on Wednesday. The promise is a wait in two rows and a time of day in the other.
test.each([
  { brand: 'Mervos', restaurant: '1003', promise: 'Ready ~15 minutes' },
  { brand: 'ZAQ', restaurant: '2003', promise: '12:15 AM' },
  { brand: 'Nobix', restaurant: '3003', promise: 'Ready ~15 minutes' },
] as const)(
  'just before midnight, a $brand restaurant that never closes is ordered from as it promises',
  async (row) => {
    // The listed hours end at 23:59, which leaves a gap of a minute before the next day. The flag
    // for 24-hour service marks the restaurant as open across that gap.
    const hours = week('00:00-23:59').map((day) => ({ ...day, isTwentyFourHourService: true }));
    const services = ['STORE', 'PICKUP', 'DRIVE_THROUGH', 'ORDER_AHEAD'].map((serviceType) => ({ serviceType }));
    // The clock stands ten minutes before midnight, so 15 minutes of preparation always end on the
    // next day.
    const app = await openCheckout({
      brand: row.brand,
      restaurant: row.restaurant,
      now: '2026-06-10T23:50:00-05:00',
      before: ({ catalog }) =>
        catalog.changeStore(row.restaurant, {
          locationHours: hours,
          services: services as StoreService[],
          // Some servers send the minutes as a string. Adding a minute to it would append a digit.
          additionalFeatures: { prepTime: '15' as unknown as number },
        }),
    });
    // The promise is read before the order is placed, because the checkout may be gone afterwards.
    expect(screen.getByTestId('option-ASAP-container')).toHaveTextContent(new RegExp(row.promise));
    // The clock goes on while the order is placed, so the exact minute can differ.
    const requestedDateTime = expect.stringMatching(/^2026-06-11T05:[01]/);
    // The pattern accepts 05:00 to 05:19 UTC, which is 00:00 to 00:19 at the restaurant. A time
    // that was still on Wednesday, or that lay an hour off, would fail.
    expect(await placedOrder(app)).toMatchObject({ orderData: { isAsap: true, requestedDateTime } });
  },
);

// The kitchen needs 10 minutes and the server adds a delay of 45, so the card has to promise about
// 55. The pattern also takes 54, because a minute may tick over while the screen loads.
test.each([
  { brand: 'Mervos', restaurant: '1001' },
  { brand: 'Nobix', restaurant: '3001' },
] as const)('a busy $brand kitchen promises what the price promises', async ({ brand, restaurant }) => {
  const app = await openCheckout({
    brand,
    before({ catalog, timeSlots }) {
      catalog.changeStore(restaurant, { additionalFeatures: { prepTime: 10 } });
      timeSlots.setDelay(45);
    },
  });
  expect(screen.getByTestId('option-ASAP-container')).toHaveTextContent(/Ready ~5[45] minutes/);

  // The delay ends on the server first, and then a new price is requested. The card must follow
  // down to the plain 10 minutes, or it would promise something else than the price does.
  app.sandbox.timeSlots.setDelay(0);
  await act(async () => void app.dispatch(app.slices.tally.actions.requestNewPrice()));
  await app.idle();
  expect(screen.getByTestId('option-ASAP-container')).toHaveTextContent(/Ready ~10 minutes/);
});

// Switching off later orders must disable just that one card. ASAP has to stay payable, and the
// customer must not be told that the restaurant is closed.
test('with later orders switched off, a Mervos pickup can still be paid for as soon as possible', async () => {
  const app = await openCheckout({ before: ({ flags }) => flags.setRemoteConfig({ showFutureOrder: false }) });

  expect(screen.queryByText(/closed during the selected date/)).toBeNull();
  expect(screen.getByTestId('option-Schedule for later-container')).toBeDisabled();
  expect(screen.getByRole('button', { name: /Pay with Everyday/ })).toBeEnabled();
  expect(await placedOrder(app)).toMatchObject({ orderData: { isAsap: true } });
});

// The sheet is opened half an hour before midnight, and the clock then jumps to 00:31 on Thursday.
// By then the chosen slot of 12:30 AM has begun, and the one of 12:45 AM is just 14 minutes away.
test('late in the day the sheet still has rows, and slots that run out in it leave and cannot be confirmed', async () => {
  const { press, setNow, read, select } = await openCheckout({ now: '2026-06-10T23:29:30-05:00' });
  await press('Schedule for later');
  await press('Thursday');
  await press('12:30 AM - 12:45 AM');

  // The clock moves while the sheet is open, so its rows are out of date until the app looks at
  // the time again. The next press is on such a row.
  setNow('2026-06-11T00:31:00-05:00');
  await press('12:45 AM - 1:00 AM');

  // The message alone would not be enough: Confirm must be disabled too, and the rows that start
  // between 12:00 and 12:59 AM must be gone.
  await eventually(() => screen.getByText('Time slot unavailable, please select another.'));
  expect(screen.getByTestId('Confirm')).toBeDisabled();
  expect(screen.queryByText(/^12:\d\d AM - /)).toBeNull();

  // The accessibility action closes the sheet without a swipe. Since nothing was confirmed, the
  // order must still be ASAP and must not have taken over the slot that was pressed.
  fireEvent(screen.getByTestId('storeListSwipableArea'), 'accessibilityAction');
  expect(screen.queryByTestId('ScheduleForLater')).toBeNull();
  expect(read(select.checkout.orderTime).status).toBe('asap');
});

// The restaurant closes at 22:00 and the clock jumps from 21:00 to 21:58. The brands of the first
// two rows can go on to Thursday, so their sheet stays open, while the last one offers today
// alone.
test.each([
  { brand: 'Mervos', restaurant: '1001', isForTodayOnly: false },
  { brand: 'ZAQ', restaurant: '2001', isForTodayOnly: false },
  { brand: 'Nobix', restaurant: '3001', isForTodayOnly: true },
] as const)('$brand says that the last time of tonight has passed while the sheet was open', async (row) => {
  const { locationHours, services } = aStoreOpen('10:00-22:00');
  // Timers are held before the checkout opens, so that those which it sets while opening are
  // caught as well. `nextMinute` then runs them by hand, and the test needn't wait a real minute.
  const nextMinute = holdTimers('Timeout', 10_000, 60_100);
  const app = await openCheckout({
    brand: row.brand,
    now: '2026-06-10T21:00:00-05:00',
    before: ({ catalog }) => catalog.changeStore(row.restaurant, { locationHours, services }),
  });
  await app.press('Schedule for later');
  expect(screen.getByTestId('Confirm')).toBeEnabled();

  app.setNow('2026-06-10T21:58:00-05:00');
  await act(() => nextMinute());
  // The real timers come back before `eventually` has to wait for the screen.
  jest.restoreAllMocks();
  // With no other day to turn to, the sheet closes by itself, and a toast has to explain why.
  if (row.isForTodayOnly) {
    await eventually(() => expect(screen.queryByTestId('ScheduleForLater')).toBeNull());
    expect(phone.toasts.at(-1)?.text1).toBe('No later times are left to select.');
    return;
  }
  // The day is used up, which is a different message from a single slot that has gone. Choosing
  // Thursday must clear it, because that day still has times.
  await eventually(() => screen.getByText(/No more times are left on this day/));
  expect(screen.queryByText(/Time slot unavailable/)).toBeNull();
  await app.press('Thursday');
  expect(screen.queryByText(/No more times are left on this day/)).toBeNull();
});

// The hint makes sense just if Thursday has hours right after midnight. Opening at 10:00 or being
// a holiday takes these hours away, so the hint must then be absent.
test.each([
  { thursday: 'is open all day and night', isHinted: true },
  { thursday: 'opens at 10:00', hours: { Thursday: '10:00-22:00' }, isHinted: false },
  { thursday: 'is a holiday', isHoliday: true, isHinted: false },
])('if Thursday $thursday, Wednesday points to its early morning hours: $isHinted', async (row) => {
  // The week is open around the clock, and `row.hours` replaces single days in it. Rows without
  // `hours` pass `undefined` and keep the full week.
  const { locationHours, services } = aStoreOpen(week('00:00-00:00', row.hours), {
    holiday: row.isHoliday ? [THU, ''] : undefined,
  });
  const app = await openCheckout({
    before: ({ catalog }) => catalog.changeStore('1001', { locationHours, services }),
  });
  await app.press('Schedule for later');
  expect(!!screen.queryByText('Select Thursday to see more early morning hours.')).toBe(row.isHinted);
});

// The times of the former restaurant must not remain selectable while those of the next one are
// loading. The response is held to keep the app in that state for as long as the test needs.
test('nothing can be scheduled before the new restaurant’s times have loaded', async () => {
  const app = await openCheckout({ brand: 'ZAQ' });
  // The fault is added after the checkout has opened, so the first restaurant loads normally. The
  // high `times` covers repeated requests as well.
  app.sandbox.faults.add('GET /order/PICKUP/timeslots', { isHeld: true, times: 99 });
  await act(async () => app.dispatch(app.core.changeOrderPlace({ store: app.sandbox.catalog.storeOf('ZAQ', '2002') })));
  // The test polls the state here and calls `app.idle()` after the release, because a held request
  // leaves the app with work that can't finish.
  await eventually(() => expect(app.read(app.select.checkout.times)).toHaveLength(1));
  expect(screen.getByRole('radio', { name: /Schedule for later/i })).toBeDisabled();

  app.sandbox.faults.release();
  await app.idle();
  await app.press('Schedule for later');
  expect(screen.getByTestId('Confirm')).toBeEnabled();
});

// Two requests for the times are open at once: the first is held, and the one from "Try again" is
// delayed far beyond the test. Releasing the first must be enough to go on, so a retry must not
// make the app ignore an earlier response.
test.each(['Mervos', 'ZAQ'] as const)(
  'while the times hang, %s says so, and whichever response comes first counts',
  async (brand) => {
    const SLOTS = 'GET /order/PICKUP/timeslots';
    const waitLong = holdTimers('Timeout', 5000);
    // The test starts in the bag, because the fault has to be in place before the checkout asks
    // for the times.
    const app = await openScreen('BAG_SCREEN', undefined, {
      brand,
      restaurant: true,
      signedIn: true,
      arrange: ({ add }) => add(BURGER[brand]),
    });
    const { faults } = app.sandbox;
    const notices = () => screen.queryAllByText('Pickup times are taking longer than usual.');
    const isLoaderShown = () => screen.queryAllByRole('progressbar', { name: 'Loading' }).length > 0;
    faults.add(SLOTS, { isHeld: true });
    await app.user.press(screen.getByTestId('CheckoutButton'));
    await eventually(() => expect(app.currentRoute()?.name).toBe('CHECKOUT'));
    // The notice must wait for the long timer; a normal load shouldn't show it. Once it appears,
    // it replaces the loader.
    expect(notices()).toHaveLength(0);
    await act(() => waitLong());
    expect(notices()).toHaveLength(2);
    expect(isLoaderShown()).toBe(false);
    expect(payButton()).toBeDisabled();

    // The delay of 1,000,000 ms is about 17 minutes, so this second response can't be the one that
    // clears the notice below.
    faults.add(SLOTS, { delayMs: 1_000_000 });
    // `getAllByText` throws if it finds nothing, so the fallback is never pressed. It just gives
    // the index access a defined type.
    await app.user.press(screen.getAllByText('Try again')[0] ?? screen.root);
    expect(notices()).toHaveLength(2);
    // The link disappears while the retry is running, which prevents a pile of requests, and it
    // returns after another long wait.
    expect(screen.queryByText('Try again')).toBeNull();
    await act(() => waitLong());
    expect(screen.getAllByText('Try again')).toHaveLength(2);
    jest.restoreAllMocks();

    // The price is held after the release of the times, not before it, or the same release would
    // let it through. This separates the two waits: the notice goes, and the loader shows while
    // the price is pending.
    faults.release();
    faults.add(TALLY, { isHeld: true });
    await eventually(() => expect(notices()).toHaveLength(0));
    expect(isLoaderShown()).toBe(true);
    faults.release();
    await eventually(() => expect(payButton()).toBeEnabled());
    // One request proves that neither the wait nor the retry has asked for the price an extra
    // time.
    expect(app.sandbox.requests(TALLY)).toHaveLength(1);

    // Now the connection breaks, and `times: 9` makes repeated attempts fail too. The message must
    // say that no order has been placed yet, and must not sound as if an order had failed.
    faults.add(SLOTS, { breakOff: 'before', times: 9 });
    await act(async () => void app.dispatch(app.slices.tally.actions.requestNewPrice()));
    await eventually(() => screen.getByText(/could not connect. Your order has not been placed yet/));
    expect(screen.queryByText(/was not placed/)).toBeNull();
  },
);

// A delivery doesn't need the pickup times, so requests that hang for these must not block its
// price.
test.each(['Mervos', 'ZAQ'] as const)(
  'a %s customer who changes to delivery gets its price even if the pickup times still hang',
  async (brand) => {
    const app = await openScreen('BAG_SCREEN', undefined, {
      brand,
      restaurant: true,
      arrange: ({ add }) => add(BURGER[brand]),
    });
    // Both routes are held, and neither is released until the delivery has become payable. The
    // release at the end lets the pending requests finish.
    for (const route of ['PICKUP', 'next']) app.sandbox.faults.add(`GET /order/${route}`, { isHeld: true, times: 9 });
    await app.user.press(screen.getByTestId('CheckoutButton'));
    await eventually(() => expect(app.read(app.select.tally.isWaitingForTimes)).toBe(true));
    await act(async () => void confirmAddress(app));
    await eventually(() => expect(app.read(app.select.tally.isPayable)).toBe(true));
    expect(app.read(app.select.user.isDelivery)).toBe(true);
    app.sandbox.faults.release();
  },
);

// The bundle is served until 13:00 and the chosen slot starts at 13:30. Confirming it has to lead
// to `BAG_CHANGES`, with the bundle listed as unavailable and a message about the period.
test('a time at which a product is not served leads to the bag changes', async () => {
  const { press, currentRoute } = await openCheckout({
    brand: 'ZAQ',
    // One of the combo's menu categories is served all day, so the combo would stay available after lunch.
    before: ({ catalog }) => catalog.changeProduct('kickoff-bundle', { categoryIds: [] }),
    // The validity belongs to the item that is put into the bag, whereas the change in `before` is
    // made to the product in the catalog. Both are needed to make the bundle unavailable after
    // lunch.
    arrange: ({ add }) => add('kickoff-bundle', { categoryValidity: [LUNCH] }),
  });

  await press('Schedule for later');
  await press('1:30 PM - 1:45 PM');
  await press('Confirm');

  expect(currentRoute()).toMatchObject({
    name: 'BAG_CHANGES',
    params: { unavailableItemsIds: ['kickoff-bundle'], botMessage: expect.stringMatching(/specific period/) },
  });
});

// Deliveries are chosen by a single time and not by a range. 1:30 PM at -05:00 is 18:30 UTC, and
// `isAsap` must be false or the chosen time would contradict it.
test.each(['Mervos', 'ZAQ'] as const)('a %s delivery for later is not sent as ASAP', async (brand) => {
  const app = await openCheckout({ brand, isDelivery: true });

  await app.press('Delivery TimeField');
  await app.press('1:30 PM');

  expect(await placedOrder(app)).toMatchObject({
    orderData: { isAsap: false, requestedDateTime: '2026-06-10T18:30:00Z' },
  });
});

// 13 June 2026 is a Saturday, but at 00:30 Friday's hours still apply, because they run from 11:00
// to 01:00. The half hour that is left is too short for a delivery.
test('a ZAQ delivery that tonight comes too late for waits for the customer to choose a time', async () => {
  const late = [{ dayOfWeek: 'Friday' }, { dayOfWeek: 'Saturday' }].map((day) => ({
    ...day,
    openTime: '11:00',
    closeTime: '01:00',
  }));
  const app = await openCheckout({
    brand: 'ZAQ',
    isDelivery: true,
    now: '2026-06-13T00:30:00-05:00',
    // The hours are set on the restaurant and on each of its services, so that no service keeps
    // longer ones.
    before: ({ catalog }) => {
      const { services } = catalog.storeOf('ZAQ', '2001');
      const hours = services?.map((service) => ({ ...service, hours: late }));
      catalog.changeStore('2001', { locationHours: late, services: hours });
    },
  });
  // The app must neither fall back to ASAP nor propose 11:00 AM as if the customer had picked it.
  // Payment stays disabled until a time is pressed, and 11:00 AM is then sent as 16:00 UTC.
  expect(screen.getAllByText(/You have not selected a date and time/)).toHaveLength(2);
  expect(screen.queryByText(/ASAP|11:00 AM/)).toBeNull();
  expect(payButton()).toBeDisabled();

  await app.press('Delivery TimeField');
  await app.press('11:00 AM');
  expect(await placedOrder(app)).toMatchObject({
    orderData: { isAsap: false, requestedDateTime: '2026-06-13T16:00:00Z' },
  });
});

// Guests can't choose the hand-over, so the preset one must be both visible and part of the order
// body. The field for instructions is left out for them.
test("a Nobix guest's delivery shows its time and hand-over, and nothing of the restaurant's address", async () => {
  const app = await openCheckout({ brand: 'Nobix', signedIn: false, isDelivery: true });
  expect(app.read(app.select.order.orderBody).orderData.instructions).toEqual(['Leave at Door']);
  expect(screen.getByText('Leave at Door')).toBeOnTheScreen();
  expect(screen.getByText(/^77 West Madison Street/)).toBeOnTheScreen();
  expect(screen.queryByTestId('pickupReferencePoint')).toBeNull();
  expect(screen.getByTestId('option-ASAP-container')).toBeChecked();
  expect(screen.queryByLabelText(/DROPOFF INSTRUCTIONS/)).toBeNull();
});

// A note that was stored before the checkout opened must appear in the field, and a new one must
// replace it in the order.
test("a Nobix delivery shows the stored note, and carries the customer's hand-over and note", async () => {
  const app = await openCheckout({
    brand: 'Nobix',
    isDelivery: true,
    arrange: ({ dispatch, slices }) =>
      dispatch(slices.bag.actions.checkoutInputChange({ name: 'instructions', value: 'Ring twice' })),
  });
  expect(screen.getByTestId('option-Leave at Door-container')).toBeChecked();
  expect(screen.getByLabelText(/DROPOFF INSTRUCTIONS/)).toHaveDisplayValue('Ring twice');

  await app.press('Hand it to Me');
  await app.fill(/DROPOFF INSTRUCTIONS/, 'Third floor');

  expect(eventsNamed('location')).toContainEqual(expect.objectContaining({ location_engagement: 'Hand it to Me' }));
  // The hand-over and the note travel as one string in the list, with the hand-over first. Two
  // separate entries would fail this check.
  expect(await placedOrder(app)).toMatchObject({
    orderData: { instructions: [expect.stringMatching(/Hand it to Me.*Third floor/)] },
  });
});

/**
 * This constant is also used by tests further up. That works because their bodies run after the
 * whole module has been evaluated.
 */
const payButton = () => screen.getByRole('button', { name: /Pay with Everyday/ });

// The closure lasts from 10 June to noon on Sunday 14 June, and the clock stands at Friday 12
// June, 15:10. ASAP is therefore impossible, and the customer has to pick a time after the
// reopening, such as 12:15 PM, which is 17:15 UTC.
test.each([
  { brand: 'ZAQ', day: 'Sunday', instant: '2026-06-14T17:15:00Z' },
  { brand: 'Mervos', day: 'Sunday', instant: '2026-06-14T17:15:00Z' },
] as const)(
  'a $brand restaurant that is closed until $day is never ordered from without a chosen time',
  async (row) => {
    const closure = { temporaryCloseDate: '2026-06-10T10:00:00-05:00', reOpenDate: '2026-06-14T12:00:00-05:00' };
    const restaurant = row.brand === 'ZAQ' ? '2003' : '1003';
    const app = await openCheckout({
      brand: row.brand,
      restaurant,
      now: '2026-06-12T15:10:00-05:00',
      before: ({ catalog }) => catalog.changeStore(restaurant, { exceptions: [closure] }),
    });
    // Three things have to agree before a time is chosen: the ASAP card is disabled, the problem
    // is shown, and payment is blocked.
    expect(screen.getByTestId('option-ASAP-container')).toBeDisabled();
    expect(screen.getAllByText(/You have not selected a date and time/)).toHaveLength(2);
    expect(payButton()).toBeDisabled();

    await app.press('Schedule for later');
    await app.press(row.day);
    await app.press('12:15 PM - 12:30 PM');
    await app.press('Confirm');

    expect(await placedOrder(app)).toMatchObject({ orderData: { isAsap: false, requestedDateTime: row.instant } });
  },
);

// 19:00 UTC is 14:00 at the restaurants. The first one offers that time, and the second closes at
// 13:00, so the same choice must survive the first change and be rejected after the second.
test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  'a scheduled %s time stays at the next restaurant that offers it, and one that does not says so',
  async (brand) => {
    const [open, closed] = { Mervos: ['1002', '1003'], ZAQ: ['2002', '2003'], Nobix: ['3002', '3003'] }[brand];
    const shut = [{ dayOfWeek: 'Wednesday', openTime: '06:00', closeTime: '13:00' }];
    const app = await openCheckout({
      brand,
      before: ({ catalog }) => {
        const services = catalog.storeOf(
          brand === 'Mervos' ? 'MERVOS' : brand === 'ZAQ' ? 'ZAQ' : 'NOBIX',
          closed ?? '',
        );
        // The services get the shorter hours too, because a service with its own longer hours
        // could still offer 14:00.
        const shorter = services.services?.map((service) => ({ ...service, hours: shut }));
        catalog.changeStore(closed ?? '', { locationHours: shut, services: shorter });
      },
    });
    const TWO = '2026-06-10T19:00:00.000Z';
    // The time is put straight into the state, since this test is about changing the restaurant
    // and not about the sheet.
    await act(async () => void app.dispatch(app.core.setFulfillmentTimeAction(TWO)));
    await app.idle();

    await act(() => app.pickRestaurant(open));
    await app.idle();
    expect(app.read(app.select.checkout.orderTime)).toMatchObject({ time: TWO, status: 'scheduled' });
    expect(screen.queryByText(/no longer available/)).toBeNull();

    await act(() => app.pickRestaurant(closed));
    await app.idle();
    expect(screen.getAllByText(/Previously selected Pickup time is no longer available/)).toHaveLength(2);
    expect(payButton()).toBeDisabled();

    // Switching to ASAP drops the former time, and the message about it must go as well.
    await app.press('ASAP');
    expect(screen.queryByText(/no longer available/)).toBeNull();
  },
);

// The clock jumps ahead after the checkout has opened. An ASAP time that was worked out on opening
// could by now lie in the past, so the accepted pickup time must be later than the new clock.
test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '"ASAP" at %s never runs out, also after an hour in checkout',
  async (brand) => {
    const app = await openCheckout({ brand });
    app.setNow('2026-06-10T13:00:30-05:00');
    expect(await placedOrder(app)).toMatchObject({ orderData: { isAsap: true } });
    const [{ pickupTime = '' } = {}] = app.sandbox.orders.placed();
    expect(Date.parse(pickupTime)).toBeGreaterThan(Date.parse('2026-06-10T13:00:30-05:00'));
  },
);

// These features contain no `prepTime`. The price request and the order must still both say ASAP,
// because a price for one kind of order doesn't fit the other.
test('a Mervos restaurant without a preparation time is priced and ordered from as soon as possible', async () => {
  const app = await openCheckout({
    before: ({ catalog }) => catalog.changeStore('1001', { additionalFeatures: { isOffline: false } }),
  });
  expect(screen.getByTestId('option-ASAP-container')).toBeChecked();
  expect(app.sandbox.requests(TALLY).at(-1)).toMatchObject({ body: { isAsap: true } });
  expect(await placedOrder(app)).toMatchObject({ orderData: { isAsap: true } });
});
