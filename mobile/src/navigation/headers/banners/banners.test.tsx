import { EServiceType } from '@corvane/core/domain';
import { phone } from '@corvane/platform/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { confirmAddress } from '../../../../testing/checkout';
import { mountHeader } from '../../../../testing/mountHeader';
import { renderOnScreen } from '../../../../testing/renderOnScreen';
import { type App, startApp } from '../../../../testing/startApp';
import { aStoreOpen, week } from '../../../../testing/storeHours';

type Visit = NonNullable<Parameters<typeof startApp>[0]>;
type Sandbox = App['sandbox'];

const NIGHT = '2026-06-10T04:00:00-05:00';
const LAST_MINUTES = '2026-06-10T21:45:00-05:00';

const BANNERS = {
  noOrderAhead: /^(Online order is not currently available|Order ahead is currently disabled)/,
  notNow: /^This restaurant is not taking orders/,
  futureOnly: /only accepting future orders/,
  notTonight: /no more orders for tonight, only future orders/,
  unavailable: /^Online ordering is temporarily unavailable/,
  timeLine: /^Today$/,
};

const shown = () => Object.entries(BANNERS).flatMap(([name, text]) => screen.queryAllByText(text).map(() => name));

const NEXT_TIME = 'GET /order/next-available-timeslot';
const withoutNextTime = ({ faults }: Sandbox) => faults.add(NEXT_TIME, { times: 9, status: 200, body: {} });
function withoutTimes(sandbox: Sandbox) {
  withoutNextTime(sandbox);
  sandbox.faults.add('GET /order/PICKUP/timeslots', { times: 9, status: 200, body: { PICKUP: { times: [] } } });
}

it.each<[string, Visit, string[]]>([
  ['no store', { brand: 'ZAQ' }, []],
  ['an open store', { brand: 'Mervos', restaurant: true }, []],
  ['an open store', { brand: 'Nobix', restaurant: true }, []],
  ['an open store', { brand: 'ZAQ', restaurant: true }, ['timeLine']],
  ['a store without orders ahead', { brand: 'Mervos', restaurant: '1008' }, ['noOrderAhead']],
  ['a store without orders ahead', { brand: 'ZAQ', restaurant: '2008' }, ['noOrderAhead']],
  ['a closed store', { brand: 'Mervos', restaurant: '1003', now: NIGHT }, ['futureOnly']],
  ['a store that closes soon', { brand: 'Mervos', restaurant: '1003', now: LAST_MINUTES }, ['notTonight']],
  ['an offline store', { brand: 'Mervos', restaurant: '1013' }, ['unavailable']],
  ['a closed store, signed in', { brand: 'ZAQ', restaurant: '2003', now: NIGHT, signedIn: true }, ['timeLine']],
  ['a store without orders ahead', { brand: 'Nobix', restaurant: '3008' }, ['noOrderAhead']],
  ['an offline store', { brand: 'Nobix', restaurant: '3013' }, ['notNow']],
  ['an offline store', { brand: 'ZAQ', restaurant: '2013' }, ['unavailable']],
  [
    'a store shut for now',
    { brand: 'Nobix', restaurant: true, before: (s) => s.catalog.closeStore('3001') },
    ['notNow'],
  ],
  ['no times', { brand: 'ZAQ', restaurant: true, before: withoutTimes }, ['unavailable']],
  ['no next time', { brand: 'ZAQ', restaurant: true, before: withoutNextTime }, ['unavailable']],
])('with %s (%j) the header shows %j', async (_, visit, banners) => {
  await mountHeader(await startApp(visit));
  expect(shown()).toEqual(banners);
});

it('Nobix shows a warning outside the working hours, but only if a store is chosen', async () => {
  const app = await startApp({ brand: 'Nobix', restaurant: '3003', now: NIGHT });
  const { perform } = await mountHeader(app);
  expect(shown()).toEqual(['notNow']);

  await perform(() => app.dispatch(app.core.resetSelectedStore()));
  expect(shown()).toEqual([]);
});

it('after the last delivery, Nobix says that the store doesn’t deliver now, and not that it never does', async () => {
  const { locationHours, services } = aStoreOpen('06:00-23:00', {
    services: [{ serviceType: EServiceType.DELIVERY, hours: week('10:00-21:00') }],
  });
  const app = await startApp({
    brand: 'Nobix',
    restaurant: true,
    now: '2026-06-10T21:30:00-05:00',
    before: ({ catalog }) => catalog.changeStore('3001', { locationHours, services }),
  });
  await confirmAddress(app);
  await mountHeader(app);
  expect(screen.getByText(/^This location doesn’t deliver right now/)).toBeOnTheScreen();
});

it('at night, Nobix offers no pickup at a store that has stopped delivering', async () => {
  const app = await startApp({ brand: 'Nobix', restaurant: true, now: NIGHT });
  await confirmAddress(app);
  const { locationHours, services } = aStoreOpen('06:00-23:00');
  const store = { ...app.read(app.select.user.store), storeId: '3001', locationHours, services };
  app.dispatch(app.core.pickStoreAction({ ...store, isDeliveryEnabled: false }));
  await mountHeader(app);
  expect(screen.getByText('This location is closed and takes no orders right now.')).toBeOnTheScreen();
});

