import { ASAP } from '../../domain/constants/fulfillment';
import { isSameInstant } from './compareTimes';

/** What the app knows about the possible times for the order. */
export type OrderTimeFacts = {
  /** The time that the customer has chosen, if any. */
  scheduled?: string;
  /** The times that the restaurant offers, earliest first. `undefined` until they are known. */
  offered?: readonly string[];
  /**
   * The time of an ASAP order, or `ASAP` if the restaurant names none. `undefined` if the restaurant can't take an ASAP
   * order now.
   */
  asapTime?: string;
  now?: number;
};

/** The time for the order, and where this time comes from. */
export type OrderTime = {
  /** An ISO string, or `ASAP` until the restaurant's times are known. */
  time: string;
  /**
   * - `scheduled`: The customer has chosen this time.
   * - `asap`: The customer hasn't chosen a time, and needn't.
   * - `missing`: The customer must choose a time, because an ASAP order isn't possible.
   * - `lost`: The restaurant no longer offers the time that the customer has chosen.
   */
  status: 'scheduled' | 'asap' | 'missing' | 'lost';
  /** As in `OrderTimeFacts`. If set, the customer can switch to an ASAP order. */
  asapTime?: string;
};

/** Returns the time that the customer has chosen, if the restaurant still offers it, or else the earliest time. */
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
