import type { PendingOrder } from '../../domain/records/order';

const LONGEST_SLEEP_MS = 30 * 60_000;

/**
 * True if the press was more than 30 minutes ago. The customer no longer expects what it should have bought, so don't
 * send it.
 */
export const isTooLateToSend = (pressedAt: number): boolean => Date.now() - pressedAt > LONGEST_SLEEP_MS;

const LONGEST_DELAY_MS = 60 * 60_000;

/**
 * Whether the next possible time is hours after the one that was promised for "as soon as possible": when tonight's last
 * times are taken, it is tomorrow's. That time has passed since the promise is no delay.
 */
export const isMuchLaterThanPromised = (promised = '', next = '', now = Date.now()): boolean =>
  Date.parse(next) - Math.max(Date.parse(promised), now) > LONGEST_DELAY_MS;

const LONGEST_WAIT_MS = 3 * 60 * 60_000;

/**
 * Whether nobody waits for this order's food any more, so that the next meal must not depend on what became of it. The
 * pricing may have promised a later time than the customer asked for.
 */
export function isLongPastDue({ orderData, tally, known }: PendingOrder, now: number): boolean {
  const sentAt = Date.parse(known.submittedAt ?? '');
  const handOvers = [orderData.requestedDateTime, tally.fulfillment?.pickupTime].map((time) => Date.parse(time ?? ''));
  return now - Math.max(sentAt, ...handOvers.filter(Number.isFinite)) > LONGEST_WAIT_MS;
}
