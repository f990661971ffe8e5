import { callsTo, phone } from '@corvane/platform/testing';
import { loadAs } from '../../../testing/loadAs';
import { aProductData, setSavedConsent, waitForAnalyticsEvents } from '../../testing/analytics';

type Analytics = typeof import('./index');
type Platform = typeof import('@corvane/platform');

/** Loads the app with every service. */
const start = (keys: Record<string, string> = {}) =>
  loadAs<[Analytics, Platform]>('Mervos', () => [require('./index'), require('@corvane/platform')], {
    PLATFORM_OS: 'ios',
    ...keys,
  });

const line = { productId: 'burger', price: 5, quantity: 1 };
const link = { deeplinkParams: { item_id: 'burger' } };

/** Calls everything that sends data to a service other than plain analytics. */
async function visit(app: Analytics, disableMParticle = false) {
  app.startFeedback();
  app.initializeQuantumMetric();
  const waitedFor = [
    app.sendQMEvent('decision'),
    app.mParticleLogin('c1', disableMParticle),
    app.mParticleEnrollment({ event: 'account_creation' }, disableMParticle),
    app.mParticleViewPDP({ item_id: 'burger', item_name: 'Burger', item_price: 5, quantity: 1, disableMParticle }),
    app.mParticleReorder([line], {}, { disableMParticle }),
    app.mParticleLogout(disableMParticle),
    app.logBranchRegistrationEvent({ user_id: 'c1', http_referrer: '' }),
    app.logBranchPurchaseEvent({ transaction_id: 7 }),
    app.logRadarPurchaseEvent({ orderTotal: 5 }),
  ];
  app.logLoginSuccess({ user_id: 'c1' });
  app.logViewHome(link);
  app.logViewItem(aProductData(), link);
  app.logAddToBag(aProductData(), link);
  app.logAddToBagEvent(line, { disableMParticle });
  app.logAddMultipleItemsToBag([line], { disableMParticle });
  app.logViewBag(link);
  app.logBeginCheckout({ disableMParticle }, {});
  app.logPurchase({}, 7, {}, {}, { orderId: 7, disableMParticle });
  await Promise.all(waitedFor);
  await waitForAnalyticsEvents();
}

const ADVERTISING = ['attribution', 'customerData', 'geofencing'];
const OBSERVING = ['feedback', 'sessionReplay'];
const reached = () => [...ADVERTISING, ...OBSERVING].filter((service) => callsTo(service).length > 0);

test.each([
  ['the record has no purposes', '{}', [...ADVERTISING, ...OBSERVING]],
  [
    'other purposes are refused',
    '{"purposes":{"personalization":false,"essential_services":false,"analytics":null}}',
    [...ADVERTISING, ...OBSERVING],
  ],
  ['advertising is refused', '{"purposes":{"behavioral_advertising":false,"analytics":true}}', OBSERVING],
  ['analytics is refused', '{"purposes":{"analytics":false}}', ADVERTISING],
  ['both are refused', '{"purposes":{"behavioral_advertising":false,"analytics":false}}', []],
  ['the record cannot be read', '{"purposes":', []],
])('the services reached when %s', async (_, record, services) => {
  phone.keyValues.set('consent', record);
  await visit(start()[0]);

  expect(reached()).toEqual(services);
  expect(callsTo('analytics', 'logEvent').map(([name]) => name)).toEqual([
    'login',
    'view_item',
    'add_to_cart',
    'begin_checkout',
    'purchase',
  ]);
});

test.each([
  ['nobody is asked', false, [...ADVERTISING, ...OBSERVING]],
  ['the customer is asked', true, []],
])('until the customer answers, nothing is sent before the flags have arrived: %s', async (_, isAsked, services) => {
  phone.keyValues.clear();
  const [app] = start();
  await visit(app);
  expect(reached()).toEqual([]);

  app.setAsksForConsent(isAsked);
  await waitForAnalyticsEvents();
  expect(reached()).toEqual(services);
});

test('a service that wasn’t allowed to start begins when the customer allows it later', async () => {
  phone.keyValues.clear();
  const [app] = start();
  app.setAsksForConsent(true);
  await visit(app);
  await app.saveConsent({ purposes: { analytics: false } });
  await waitForAnalyticsEvents();
  expect(reached()).toEqual([]);

  await app.saveConsent({ purposes: { analytics: true } });
  await waitForAnalyticsEvents();
  expect([callsTo('feedback', 'register'), callsTo('sessionReplay', 'start')]).toMatchObject([[{}], [{}]]);
});

test('a change of consent applies to the next event', async () => {
  const [app] = start();
  await app.sendQMEvent('before');
  setSavedConsent({ analytics: false });
  await app.sendQMEvent('refused');
  setSavedConsent({ analytics: true });
  await app.sendQMEvent('after');

  expect(callsTo('sessionReplay')).toEqual([
    [574, 'before'],
    [574, 'after'],
  ]);
});

test.each([
  ['the build has it off', { MPARTICLE_ENABLED: 'false' }, false, 'customerData'],
  ['the configuration has it off', {}, true, 'customerData'],
  ['the phone is an Android one', { PLATFORM_OS: 'android' }, false, 'geofencing'],
])('a service gets nothing in spite of consent if %s', async (_, keys, isDisabled, service) => {
  await visit(start(keys)[0], isDisabled);
  expect(reached()).toEqual([...ADVERTISING, ...OBSERVING].filter((other) => other !== service));
});

test.each([
  ['rejects', () => Promise.reject(new Error('down'))],
  [
    'throws',
    () => {
      throw new Error('down');
    },
  ],
])('the caller isn’t affected if every service %s', async (_, fail) => {
  const [app, { analytics, attribution, customerData, feedback, geofencing, sessionReplay }] = start();
  const failing = jest.fn(fail);
  for (const service of [analytics, attribution, customerData, feedback, geofencing, sessionReplay]) {
    Object.assign(service, Object.fromEntries(Object.keys(service).map((operation) => [operation, failing])));
  }

  await expect(visit(app)).resolves.toBeUndefined();
  await expect(app.getAppInstanceId()).resolves.toBeUndefined();
  expect(failing).toHaveBeenCalled();
});
