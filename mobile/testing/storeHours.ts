/*
 * Builds restaurant records with opening hours, and converts between Chicago's local time and UTC.
 * Hours written as text become one entry per open weekday in `week`, and `aStoreOpen` spreads them
 * over the restaurant's services. Closures and the frozen clock share one time zone, so tests can
 * write all times as Chicago's.
 */
import {
  EFacilityStatus,
  EServiceType,
  type StoreHours,
  type StoreInfo,
  type StoreService,
} from '@corvane/core/domain';
import { DateTime } from 'luxon';

const ZONE = 'America/Chicago';
const WEEKDAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

/** For example, `week('10:00-22:00', { Friday: '18:00-02:00', Saturday: '' })`. "" means closed. */
export function week(usual: string, others: Record<string, string> = {}): StoreHours[] {
  return WEEKDAYS.flatMap((dayOfWeek) => {
    // `??` lets an empty string in `others` close a day that is usually open.
    const [openTime, closeTime] = (others[dayOfWeek] ?? usual).split('-');
    // A closed day has no entry. Equal times mean open around the clock, so "00:00-00:00" sets the
    // flag, but "18:00-02:00" doesn't and stays under the day on which it opens.
    return openTime ? { dayOfWeek, openTime, closeTime, isTwentyFourHourService: openTime === closeTime } : [];
  });
}

type Details = Partial<StoreInfo> & {
  orderAhead?: StoreHours[];
  /** The date and the opening hours: `['2026-06-15', '10:00-18:00']`. */
  holiday?: [string, string];
  /** When a temporary closure begins and ends in Chicago: `['2026-06-10 14:30', '2026-06-12 09:00']`. */
  closure?: [string, string];
};

/** A restaurant in Chicago. `orderAhead` sets different hours for orders from the app. */
export function aStoreOpen(
  hours: string | StoreHours[],
  { orderAhead, holiday, closure, services = [], ...rest }: Details = {},
): StoreInfo {
  const locationHours = typeof hours === 'string' ? week(hours) : hours;
  // The hours are repeated for all weekdays, so the holiday may fall on any of them. The date
  // range limits them to that one day.
  const holidays: StoreService[] = holiday
    ? [
        {
          serviceType: EServiceType.HOLIDAY_HOURS,
          hours: week(holiday[1]),
          effectiveDateRange: { from: `${holiday[0]}T00:00:00`, to: `${holiday[0]}T23:59:59` },
        },
      ]
    : [];
  // `rest` comes last and replaces whole fields: a `locationHours` in it leaves the hours inside
  // `services` unchanged. The caller's `services` are instead added before the standard ones.
  return {
    storeId: '1',
    storeTimezone: ZONE,
    facilityStatus: EFacilityStatus.OPEN,
    orderAheadAvailable: true,
    locationHours,
    services: [
      ...services,
      { serviceType: EServiceType.STORE, hours: locationHours },
      { serviceType: EServiceType.PICKUP, hours: locationHours },
      { serviceType: EServiceType.ORDER_AHEAD, hours: orderAhead ?? locationHours },
      ...holidays,
    ],
    exceptions: closure
      ? [{ temporaryCloseDate: fromChicagoTime(closure[0]), reOpenDate: fromChicagoTime(closure[1]) }]
      : [],
    ...rest,
  };
}

/** Converts a time such as "2026-06-10 14:30" to an ISO string in UTC. */
export const fromChicagoTime = (time: string) =>
  DateTime.fromISO(time.replace(' ', 'T'), { zone: ZONE }).toJSDate().toISOString();

/** Such as "06-10 14:30", without the year. */
export const toChicagoTime = (iso = '') => DateTime.fromISO(iso, { zone: ZONE }).toFormat('MM-dd HH:mm');

/**
 * Time then stands still until the test advances it: "2026-06-10 12:00" freezes the clock at 17:00
 * UTC.
 */
export const freezeClockAt = (time: string) => jest.useFakeTimers({ now: new Date(fromChicagoTime(time)) });

export const WED = '2026-06-10';
export const THU = '2026-06-11';
export const FRI = '2026-06-12';
export const SAT = '2026-06-13';
export const SUN = '2026-06-14';
