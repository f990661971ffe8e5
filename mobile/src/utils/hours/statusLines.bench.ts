/*
 * Times the Nobix status line for 100 stores at one fixed moment, so that each run does the same
 * work. The bare import stands first because imports are evaluated in order.
 */
import '../../../../testing/asNobix';
import { bench } from '../../../../bench/bench';
import { aStoreOpen, FRI, fromChicagoTime, WED } from '../../../testing/storeHours';
import { storeWorkingScheduleHelperNobix } from './orderAheadStatusLine';

const HOURS = ['06:00-22:00', '10:00-02:00', '00:00-00:00', '06:00-14:00'];
const ZONES = ['America/New_York', 'America/Chicago', 'America/Los_Angeles'];

/**
 * Four spans and three zones repeat together after 12 stores, so all pairings occur. Ten stores
 * are in the middle of a closure at `now`.
 */
const stores = Array.from({ length: 100 }, (_, index) =>
  aStoreOpen(HOURS[index % HOURS.length] ?? '', {
    storeTimezone: ZONES[index % ZONES.length],
    holiday: ['2026-07-04', '10:00-18:00'],
    closure: index % 10 === 0 ? [`${WED} 15:00`, `${FRI} 10:00`] : undefined,
  }),
);
const now = fromChicagoTime(`${WED} 21:00`);

bench('status lines of 100 restaurants, each with holiday hours (Nobix, the longest rule)', { targetMs: 50 }, () =>
  stores.map((store) => storeWorkingScheduleHelperNobix({ store, now })),
);
