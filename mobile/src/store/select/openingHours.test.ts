import { EOrderOption, type StoreInfo } from '@corvane/core/domain';
import { type App, startApp } from '../../../testing/startApp';
import { aStoreOpen, chicago, FRI, THU, WED, week } from '../../../testing/storeHours';
import { appHooks, visitHook } from '../../../testing/visitScreen';

const RESTAURANT = { Mervos: '1001', ZAQ: '2001', Nobix: '3001' };

const BRAND_IDS = { Mervos: 'MERVOS', ZAQ: 'ZAQ', Nobix: 'NOBIX' } as const;
const PREP_MINUTES = 30;

const daytime = aStoreOpen('10:00-22:00');
const closesAtThree = aStoreOpen('10:00-22:00', { closure: [`${WED} 15:00`, `${FRI} 12:00`] });
const closesAtThreeUntilMorning = aStoreOpen('10:00-22:00', { closure: [`${WED} 15:00`, `${THU} 09:00`] });
const closedOverLunch = aStoreOpen('10:00-22:00', { closure: [`${WED} 12:00`, `${WED} 14:00`] });
const shortHoliday = aStoreOpen('10:00-20:00', { holiday: [WED, '12:00-18:00'] });
const longHoliday = aStoreOpen('10:00-20:00', { holiday: [WED, '08:00-23:00'] });
const neverCloses = aStoreOpen('00:00-00:00');
const lastFullDay = aStoreOpen(week('00:00-00:00', { Thursday: '06:00-22:00' }));
const late = aStoreOpen('18:00-02:00');

/** Whether the restaurant is open, and whether an order for later today is possible. */
const ROWS = [
  ['on an ordinary day', daytime, `${WED} 12:00`, true, true],
  ['hours before a closure of two days', closesAtThree, `${WED} 12:00`, true, true],
  ['once it has begun', closesAtThree, `${WED} 15:00`, false, false],
  ['on the morning of the reopening', closesAtThree, `${FRI} 10:30`, false, true],
  ['after the reopening', closesAtThree, `${FRI} 12:00`, true, true],
  ['before an early closing', closesAtThreeUntilMorning, `${WED} 10:00`, true, true],
  ['during a closure over lunch', closedOverLunch, `${WED} 12:30`, false, true],
  ['before a late opening on a holiday', shortHoliday, `${WED} 10:30`, false, true],
  ['after an early closing on a holiday', shortHoliday, `${WED} 18:30`, false, false],
  ['on a holiday with longer hours', longHoliday, `${WED} 21:00`, true, true],
  ['before midnight where nobody ever closes', neverCloses, `${WED} 23:50`, true, false],
  ['in the night after the last 24-hour day', lastFullDay, `${THU} 03:00`, false, true],
  ['after midnight in a late restaurant', late, `${THU} 01:00`, true, true],
] as const;

/** What the app says of its restaurant with this record at that time, and what the back end says of the same times. */
async function ask(app: App, { locationHours, services, exceptions }: StoreInfo, now: string) {
  const id = RESTAURANT[app.brand];
  const { sandbox, select, read } = app;
  app.setNow(chicago(now));
  app.dispatch(app.core.resetSelectedStore());
  sandbox.catalog.changeStore(id, { locationHours, services, exceptions });
  await app.pickRestaurant(id);

  const store = read(select.user.store);
  const { useStoreWorkingSchedule } = appHooks();
  const { result } = await visitHook(app, () => useStoreWorkingSchedule({ store }));

  const { getClosedDaysWithAvailableTimes } = jest.requireActual<
    typeof import('../../screens/checkout/time/schedule/dayLists')
  >('../../screens/checkout/time/schedule/dayLists');
  const times = read(select.checkout.times);
  const range = { start: chicago(now), end: times.at(-1) ?? chicago(now) };
  const days = getClosedDaysWithAvailableTimes(store, { times, ...range, removeOpeningSlot: app.brand === 'Mervos' });

  const ready = Date.parse(chicago(now)) + PREP_MINUTES * 60_000;
  function isAccepted(time: number) {
    const known = sandbox.catalog.storeOf(BRAND_IDS[app.brand], id);
    try {
      return sandbox.timeSlots.accept(known, EOrderOption.PICKUP, new Date(time).toISOString()) === time;
    } catch {
      return false;
    }
  }
  return {
    statusLine: /^(Open|Closing)/.test(result.current.storeStatus),
    card: result.current.isOrderAvailable,
    asap: read(select.checkout.chosenTime).offersAsap,
    bag: !read(select.user.isRestaurantBlocked),
    backEnd: isAccepted(ready),
    sheetToday: !!days[0]?.times.length,
    wrongTimes: days
      .flatMap((day) => day.times)
      .filter((time) => Date.parse(time) < ready || !isAccepted(Date.parse(time))),
  };
}

const startAs = (brand: App['brand']) =>
  startApp({
    brand,
    before({ catalog, flags }) {
      flags.setRemoteConfig({ showFutureOrder: brand === 'Mervos' });
      catalog.changeStore(RESTAURANT[brand], { additionalFeatures: { prepTime: PREP_MINUTES } });
    },
  });

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s offers only later times when the food would be ready during a closure',
  async (brand) => {
    const answers = await ask(await startAs(brand), closedOverLunch, `${WED} 11:35`);
    expect(answers).toMatchObject({ statusLine: true, asap: false, bag: true, backEnd: false, sheetToday: true });
  },
);

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  'status line, sheet, ASAP, bag and the back end of %s agree',
  async (brand) => {
    const app = await startAs(brand);
    const answers: Record<string, unknown> = {};
    const agreed: Record<string, unknown> = {};
    for (const [situation, record, now, isOpen, sheetToday] of ROWS) {
      answers[situation] = await ask(app, record, now);
      // Only Nobix takes no orders for later.
      const takesOrders = isOpen || brand !== 'Nobix';
      agreed[situation] = {
        statusLine: isOpen,
        card: takesOrders,
        asap: isOpen,
        bag: takesOrders,
        backEnd: isOpen,
        sheetToday,
        wrongTimes: [],
      };
    }
    expect(answers).toEqual(agreed);
  },
);
