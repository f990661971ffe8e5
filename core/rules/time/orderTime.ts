import { ASAP } from '../../domain/constants/fulfillment';
import { isSameInstant } from './compareTimes';

export type OrderTimeFacts = {
  /** The time that the customer has scheduled, if any. */
  scheduled?: string;
  /** The restaurant's times in their order; nothing while they are not known. */
  offered?: readonly string[];
  /** The time that "as soon as possible" stands for, or `ASAP` where it has none; nothing while it can't be had. */
  asapTime?: string;
  now?: number;
};

export type OrderTime = {
  /** An ISO text, or `ASAP` while the restaurant's times are not known. */
  time: string;
  /**
   * `asap` needs no choice. Where it can't be had, a time is `missing` until the customer schedules one.
   * `lost`: the restaurant no longer offers the scheduled time.
   */
  status: 'scheduled' | 'asap' | 'missing' | 'lost';
  /** As in the facts: "as soon as possible" can be chosen, also while another time is scheduled. */
  asapTime?: string;
};

/** The time for which the order is. A scheduled one stays while the restaurant offers it. Any other is the earliest. */
export function resolveOrderTime({ scheduled, offered, asapTime, now = Date.now() }: OrderTimeFacts): OrderTime {
  const ahead = offered?.filter((time) => Date.parse(time) > now);
  const isOffered =
    !!scheduled && Date.parse(scheduled) > now && (!ahead || ahead.some((time) => isSameInstant(time, scheduled)));
  if (isOffered) return { time: scheduled, status: 'scheduled', asapTime };

  const time = asapTime ?? ahead?.[0] ?? ASAP;
  if (scheduled) return { time, status: 'lost', asapTime };
  return { time, status: asapTime ? 'asap' : 'missing', asapTime };
}
