import { getFirebaseConfig } from '@corvane/core';
import { NOON, startApp } from '../../../testing/startApp';

const FETCH = 'GET /remote-config';
const after = (minutes: number) => Date.parse(NOON) + minutes * 60_000;

test.each([
  ['ZAQ', true, false],
  ['Nobix', false, true],
] as const)('%s ignores a migration flag that says %s', async (brand, sent, stored) => {
  const { read, select } = await startApp({
    brand,
    before: ({ flags }) => flags.setRemoteConfig({ newOMSMigrationFlagEnabled: sent }),
  });

  expect(read(select.remoteConfig.newOMSMigrationFlagEnabled)).toBe(stored);
  expect(read(select.remoteConfig.enablePickupAndDeliveryButtons)).toBe(true);
});

test('stored flags are reused for four hours, also for choosing the API version', async () => {
  const first = await startApp({ before: ({ flags }) => flags.setRemoteConfig({ useV3: true }) });
  const app = await first.restart();
  await app.pickRestaurant();
  expect(app.sandbox.requests('GET /menu/unavailableMenuItems')[0]?.url).toMatch(/^\/api-v3/);

  app.sandbox.flags.setRemoteConfig({ showPromocode: false });
  app.setNow(after(239));
  app.dispatch(getFirebaseConfig());
  app.setNow(after(241));
  app.dispatch(getFirebaseConfig());
  await app.until((state) => !app.select.remoteConfig.showPromocode(state));
  expect(app.sandbox.requests(FETCH)).toHaveLength(2);
});

test('after a failed load, the requests continue, and a later attempt loads the flags', async () => {
  const { read, select, until, sandbox } = await startApp({
    brand: 'Nobix',
    before({ faults }) {
      faults.add(FETCH, { status: 503, times: 2 });
      faults.add(FETCH, { isHeld: true });
    },
  });
  expect(read(select.applicationConfig.loadedAt)).toBeDefined();
  expect(read(select.remoteConfig.loadedAt)).toBeUndefined();
  expect(read(select.remoteConfig.newOMSMigrationFlagEnabled)).toBe(true);

  sandbox.faults.release();
  await until(select.remoteConfig.loadedAt);
  expect(read(select.remoteConfig.showPromocode)).toBe(true);
  expect(sandbox.requests(FETCH)).toHaveLength(3);
});
