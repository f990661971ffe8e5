import type { PendingOrder } from '../../domain/records/order';

const LONGEST_SLEEP_MS = 30 * 60_000;

/** If true, the customer may no longer expect the purchase. But an order for a chosen time can still be sent. */
export const isTooLateToSend = (startedAt: number): boolean => Date.now() - startedAt > LONGEST_SLEEP_MS;

const LONGEST_DELAY_MS = 60 * 60_000;

/** If true, tell the customer before the order is placed. */
export const isMuchLaterThanPromised = (promised = '', next = '', now = Date.now()): boolean =>
  // The promised time may have passed only because the customer stayed in checkout for long.
  Date.parse(next) - Math.max(Date.parse(promised), now) > LONGEST_DELAY_MS;

const LONGEST_WAIT_MS = 3 * 60 * 60_000;

/** If true, the customer may order again, although it is unknown whether the pending order was placed. */
export function isLongPastDue({ orderData, tally, known }: PendingOrder, now: number): boolean {
  const sentAt = Date.parse(known.submittedAt ?? '');
  const handOvers = [orderData.requestedDateTime, tally.fulfillment?.pickupTime].map((time) => Date.parse(time ?? ''));
  return now - Math.max(sentAt, ...handOvers.filter(Number.isFinite)) > LONGEST_WAIT_MS;
}
