import type { PendingOrder } from '../../domain/records/order';

const LONGEST_SLEEP_MS = 30 * 60_000;

/**
 * True if a purchase began over 30 minutes ago, for example before the phone fell asleep. Then don't send it, because
 * the customer may no longer expect it. For an order, also check that it is ASAP, because an order for a chosen time
 * can still be sent.
 */
export const isTooLateToSend = (startedAt: number): boolean => Date.now() - startedAt > LONGEST_SLEEP_MS;

const LONGEST_DELAY_MS = 60 * 60_000;

/**
 * True if the order would be ready more than an hour later than promised. Tell the customer before the order is placed.
 */
export const isMuchLaterThanPromised = (promised = '', next = '', now = Date.now()): boolean =>
  // If the promised time has passed, measure the delay from now. It may have passed only because the customer stayed in
  // checkout for long.
  Date.parse(next) - Math.max(Date.parse(promised), now) > LONGEST_DELAY_MS;

const LONGEST_WAIT_MS = 3 * 60 * 60_000;

/**
 * True if a pending order (sent, but not confirmed) should have been ready more than three hours ago. Then the customer
 * may order again.
 */
export function isLongPastDue({ orderData, tally, known }: PendingOrder, now: number): boolean {
  const sentAt = Date.parse(known.submittedAt ?? '');
  const handOvers = [orderData.requestedDateTime, tally.fulfillment?.pickupTime].map((time) => Date.parse(time ?? ''));
  return now - Math.max(sentAt, ...handOvers.filter(Number.isFinite)) > LONGEST_WAIT_MS;
}
