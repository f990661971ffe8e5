import type { PendingOrder } from '../../domain/records/order';

const LONGEST_SLEEP_MS = 30 * 60_000;

/**
 * True if more than 30 minutes have passed since the press on pay, or since the request was started, for example
 * because the phone has slept. The customer no longer expects the purchase, so don't send the request.
 */
export const isTooLateToSend = (pressedAt: number): boolean => Date.now() - pressedAt > LONGEST_SLEEP_MS;

const LONGEST_DELAY_MS = 60 * 60_000;

/**
 * True if the next possible time is more than an hour later than the time promised for an ASAP order. For example,
 * tonight's last times are taken, and the next one is tomorrow. Then don't place the order, because the customer
 * doesn't expect such a delay. If the promised time has passed already, the delay counts from now.
 */
export const isMuchLaterThanPromised = (promised = '', next = '', now = Date.now()): boolean =>
  Date.parse(next) - Math.max(Date.parse(promised), now) > LONGEST_DELAY_MS;

const LONGEST_WAIT_MS = 3 * 60 * 60_000;

/**
 * True if the food of a pending order should have been ready more than three hours ago. If the requested time and the
 * promised time differ, the later one counts. Then the customer can place a new order, even if the app still doesn't
 * know whether the pending one was placed.
 */
export function isLongPastDue({ orderData, tally, known }: PendingOrder, now: number): boolean {
  const sentAt = Date.parse(known.submittedAt ?? '');
  const handOvers = [orderData.requestedDateTime, tally.fulfillment?.pickupTime].map((time) => Date.parse(time ?? ''));
  return now - Math.max(sentAt, ...handOvers.filter(Number.isFinite)) > LONGEST_WAIT_MS;
}
