import type { PendingOrder } from '../../domain/records/order';

const LONGEST_WAIT_MS = 3 * 60 * 60_000;

/**
 * Whether nobody waits for this order's food any more, so that the next meal must not depend on what became of it. The
 * pricing may have promised a later time than the customer asked for.
 */
export function isLongOver({ orderData, tally, known }: PendingOrder, now: number): boolean {
  const sentAt = Date.parse(known.submittedAt ?? '');
  const handOvers = [orderData.requestedDateTime, tally.fulfillment?.pickupTime].map((time) => Date.parse(time ?? ''));
  return now - Math.max(sentAt, ...handOvers.filter(Number.isFinite)) > LONGEST_WAIT_MS;
}
