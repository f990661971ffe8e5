import { ELoginOptions } from '@corvane/core';
import { callsTo, phone } from '@corvane/platform/testing';
import { startApp } from '../../testing/startApp';
import { formatOrderHistory } from './formatOrderHistory';

test.each([
  ['Nobix', 'ios', 'MOBILE_IOS', 'OA_APP_IOS'],
  ['Nobix', 'android', 'MOBILE_ANDROID', 'OA_APP_ANDROID'],
  ['Mervos', 'ios', 'MOBILE', 'OA_APP_IOS'],
] as const)('%s on %s sells through %s', async (brand, PLATFORM_OS, channel, carrier) => {
  const { sandbox } = await startApp({ brand, keys: { PLATFORM_OS }, restaurant: true });

  expect(sandbox.requests('GET /menu/products')[0]?.headers).toMatchObject({
    'channel-id': channel,
    'corv-channel': carrier,
    brandid: brand.toUpperCase(),
  });
});

test.each([
  ['true', undefined],
  ['false', 403],
])('with bot defence switched to %s, a challenge ends with the error %s', async (PERIMETER_X_ENABLED, status) => {
  const { sandbox, dispatch, endpoints } = await startApp({ keys: { PERIMETER_X_ENABLED } });
  sandbox.faults.challenge();

  const { error } = await dispatch(endpoints.getStoreDetailsById.initiate({ locationId: '1001' }));

  expect(error && 'status' in error ? error.status : undefined).toBe(status);
});

test.each([
  ['Nobix', ['account_creation', 'login', 'account_creation', 'errors']],
  ['Mervos', ['login', 'errors']],
] as const)('%s reports a sign-up that the customer cancels', async (brand, events) => {
  const { dispatch, endpoints } = await startApp({ brand });
  phone.signInForm = undefined;

  await dispatch(endpoints.getAuth.initiate({ loginOption: ELoginOptions.SIGNUP, originalRoute: 'Home' }));

  expect(callsTo('analytics', 'logEvent').map(([name]) => name)).toEqual(events);
});

test.each([
  [105, 130, { totalPages: 7, page: 4 }],
  [0, 0, { totalPages: 0, page: -1 }],
])(
  'an order history in pages, with %i orders loaded of %i, returns the last loaded page',
  (length, totalElements, pages) => {
    const orders = Array.from({ length }, (_, index) => ({ orderId: String(index) }));

    expect(formatOrderHistory({ orders, totalElements })).toEqual({ orders, totalElements, ...pages });
  },
);
