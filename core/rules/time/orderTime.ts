import { ASAP } from '../../domain/constants/fulfillment';
import { isSameInstant } from './compareTimes';

export type OrderTimeFacts = {
  /** The time that the customer has chosen. */
  scheduled?: string;
  /** Earliest first. `undefined` until the restaurant's times are known. */
  offered?: readonly string[];
  /** `ASAP` if no exact time is known. `undefined` if an ASAP order isn't possible. */
  asapTime?: string;
  now?: number;
};

export type OrderTime = {
  /** The chosen time if it is still available. Otherwise the earliest possible time, or `ASAP` if no time is known. */
  time: string;
  /** `missing`: no time is chosen, but ASAP isn't possible. `lost`: the chosen time is no longer available. */
  status: 'scheduled' | 'asap' | 'missing' | 'lost';
  asapTime?: string;
};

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
