import { ASAP } from '../../domain/constants/fulfillment';
import { isSameInstant } from './compareTimes';
import { inZone } from './inZone';

export type OrderTimeFacts = {
  /** The time that the customer has scheduled, if any. */
  scheduled?: string;
  /** The restaurant's times in their order; nothing while they are not known. */
  offered?: readonly string[];
  /** Whether the restaurant hands orders over right now. */
  isOpen?: boolean;
  zone?: string;
  now?: number;
};

export type OrderTime = {
  /** An ISO text, or `ASAP` while the restaurant's times are not known. */
  time: string;
  /**
   * `asap` is the earliest time of today. When the earliest lies on another day, or the restaurant is closed, a time is
   * `missing` until the customer schedules one. `lost`: the restaurant no longer offers the scheduled time.
   */
  status: 'scheduled' | 'asap' | 'missing' | 'lost';
  /** Whether "as soon as possible" can be chosen, also while another time is scheduled. */
  offersAsap: boolean;
};

/** Shortly before midnight the next day's first minutes are still "as soon as possible". */
const SAME_NIGHT_MS = 2 * 3_600_000;

/** The time for which the order is. A scheduled one stays while the restaurant offers it. Any other is the earliest. */
export function orderTime({ scheduled, offered, isOpen = true, zone, now = Date.now() }: OrderTimeFacts): OrderTime {
  const ahead = offered?.filter((time) => Date.parse(time) > now);
  const earliest = ahead?.[0];

  const isSoon =
    !!earliest &&
    (Date.parse(earliest) - now < SAME_NIGHT_MS || inZone(earliest, zone).hasSame(inZone(now, zone), 'day'));
  const offersAsap = isOpen && (isSoon || !offered);

  const isOffered =
    !!scheduled && Date.parse(scheduled) > now && (!ahead || ahead.some((time) => isSameInstant(time, scheduled)));
  if (isOffered) return { time: scheduled, status: 'scheduled', offersAsap };

  const time = earliest ?? ASAP;
  if (scheduled) return { time, status: 'lost', offersAsap };
  return { time, status: offersAsap ? 'asap' : 'missing', offersAsap };
}
