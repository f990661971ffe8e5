import { EPickUpOptions, setFulfillmentTimeAction } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { eventsNamed } from '../../../../testing/checkout';
import { holdTimers } from '../../../../testing/clock';
import { startApp } from '../../../../testing/startApp';

const chicago = (time: string, day = 10) => new Date(`2026-06-${day}T${time}:00-05:00`).toISOString();

it('loads the time slots once after a restaurant is picked, and once at the next start', async () => {
  const app = await startApp();
  const slotCalls = () => app.sandbox.requests('GET /order/PICKUP/timeslots');
  expect(slotCalls()).toHaveLength(0);

  await app.pickRestaurant();
  expect(slotCalls()).toHaveLength(1);

  await app.restart();
  expect(slotCalls()).toHaveLength(2);
});

it('reloads the time slots 16 minutes after the last response, while the app is in the foreground', async () => {
  const passTime = holdTimers('Timeout', 16 * 60_000);
  const app = await startApp({ restaurant: true });
  const slotCalls = () => app.sandbox.requests('GET /order/PICKUP/timeslots').length;

  await passTime();
  await app.settled();
  expect(slotCalls()).toBe(2);

  phone.setAppState('background');
  await passTime();
  await app.settled();
  expect(slotCalls()).toBe(2);
  jest.restoreAllMocks();
});

it('keeps a scheduled time for the next restaurant and the next start', async () => {
  const app = await startApp({ brand: 'Nobix', restaurant: true });
  app.dispatch(setFulfillmentTimeAction(chicago('18:00')));

  await app.pickRestaurant('3003');
  const next = await app.restart();

  expect(next.read(next.select.checkout.orderTime)).toMatchObject({ time: chicago('18:00'), status: 'scheduled' });
});

it('shows a toast for another restaurant when its menu has loaded, but not for the restored restaurant', async () => {
  const app = await startApp({ restaurant: true });
  phone.toasts.length = 0;

  app.dispatch(app.core.pickStoreAction(app.sandbox.catalog.storeOf('MERVOS', '1003')));
  expect(phone.toasts).toEqual([]);
  await app.settled();
  expect(phone.toasts).toHaveLength(1);

  const next = await app.restart();
  await next.pickRestaurant('1003');
  expect(phone.toasts).toHaveLength(1);
});

it('tells a Nobix customer that the time has changed, unless this is switched off, and reports the pickup option', async () => {
  const app = await startApp({ brand: 'Nobix' });
  app.dispatch(setFulfillmentTimeAction(chicago('17:00'), { shouldSkipTimeValidation: true }));
  app.dispatch(setFulfillmentTimeAction(chicago('18:00')));
  app.dispatch(setFulfillmentTimeAction(chicago('18:00')));
  app.dispatch(app.slices.checkout.actions.setOptionForPickUp(EPickUpOptions.STALL));
  app.dispatch(app.slices.checkout.actions.setOptionForPickUp());

  expect(phone.toasts).toMatchObject([{ text1: 'Pickup details have been updated' }]);
  expect(eventsNamed('location_order_cta')).toMatchObject([{ action: 'Change Pickup' }]);
  expect(eventsNamed('location')).toHaveLength(1);
});