it('the bag of Nobix shows an alert for an offline store, which can’t be dismissed', async () => {
  await mountHeader(await startApp({ brand: 'Nobix', restaurant: '3013' }), { host: 'BAG_STACK' });
  expect(shown()).toEqual(['unavailable']);
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});

it.each([
  ['Mervos', '1003'],
  ['ZAQ', '2003'],
  ['Nobix', '3003'],
] as const)('above the bag, %s says that a store is closed, without a phone number', async (brand, restaurant) => {
  const exceptions = [{ temporaryCloseDate: '2026-06-09T15:00:00-05:00', reOpenDate: '2026-07-01T12:00:00-05:00' }];
  const before = ({ catalog }: Sandbox) => catalog.changeStore(restaurant, { exceptions });
  await mountHeader(await startApp({ brand, restaurant, before }), { host: 'BAG_STACK' });
  expect(screen.getByText(/^This location is closed and takes no orders right now\.[^(]*$/)).toBeOnTheScreen();
  expect(shown()).toEqual([]);
});

it('for a delivery, ZAQ shows the time line without a next time slot, and its order type opens the store list', async () => {
  const app = await startApp({ brand: 'ZAQ', restaurant: true, before: withoutNextTime });
  await confirmAddress(app);
  const { perform, top } = await mountHeader(app);
  expect(shown()).toEqual(['timeLine']);

  await perform(() => fireEvent.press(screen.getByRole('button', { name: 'Delivery' })));
  expect(top()?.name).toBe('LOCATIONS_STACK');
});

it.each([
  ['Mervos', true, true, false],
  ['Nobix', false, true, true],
  ['ZAQ', true, false, false],
] as const)(
  '%s, an alert dismissible: %s, shown: %s, after "close": %s',
  async (brand, isDismissible, isShown, stays) => {
    const app = await startApp({ brand, before: ({ content }) => content.showAlert('Snow day', { isDismissible }) });
    await app.dispatch(app.endpoints.getAlertBanner.initiate(undefined));
    await mountHeader(app);
    expect(screen.queryByText('Snow day') !== null).toBe(isShown);

    for (const close of screen.queryAllByRole('button', { name: 'Close' }))
      await act(async () => fireEvent.press(close));
    expect(screen.queryByText('Snow day') !== null).toBe(stays);
  },
);

it('an alert that is closed on a later page is also closed in the header behind it', async () => {
  const app = await startApp({ before: ({ content }) => content.showAlert('Snow day', { isDismissible: true }) });
  await app.dispatch(app.endpoints.getAlertBanner.initiate(undefined));
  const { perform, navigation } = await mountHeader(app);
  await perform(() => navigation.navigate('SECOND'));

  await perform(() => fireEvent.press(screen.getByRole('button', { name: 'Close' })));
  expect(screen.queryByText('Snow day', { includeHiddenElements: true })).toBeNull();
});

describe('without times', () => {
  const withPhone = (brand: 'MERVOS' | 'ZAQ', id: string, number: string) => (sandbox: Sandbox) => {
    const { contactDetails } = sandbox.catalog.storeOf(brand, id);
    sandbox.catalog.changeStore(id, { contactDetails: { ...contactDetails, phone: number } });
    withoutTimes(sandbox);
  };

  it('ZAQ offers to call the store or to pick another', async () => {
    const app = await startApp({ brand: 'ZAQ', restaurant: true, before: withPhone('ZAQ', '2001', '3125550142') });
    const { perform, top } = await mountHeader(app);
    expect(screen.getByText(/store at \(312\) 555-0142 or select a different location\.$/)).toBeOnTheScreen();

    await perform(() => fireEvent.press(screen.getByText('(312) 555-0142')));
    expect(phone.openedUrls).toEqual(['tel:3125550142']);
    await perform(() => fireEvent.press(screen.getByText('select a different location')));
    expect(top()).toMatchObject({ name: 'LOCATIONS_STACK', params: { screen: 'LOCATIONS' } });
  });

  it.each([
    ['ZAQ', 'ZAQ', '2001', /at this location\. Please select a different location\.$/],
    ['Mervos', 'MERVOS', '1001', /^Online ordering is temporarily unavailable at this location\.$/],
  ] as const)(
    '%s shows a complete sentence for a store without a phone number',
    async (brand, brandId, id, sentence) => {
      const app = await startApp({ brand, restaurant: id, before: withPhone(brandId, id, '') });
      const { UnavailableTimeBanner } =
        jest.requireActual<typeof import('./UnavailableTimeBanner')>('./UnavailableTimeBanner');
      await renderOnScreen(app, <UnavailableTimeBanner />);
      expect(screen.getByText(sentence)).toBeOnTheScreen();
    },
  );
});
