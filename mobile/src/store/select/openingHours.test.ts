/*
 * Checks for three brands that everything the app says about a restaurant's hours agrees with what
 * the sandbox back end accepts. Each row of the two tables describes a restaurant, a time and a
 * few expected facts. `ask` brings the app into that situation and collects the answers of hooks,
 * selectors and the back end, while the test derives the expected answers from the row. All rows
 * of a brand run in one app, so `ask` must replace what the row before it has set.
 */
import { EFacilityStatus, EOrderOption, EServiceType, type StoreHours, type StoreInfo } from '@corvane/core/domain';
import { appHooks, renderHookOnScreen } from '../../../testing/renderOnScreen';
import { type App, startApp } from '../../../testing/startApp';
import { aStoreOpen, FRI, fromChicagoTime, SAT, SUN, THU, WED, week } from '../../../testing/storeHours';

const RESTAURANT = { Mervos: '1001', ZAQ: '2001', Nobix: '3001' };

const BRAND_IDS = { Mervos: 'MERVOS', ZAQ: 'ZAQ', Nobix: 'NOBIX' } as const;
/**
 * The test gives this preparation time to the restaurant of each brand, and `ask` uses it to work
 * out the earliest possible time. Many rows depend on it: with another value, their `asap` and
 * `today` could change.
 */
const PREP_MINUTES = 30;
const QUARTER_HOUR = 15 * 60_000;

/**
 * In Chicago, the clocks skip the hour from 2:00 to 3:00 on the first of these dates, and repeat
 * the hour from 1:00 to 2:00 on the second.
 */
const SPRING = '2026-03-08';
const AUTUMN = '2026-11-01';

const daytime = aStoreOpen('10:00-22:00');
const closesAtThree = aStoreOpen('10:00-22:00', { closure: [`${WED} 15:00`, `${FRI} 12:00`] });
/**
 * Ends before Thursday's opening at 10:00, so it only acts as an early closing on Wednesday.
 */
const closesAtThreeUntilMorning = aStoreOpen('10:00-22:00', { closure: [`${WED} 15:00`, `${THU} 09:00`] });
const closedOverLunch = aStoreOpen('10:00-22:00', { closure: [`${WED} 12:00`, `${WED} 14:00`] });
/**
 * Has a start but no end, so the rows expect no time on any later day once it has begun.
 */
const closedForGood = aStoreOpen('10:00-22:00', {
  exceptions: [{ temporaryCloseDate: fromChicagoTime(`${WED} 15:00`) }],
});
/**
 * Does have an end, but one so far away that the rows expect the same as for a closure without an
 * end.
 */
const closedForAMonth = aStoreOpen('10:00-22:00', { closure: [`${WED} 15:00`, '2026-07-10 12:00'] });
const shortHoliday = aStoreOpen('10:00-20:00', { holiday: [WED, '12:00-18:00'] });
const longHoliday = aStoreOpen('10:00-20:00', { holiday: [WED, '08:00-23:00'] });
const neverCloses = aStoreOpen('00:00-00:00');
/**
 * Wednesday is open until midnight and Thursday starts at 6:00, so Thursday at 3:00 falls into a
 * gap.
 */
const lastFullDay = aStoreOpen(week('00:00-00:00', { Thursday: '06:00-22:00' }));
/**
 * Closes after midnight: at 1:00 on Thursday, Wednesday's evening is still running.
 */
const late = aStoreOpen('18:00-02:00');
/**
 * Pickup ends two hours before the shop closes. At 20:30, the status line must say open although
 * no order is handed over.
 */
const handsOverUntilEight = aStoreOpen('10:00-22:00', {
  services: [{ serviceType: EServiceType.PICKUP, hours: week('10:00-20:00') }],
});

/**
 * The optional flags build on each other: `asap` follows `handsOver`, which follows `isOpen`. A
 * row only names a flag where it departs from this chain.
 */
