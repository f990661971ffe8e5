/*
 * Runs the app against a sandbox back end and checks how the fulfillment time follows time slots,
 * the clock and the customer's choices, and which toasts and events result. Each test starts its
 * own app, dispatches actions and reads the outcome from the store, the sandbox's request log or
 * the fake phone. Where a result depends on a response, the test waits for `settled` first.
 */
import {
  ASAP,
  calcNextFulfillmentTimeAction,
  EPickUpOptions,
  selectNextAvailableFulfillmentTime,
  setFulfillmentTimeAction,
  setNextAvailableTimeslotAction,
} from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { eventsNamed } from '../../../../testing/checkout';
import { type App, startApp } from '../../../../testing/startApp';

/**
 * Uses the fixed offset -05:00, so '18:00' becomes 2026-06-10T23:00:00.000Z. The day needs two
 * digits to form a valid ISO date.
 */
const chicago = (time: string, day = 10) => new Date(`2026-06-${day}T${time}:00-05:00`).toISOString();
const chosenTime = ({ read, select }: App) => read(select.checkout.fulfillmentTime);
const slotsOf = ({ read, select }: App) => read(select.checkout.times());
const startZAQ = () => startApp({ brand: 'ZAQ', restaurant: true });

it('loads the time slots once for a picked restaurant and once at the next start, and takes the first', async () => {
  const app = await startApp();
  const slotCalls = () => app.sandbox.requests('GET /order/PICKUP/timeslots');
  expect(slotCalls()).toHaveLength(0);

  await app.pickRestaurant();
  expect(slotCalls()).toHaveLength(1);
  expect(chosenTime(app)).toBe(slotsOf(app)[0]);

  // The sandbox keeps counting across the restart, so a total of two means one more request.
  await app.restart();
  expect(slotCalls()).toHaveLength(2);
});

it('a closed Mervos restaurant starts with its second slot', async () => {
  const app = await startApp({ now: chicago('03:00'), restaurant: '1003' });
  // Compares instants, so two spellings of the same time still match.
  expect(Date.parse(chosenTime(app))).toBe(Date.parse(slotsOf(app)[1] ?? ''));
});

it.each(['Mervos', 'Nobix'] as const)('without slots, %s orders as soon as possible', async (brand) => {
  const app = await startApp({ brand, now: chicago('03:00') });
  // An explicit time goes in first, so that the test doesn't pass merely because the app started
  // with `ASAP`.
  app.dispatch(setFulfillmentTimeAction(chicago('18:00')));
  app.dispatch(calcNextFulfillmentTimeAction());
  expect(chosenTime(app)).toBe(ASAP);
});

describe('at ZAQ', () => {
  it('a time is kept on an open slot of its day, or else of today', async () => {
    const app = await startZAQ();
    const [first] = slotsOf(app);
    // The rows run in order on one app. 18:07 on the 11th is no slot, so that day's 00:00 is
    // expected; the 25th falls back to today's first slot. The repeated first row shows that a
    // valid time still works after a fallback.
    for (const [wished, given] of [
      [chicago('18:00'), chicago('18:00')],
      [chicago('18:07', 11), chicago('00:00', 11)],
      [chicago('18:00', 25), first],
      [chicago('18:00'), chicago('18:00')],
      [ASAP, first],
    ]) {
      // The expected times show that this option doesn't switch off the move to an open slot.
      app.dispatch(setFulfillmentTimeAction(wished ?? '', { shouldSkipTimeValidation: true }));
      expect(chosenTime(app)).toBe(given);
    }
  });

  // The numbers are indexes into the slots. In the first row, slot 1 is both the next slot and the
  // choice, so the choice moves to slot 0 with it. In the second row, slot 9 differs from the next
  // slot and stays.
  it.each([
    ['follows it when the earliest time was chosen', 1, 0],
    ['leaves a later choice alone', 9, 9],
  ])('when the next slot moves one earlier, the time %s', async (_, chosen, expected) => {
    const app = await startZAQ();
    const slots = slotsOf(app);
    app.dispatch(setNextAvailableTimeslotAction({ time: slots[1] ?? '' }));
    app.dispatch(setFulfillmentTimeAction(slots[chosen] ?? ''));

    app.dispatch(setNextAvailableTimeslotAction({ time: slots[0] ?? '' }));

    expect(chosenTime(app)).toBe(slots[expected]);
  });

  it.each(['answers', 'fails'])('a time that has passed moves on when the back end %s', async (outcome) => {
    const app = await startZAQ();
    app.setNow(chicago('13:05'));
    if (outcome === 'fails') app.sandbox.faults.add('GET /order/next-available-timeslot', { status: 400, times: 9 });

    app.dispatch(selectNextAvailableFulfillmentTime());
    await app.settled();

    const reported = app.read(app.select.checkout.nextAvailableTimeslot);
    // After a failure, the back end has reported no time, so the app has to find 13:15 itself.
    expect(chosenTime(app)).toBe(outcome === 'fails' ? chicago('13:15') : reported);
    // Text order equals time order for UTC strings of the same format, such as 18:15 after 18:05.
    // This also rules out a reported slot that has already passed.
    expect(chosenTime(app) > chicago('13:05')).toBe(true);
  });
});

it('announces another restaurant once its menu is there, but not the one that a start brings back', async () => {
  const app = await startApp({ restaurant: true });
  // Empties the shared array in place, so that toasts from the start don't count.
  phone.toasts.length = 0;

  app.dispatch(app.core.pickStoreAction(app.sandbox.catalog.storeOf('MERVOS', '1003')));
  expect(phone.toasts).toEqual([]);
  await app.settled();
  expect(phone.toasts).toHaveLength(1);

  const next = await app.restart();
  await next.pickRestaurant('1003');
  // Still the total since the array was emptied: neither the restart nor picking the same
  // restaurant again adds a toast.
  expect(phone.toasts).toHaveLength(1);
});

it('tells a Nobix customer of a changed time, unless asked not to, and reports the pickup option', async () => {
  const app = await startApp({ brand: 'Nobix' });
  app.dispatch(setFulfillmentTimeAction(chicago('17:00'), { shouldSkipTimeValidation: true }));
  app.dispatch(setFulfillmentTimeAction(chicago('18:00')));
  app.dispatch(setFulfillmentTimeAction(chicago('18:00')));
  app.dispatch(app.slices.checkout.actions.setOptionForPickUp(EPickUpOptions.STALL));
  app.dispatch(app.slices.checkout.actions.setOptionForPickUp());

  // `toMatchObject` also compares the length of arrays, so exactly one toast may appear for three
  // time changes. The first change asks for none, and the third repeats the time already chosen.
  expect(phone.toasts).toMatchObject([{ text1: 'Pickup details have been updated' }]);
  expect(eventsNamed('location_order_cta')).toMatchObject([{ action: 'Change Pickup' }]);
  expect(eventsNamed('location')).toHaveLength(1);
});
