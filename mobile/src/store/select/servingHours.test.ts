import { anOrder } from '@corvane/core/testing';
import { BURGER, confirmAddress, priceBag } from '../../../testing/checkout';
import { renderHookOnScreen } from '../../../testing/renderOnScreen';
import { type App, startApp } from '../../../testing/startApp';
import { fromChicagoTime, THU, WED } from '../../../testing/storeHours';

const at = (time: string) => `2026-06-10T${time}:00-05:00`;

const RESTAURANT = { Mervos: '1001', ZAQ: '2001', Nobix: '3001' };

/** For each brand, a dish that is only served during a part of the day, and its category. */
const DISHES = {
  Mervos: { productId: 'early-bird-croissant', category: 'Morning Croissants' },
  ZAQ: { productId: 'time-out-salad', category: 'Lunch Break' },
  Nobix: { productId: 'sunrise-burrito', category: 'Breakfast' },
};

const categoryNamed = ({ read, select }: App, name: string) =>
  read(select.menu.menuList).find(({ categoryName }) => categoryName === name);

/** The ways in which a dish gets into the bag. Only a line from the menu knows the serving hours of its category. */
const WAYS: Record<string, (app: App) => unknown> = {
  'the menu': (app) => {
    const { productId, category } = DISHES[app.brand];
    app.add(productId, { categoryValidity: hoursOf(app, category) });
  },
  'a page that a link opened': (app) => app.add(DISHES[app.brand].productId),
  favorites: (app) => app.add(DISHES[app.brand].productId, { categoryValidity: [], listName: 'favorites' }),
  'an old order': async (app) => {
    const items = [{ lineItemId: 101, productId: DISHES[app.brand].productId, price: 1, quantity: 1 }];
    const { useReorder } = jest.requireActual<typeof import('../../hooks/orders/useReorder')>(
      '../../hooks/orders/useReorder',
    );
    const { result, perform } = await renderHookOnScreen(app, () => useReorder('completedCard'));
    await perform(() => result.current(anOrder({ items })));
  },
};

const hoursOf = ({ read, select }: App, name: string) =>
  read(select.menu.categories).find(({ categoryName }) => categoryName === name)?.validityIntervals;

/** A restaurant that doesn't tell its preparation time. */
const NO_PREPARATION_TIME = { additionalFeatures: {} };

test.each`
  brand       | way           | store                  | served                                           | notServed
  ${'Mervos'} | ${'PICKUP'}   | ${{}}                  | ${['09:30', '10:07', '10:16', '10:18']}          | ${['10:20', '10:57']}
  ${'Mervos'} | ${'PICKUP'}   | ${NO_PREPARATION_TIME} | ${['09:30', '10:04']}                            | ${['10:20', '10:28']}
  ${'Mervos'} | ${'DELIVERY'} | ${{}}                  | ${['09:30', '09:41', '09:53']}                   | ${['09:55', '10:07', '10:16', '10:57']}
  ${'ZAQ'}    | ${'PICKUP'}   | ${{}}                  | ${['10:57']}                                     | ${['09:30', '10:07', '10:16']}
  ${'ZAQ'}    | ${'DELIVERY'} | ${{}}                  | ${['10:07', '10:16', '10:57']}                   | ${['09:30']}
  ${'Nobix'}  | ${'PICKUP'}   | ${{}}                  | ${['09:30', '10:07', '10:16', '10:53']}          | ${['10:55', '10:57']}
  ${'Nobix'}  | ${'PICKUP'}   | ${NO_PREPARATION_TIME} | ${['09:30', '10:48']}                            | ${['10:52', '10:57']}
  ${'Nobix'}  | ${'DELIVERY'} | ${{}}                  | ${['09:30', '10:07', '10:16', '10:20', '10:28']} | ${['10:30', '10:57']}
`('$brand offers for $way at $store exactly what it can hand over in time', async (row) => {
  const { brand, way, store, served, notServed } = row;
  const app = await startApp({
    brand,
    restaurant: true,
    now: at('09:00'),
    before: ({ catalog }) => catalog.changeStore(RESTAURANT[brand as App['brand']], store),
  });
  if (way === 'DELIVERY') await confirmAddress(app);
  const { category, productId } = DISHES[app.brand];

  for (const time of [...served, ...notServed].sort()) {
    app.setNow(at(time));
    const isServed = served.includes(time);
    await priceBag(app);
    expect([time, !!categoryNamed(app, category)]).toEqual([time, isServed]);
    for (const [name, add] of Object.entries(WAYS)) {
      app.dispatch(app.slices.bag.actions.clearBag());
      await add(app);
      const { error } = await priceBag(app);
      const says = { app: app.read(app.select.bag.productIdsNotServedAtOrderTime), backEnd: error ? [productId] : [] };
      const expected = isServed ? [] : [productId];
      expect([time, name, says]).toEqual([time, name, { app: expected, backEnd: expected }]);
    }
  }
});

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)('%s serves a dish until midnight, and again at night', async (brand) => {
  const dayOfTheWeek = ['WEDNESDAY', 'THURSDAY'];
  const validityIntervals = ['11:00/00:00', '02:00/03:00'].map((value) => ({
    Date: [{ dayOfTheWeek, value: '2000-01-01/2100-01-01' }],
    Time: [{ dayOfTheWeek, value }],
  }));
  const app = await startApp({
    brand,
    restaurant: true,
    now: at('09:00'),
    before: ({ catalog }) => catalog.changeProduct(BURGER[brand], { validityIntervals }),
  });
  app.add(BURGER[brand]);
  for (const [time, isServed] of [
    [`${WED} 10:20`, false],
    [`${WED} 20:00`, true],
    [`${WED} 23:40`, true],
    [`${THU} 01:20`, false],
    [`${THU} 02:20`, true],
  ] as const) {
    app.setNow(fromChicagoTime(time));
    const { error } = await priceBag(app);
    const unserved = app.read(app.select.bag.productIdsNotServedAtOrderTime);
    expect([time, unserved.length === 0, !error]).toEqual([time, isServed, isServed]);
  }
});

test.each`
  brand       | productId              | list                    | during     | after
  ${'Mervos'} | ${'cherry-hand-pie'}   | ${'Morning Croissants'} | ${'09:30'} | ${'12:30'}
  ${'ZAQ'}    | ${'chicken-dumplings'} | ${'Lunch Break'}        | ${'13:00'} | ${'15:00'}
`('$brand sells $productId all day, even if it was added from "$list"', async (row) => {
  const { brand, productId, list, during, after } = row;
  const app = await startApp({ brand, restaurant: true, now: at(during) });
  const hours = hoursOf(app, list);
  expect(hours).toHaveLength(1);
  app.add(productId, { categoryValidity: hours });
  await priceBag(app);

  app.setNow(at(after));
  const { error } = await priceBag(app);
  expect([categoryNamed(app, list), app.read(app.select.bag.productIdsNotServedAtOrderTime), error]).toEqual([
    undefined,
    [],
    undefined,
  ]);
});