type Row = {
  when: string;
  store: StoreInfo;
  now: string;
  /** True if the restaurant's status line says that it is open. */
  isOpen: boolean;
  /** The text of the status line. Only set in the rows that test it. */
  line?: RegExp;
  /** True if orders are handed over now. By default the same as `isOpen`. */
  handsOver?: boolean;
  /** True if an ASAP order is possible. By default the same as `handsOver`. */
  asap?: boolean;
  /** True if the app offers a time for later today. */
  today: boolean;
  /** True if there is no time on any other day, either. */
  never?: boolean;
  /** The first and the last time slot that are fully booked. Nobix's pickup orders have no time slots. */
  full?: [string, string];
};

/**
 * Preparation takes 30 minutes, which explains the less obvious rows. An order at 11:35 is ready
 * at 12:05, in the pause from 12:00 to 14:00, so ASAP is false although the restaurant is open. At
 * 1:35, the food is ready at 2:05, after the closing at 2:00, but the same day opens again at
 * 18:00. At 23:50, it is ready at 0:20 on the next day, so ASAP works while today has no time
 * left. In the last row, the offset `-06:00` selects the second 1:10 of that night.
 */
const ROWS: Row[] = [
  { when: 'on an ordinary day', store: daytime, now: `${WED} 12:00`, isOpen: true, today: true },
  { when: 'hours before a closure of two days', store: closesAtThree, now: `${WED} 12:00`, isOpen: true, today: true },
  { when: 'once it has begun', store: closesAtThree, now: `${WED} 15:00`, isOpen: false, today: false },
  { when: 'on the morning of the reopening', store: closesAtThree, now: `${FRI} 10:30`, isOpen: false, today: true },
  { when: 'after the reopening', store: closesAtThree, now: `${FRI} 12:00`, isOpen: true, today: true },
  {
    when: 'before an early closing',
    store: closesAtThreeUntilMorning,
    now: `${WED} 10:00`,
    isOpen: true,
    today: true,
  },
  {
    when: 'when the food would be ready in the pause',
    store: closedOverLunch,
    now: `${WED} 11:35`,
    isOpen: true,
    asap: false,
    today: true,
  },
  { when: 'during a closure over lunch', store: closedOverLunch, now: `${WED} 12:30`, isOpen: false, today: true },
  { when: 'before a closure without an end', store: closedForGood, now: `${WED} 12:00`, isOpen: true, today: true },
  { when: 'during it', store: closedForGood, now: `${FRI} 12:00`, isOpen: false, today: false, never: true },
  {
    when: 'during a closure of a month',
    store: closedForAMonth,
    now: `${FRI} 12:00`,
    isOpen: false,
    today: false,
    never: true,
  },
  {
    when: 'while it is temporarily closed',
    store: { ...daytime, facilityStatus: EFacilityStatus.TEMP_CLOSED },
    now: `${WED} 12:00`,
    isOpen: false,
    today: false,
    never: true,
  },
  { when: 'before a late opening on a holiday', store: shortHoliday, now: `${WED} 10:30`, isOpen: false, today: true },
  {
    when: 'after an early closing on a holiday',
    store: shortHoliday,
    now: `${WED} 18:30`,
    isOpen: false,
    today: false,
  },
  { when: 'on a holiday with longer hours', store: longHoliday, now: `${WED} 21:00`, isOpen: true, today: true },
  {
    when: 'before midnight where nobody ever closes',
    store: neverCloses,
    now: `${WED} 23:50`,
    isOpen: true,
    today: false,
  },
  {
    when: 'in the night after the last 24-hour day',
    store: lastFullDay,
    now: `${THU} 03:00`,
    isOpen: false,
    today: true,
  },
  { when: 'after midnight in a late restaurant', store: late, now: `${THU} 01:00`, isOpen: true, today: true },
  {
    when: 'when its kitchen is too slow for tonight',
    store: late,
    now: `${THU} 01:35`,
    isOpen: true,
    asap: false,
    today: true,
  },
  {
    when: "when tonight's last times are taken",
    store: late,
    now: `${SAT} 00:20`,
    isOpen: true,
    asap: false,
    today: true,
    full: [`${SAT} 00:30`, `${SAT} 02:00`],
  },
  {
    when: 'where the rest of the day is taken and nobody ever closes',
    store: neverCloses,
    now: `${SUN} 16:00`,
    isOpen: true,
    asap: false,
    today: false,
    full: [`${SUN} 16:00`, `${SUN} 23:45`],
  },
  {
    when: 'after the end of pickup, before that of the shop',
    store: handsOverUntilEight,
    now: `${WED} 20:30`,
    isOpen: true,
    handsOver: false,
    today: false,
  },
  {
    when: 'after a closing in the hour that the clocks skip',
    store: aStoreOpen('18:00-02:30'),
    now: `${SPRING} 03:10`,
    isOpen: false,
    today: true,
  },
  {
    when: 'before a closing after the hour that they repeat',
    store: aStoreOpen('18:00-02:00'),
    now: `${AUTUMN} 01:10`,
    isOpen: true,
    today: true,
  },
  {
    when: 'after a closing in that hour, when it comes again',
    store: aStoreOpen('18:00-01:30'),
    now: `${AUTUMN} 01:10-06:00`,
    isOpen: false,
    today: true,
  },
];

