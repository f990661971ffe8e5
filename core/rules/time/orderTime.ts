import { ASAP } from '../../domain/constants/fulfillment';
import { isSameInstant } from './compareTimes';

/** What the app knows about the possible times for the order. */
export type OrderTimeFacts = {
  /** The time that the customer has chosen, if any. */
  scheduled?: string;
  /** The times that the restaurant offers, earliest first. `undefined` until they are known. */
  offered?: readonly string[];
  /**
   * An ASAP order's pickup or delivery time, or `ASAP` if no exact time is known. `undefined` if ASAP isn't possible.
   */
  asapTime?: string;
  now?: number;
};

/** The time for the order, and whether the customer must choose another one. */
export type OrderTime = {
  /**
   * The chosen time if it is still available. Otherwise, the earliest possible time, or `ASAP` if no exact time is
   * known.
   */
  time: string;
  /**
   * - `scheduled`: The customer has chosen this time.
   * - `asap`: The customer hasn't chosen a time, so the food is prepared as soon as possible.
   * - `missing`: The customer must choose a time, because an ASAP order isn't possible.
   * - `lost`: The time that the customer has chosen is no longer available.
   */
  status: 'scheduled' | 'asap' | 'missing' | 'lost';
  /**
   * An ASAP order's pickup or delivery time, or `ASAP` if no exact time is known. `undefined` if ASAP isn't possible.
   */
  asapTime?: string;
};

/**
 * Returns the order's `time` and a `status`. The time is the customer's choice if it is still available, or else the
 * earliest possible time.
 */
export function resolveOrderTime({ scheduled, offered, asapTime, now = Date.now() }: OrderTimeFacts): OrderTime {
  const upcomingTimes = offered?.filter((time) => Date.parse(time) > now);
  const isOffered =
    !!scheduled &&
    Date.parse(scheduled) > now &&
    (!upcomingTimes || upcomingTimes.some((time) => isSameInstant(time, scheduled)));
  if (isOffered) return { time: scheduled, status: 'scheduled', asapTime };

  const time = asapTime ?? upcomingTimes?.[0] ?? ASAP;
  if (scheduled) return { time, status: 'lost', asapTime };
  return { time, status: asapTime ? 'asap' : 'missing', asapTime };
}
