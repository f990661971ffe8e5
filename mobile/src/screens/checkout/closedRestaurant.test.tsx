import { act, screen } from '@testing-library/react-native';
import { openCheckout } from '../../../testing/openCheckout';

const EVENING = '2026-06-10T22:45:00-05:00';
const NIGHT = '2026-06-10T23:30:00-05:00';
const UNTIL_JULY = [{ temporaryCloseDate: '2026-06-09T15:00:00-05:00', reOpenDate: '2026-07-01T12:00:00-05:00' }];

test('a Mervos restaurant that takes no orders for later is closed with its doors', async () => {
  await openCheckout({
    restaurant: '1003',
    now: EVENING,
    before: ({ flags }) => flags.setRemoteConfig({ showFutureOrder: false }),
  });
  expect(screen.getAllByText('This location is closed and takes no orders right now.')).toHaveLength(2);
});

test.each([
  ['Mervos', '1003', '2026-06-10T21:45:00-05:00'],
  ['ZAQ', '2003', '2026-06-10T23:45:00-05:00'],
] as const)('in its last minutes, a %s restaurant is not called closed', async (brand, restaurant, now) => {
  await openCheckout({ brand, restaurant, now });
  expect(screen.getByText(/takes no more orders for tonight, only future orders/)).toBeOnTheScreen();
  expect(screen.queryByText(/store is closed/)).toBeNull();
});

test.each`
  brand       | restaurant | now          | change                                         | reason
  ${'Nobix'}  | ${'3003'}  | ${EVENING}   | ${{}}                                          | ${/takes no more orders for tonight/}
  ${'Nobix'}  | ${'3003'}  | ${NIGHT}     | ${{}}                                          | ${/is closed/}
  ${'ZAQ'}    | ${'2003'}  | ${undefined} | ${{ exceptions: UNTIL_JULY }}                  | ${/is closed/}
  ${'Mervos'} | ${'1003'}  | ${undefined} | ${{ exceptions: UNTIL_JULY }}                  | ${/is closed/}
  ${'ZAQ'}    | ${'2003'}  | ${undefined} | ${{ additionalFeatures: { isOffline: true } }} | ${/is offline/}
  ${'Mervos'} | ${'1003'}  | ${undefined} | ${{ facilityStatus: 'TEMP_CLOSED' }}           | ${/is temporarily closed/}
`('checkout says that a $brand restaurant $reason, and leads to another one', async (row) => {
  const { brand, restaurant, now, change, reason } = row;
  const before: NonNullable<Parameters<typeof openCheckout>[0]>['before'] = ({ catalog }) =>
    catalog.changeStore(restaurant, change);
  const app = await openCheckout({ brand, restaurant, now, before });

  expect(screen.getAllByText(reason)[0]).toBeOnTheScreen();
  await app.press('Select a different location');

  expect(app.rootRoutes()).toContain('LOCATIONS_STACK');
});

test.each([
  ['Mervos', '1001', { additionalFeatures: { isOffline: true } }],
  ['ZAQ', '2001', { additionalFeatures: { isOffline: true } }],
  ['ZAQ', '2001', { orderAheadAvailable: false }],
  ['Nobix', '3001', { additionalFeatures: { isOffline: true } }],
] as const)(
  'a %s restaurant that stops online orders during checkout says so beside the pay buttons',
  async (brand, restaurant, change) => {
    const app = await openCheckout({ brand });
    app.sandbox.catalog.changeStore(restaurant, change);
    await act(async () => void app.dispatch(app.slices.tally.actions.cleanTallyResponse()));
    await app.idle();

    expect(screen.getAllByText(/^This location is offline/)).toHaveLength(2);
    expect(screen.queryByText(/closed during the selected date/)).toBeNull();
    await app.press('Select a different location');
    expect(app.rootRoutes()).toContain('LOCATIONS_STACK');
  },
);