/** Returns opening hours from ten to ten, with this entry for Wednesday. */
const onWednesday = (entry: object): StoreHours[] => [
  { dayOfWeek: 'Wednesday', ...entry },
  ...week('10:00-22:00', { Wednesday: '' }),
];
/**
 * By default, the holiday lasts one day. `to` takes over the exact text of `from`, so a date with
 * a midnight is then both start and end.
 */
const holiday = (hours: StoreHours[] | undefined, from = WED, to = from): StoreInfo =>
  aStoreOpen('10:00-22:00', {
    services: [{ serviceType: EServiceType.HOLIDAY_HOURS, hours, effectiveDateRange: { from, to } }],
  });

/**
 * The closing time is 23:59, but the rows expect the day to last until midnight, without a gap of
 * a minute.
 */
const fullDay = { openTime: '00:00', closeTime: '23:59', isTwentyFourHourService: true };
/**
 * Has the same hours on each weekday, so only the date range decides whether the holiday counts.
 */
const twelveToSix = week('12:00-18:00');
const { STORE, PICKUP, ORDER_AHEAD } = EServiceType;

const closedToday = {
  now: `${WED} 12:00`,
  isOpen: false,
  line: /^Closed. Opens Thursday at 10:00AM$/,
  today: false,
};
/**
 * At 14:00, the ordinary hours and the holiday hours are both open. The closing time in the text
 * shows which of them the app has used.
 */
const openUntilSix = { now: `${WED} 14:00`, isOpen: true, line: /^Open Now - Closes at 6:00PM$/, today: true };
/**
 * At 19:00, holiday hours until 18:00 would make the restaurant closed, so this also proves that
 * the holiday doesn't count.
 */
const openUntilTen = { now: `${WED} 19:00`, isOpen: true, line: /^Open Now - Closes at 10:00PM$/, today: true };

/** The formats in which servers send the hours of a day. */
const SENT_DAYS: Row[] = [
  { when: 'on a day without times', store: aStoreOpen(onWednesday({})), ...closedToday },
  { when: 'on a day of nulls', store: aStoreOpen(onWednesday({ openTime: null, closeTime: null })), ...closedToday },
  { when: 'on a day of empty times', store: aStoreOpen(onWednesday({ openTime: '', closeTime: '' })), ...closedToday },
  { when: 'on a day that says "Closed"', store: aStoreOpen(onWednesday({ openTime: 'Closed' })), ...closedToday },
  { when: 'on a holiday without hours', store: holiday(undefined), ...closedToday },
  { when: 'on a holiday without times', store: holiday(onWednesday({})), ...closedToday },
  { when: 'on a holiday of one date', store: holiday(twelveToSix), ...openUntilSix },
  { when: 'on a holiday of one midnight', store: holiday(twelveToSix, `${WED}T00:00:00`), ...openUntilSix },
  { when: 'on a holiday of one midnight in UTC', store: holiday(twelveToSix, `${WED}T00:00:00Z`), ...openUntilSix },
  { when: 'on a holiday until its end', store: holiday(twelveToSix, WED, `${WED}T23:59:59`), ...openUntilSix },
  { when: 'on the last date of a holiday', store: holiday(twelveToSix, '2026-06-09', WED), ...openUntilSix },
  { when: 'on the day after a holiday', store: holiday(twelveToSix, '2026-06-09'), ...openUntilTen },
  {
    when: 'where the facility is closed',
    store: { ...daytime, facilityStatus: EFacilityStatus.CLOSED },
    now: `${WED} 12:00`,
    isOpen: false,
    line: /^Temporarily Closed$/,
    today: false,
    never: true,
  },
  {
    when: 'just before the midnight of a full day until 23:59',
    store: aStoreOpen(neverCloses.locationHours?.map((day) => ({ ...day, ...fullDay })) ?? []),
    now: `${WED} 23:50`,
    isOpen: true,
    line: /^Open 24/,
    today: false,
  },
  {
    when: 'late on such a day, before one with a later opening',
    store: aStoreOpen(onWednesday(fullDay)),
    now: `${WED} 22:45`,
    isOpen: true,
    line: /^(Closing Soon -|Open Now - Closes at) 12:00AM$/,
    today: true,
  },
  {
    when: 'where the services have no hours of their own',
    store: { ...daytime, services: [STORE, PICKUP, ORDER_AHEAD].map((serviceType) => ({ serviceType })) },
    ...openUntilTen,
  },
  {
    when: 'where only pickup is closed',
    store: {
      ...daytime,
      services: [{ serviceType: PICKUP, hours: onWednesday({}) }, { serviceType: ORDER_AHEAD }],
    },
    ...openUntilTen,
    handsOver: false,
    today: false,
  },
];

/** Returns what the app and the back end say about this restaurant at this time. */
async function ask(app: App, { store: { locationHours, services, exceptions, facilityStatus }, now, full }: Row) {
  const id = RESTAURANT[app.brand];
  const { sandbox, select, read } = app;
  app.setNow(fromChicagoTime(now));
  // Drops the restaurant that the row before has chosen, so that this row picks it anew.
  app.dispatch(app.core.resetSelectedStore());
  // Names all four fields for each row, even those that the row leaves undefined, because the rows
  // of a brand change the same restaurant.
  sandbox.catalog.changeStore(id, { locationHours, services, exceptions, facilityStatus });
  // Without `full`, both are undefined, and the loop below ends before its first step.
  const [first, last] = (full ?? []).map((time) => Date.parse(fromChicagoTime(time)));
  // Includes both ends: from 0:30 to 2:00, it fills seven slots.
  for (let time = first ?? 0; last && time <= last; time += QUARTER_HOUR) {
    sandbox.timeSlots.fill(new Date(time).toISOString());
  }
  // Comes after the clock, the catalog and the booked slots are set, so that the app picks the
  // restaurant in this row's situation.
  await app.pickRestaurant(id);

  const store = read(select.user.store);
  const { useStoreBanner, useStoreWorkingSchedule } = appHooks();
  // Renders both hooks together, so that their answers belong to the same state and time.
  const { result } = await renderHookOnScreen(app, () => ({
    ...useStoreWorkingSchedule({ store }),
    ...useStoreBanner(),
  }));
  const { storeStatus, isOrderAvailable, showBanner, showNoTimeslotsBanner, shouldShowStoreClosedBanner } =
    result.current;

  // Gets the real function even if the module is mocked.
  const { getClosedDaysWithAvailableTimes } = jest.requireActual<
    typeof import('../../screens/checkout/time/schedule/dayLists')
  >('../../screens/checkout/time/schedule/dayLists');
  const times = read(select.checkout.times);
  // Reaches to the last offered time. Without any times, the range starts and ends now.
  const range = { start: fromChicagoTime(now), end: times.at(-1) ?? fromChicagoTime(now) };
  const days = getClosedDaysWithAvailableTimes(store, { times, ...range, removeOpeningSlot: app.brand === 'Mervos' });

  // The earliest time at which food can be ready: for an order at 12:00, this is 12:30.
  const ready = Date.parse(fromChicagoTime(now)) + PREP_MINUTES * 60_000;
  // The back end's own record of the restaurant, not the app's copy, so that its answers don't
  // depend on what the app has stored.
  const known = sandbox.catalog.storeOf(BRAND_IDS[app.brand], id);
  // The back end must accept exactly this time. Another returned time counts as a refusal, and so
  // does an error.
  function isAccepted(time: string) {
    try {
      return sandbox.timeSlots.accept(known, EOrderOption.PICKUP, time) === Date.parse(time);
    } catch {
      return false;
    }
  }
  // `sheetToday` takes the first entry of the time sheet as today and is false if there is none.
  // `wrongTimes` goes through all days and keeps the times that come before the food is ready or
  // that the back end refuses, so a failure shows the exact times.
  return {
    statusLine: /^(Open|Closing)/.test(storeStatus),
    line: storeStatus,
    card: isOrderAvailable,
    banner: showBanner || showNoTimeslotsBanner || shouldShowStoreClosedBanner,
    asap: !!read(select.checkout.orderTime).asapTime,
    backEndAsap: !!sandbox.timeSlots.soonest(BRAND_IDS[app.brand], known, EOrderOption.PICKUP),
    bag: !read(select.user.isRestaurantClosedForOrders),
    sheetToday: !!days[0]?.times.length,
    wrongTimes: days.flatMap((day) => day.times).filter((time) => Date.parse(time) < ready || !isAccepted(time)),
  };
}

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  'the status line, the banner, the time sheet, ASAP, the bag and the back end of %s agree',
  async (brand) => {
    // Starting the app once per brand means that the rows must run one after the other, never in
    // parallel.
    const app = await startApp({
      brand,
      // Sets the flag and the preparation time as part of the start, before any row runs.
      before({ catalog, flags }) {
        flags.setRemoteConfig({ showFutureOrder: brand === 'Mervos' });
        catalog.changeStore(RESTAURANT[brand], { additionalFeatures: { prepTime: PREP_MINUTES } });
      },
    });
    // Both records use `when` as their key, so each text must be unique across the two tables.
    // Otherwise a later row would overwrite an earlier one unnoticed.
    const answers: Record<string, unknown> = {};
    const agreed: Record<string, unknown> = {};
    // Leaves out the rows with booked slots for Nobix, whose pickup orders have none.
    for (const row of [...ROWS, ...SENT_DAYS].filter(({ full }) => brand !== 'Nobix' || !full)) {
      // For the row after the end of pickup, `isOpen` is true and `handsOver` false, so `asap`
      // becomes false too.
      const { when, isOpen, today, never, handsOver = isOpen, asap = handsOver } = row;
      answers[when] = await ask(app, row);
      // Only Nobix accepts no orders for later while it is closed.
      const bag = !never && (brand !== 'Nobix' || handsOver);
      // The card and the bag must give the same answer. The banner depends on `handsOver` alone,
      // so it stays hidden where only ASAP is impossible, such as at 11:35 before the pause.
      agreed[when] = {
        statusLine: isOpen,
        line: expect.stringMatching(row.line ?? ''),
        card: bag,
        banner: !handsOver,
        asap,
        backEndAsap: asap,
        bag,
        sheetToday: today,
        wrongTimes: [],
      };
    }
    // Compares all rows at once, so that one failure lists each situation that disagrees instead
    // of stopping at the first.
    expect(answers).toEqual(agreed);
  },
);
