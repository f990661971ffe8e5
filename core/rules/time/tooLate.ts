import type { PendingOrder } from '../../domain/records/order';

const LONGEST_SLEEP_MS = 30 * 60_000;

/**
 * True if a press, such as on "Pay", was more than 30 minutes ago, for example because the phone has slept since. The
 * customer no longer expects it to have an effect, so don't send its request any more.
 */
export const isTooLateToSend = (pressedAt: number): boolean => Date.now() - pressedAt > LONGEST_SLEEP_MS;

const LONGEST_DELAY_MS = 60 * 60_000;

/**
 * True if the order would be ready more than an hour later than promised. For example, tonight's last times are taken,
 * and the next one is tomorrow. The customer doesn't expect such a delay, so tell them before the order is placed. If
 * the promised time has already passed, the delay counts from now.
 */
export const isMuchLaterThanPromised = (promised = '', next = '', now = Date.now()): boolean =>
  Date.parse(next) - Math.max(Date.parse(promised), now) > LONGEST_DELAY_MS;

const LONGEST_WAIT_MS = 3 * 60 * 60_000;

/**
 * True if a pending order should have been ready more than three hours ago. Then the customer may place a new one, even
 * if the app can't find out whether the pending one was placed.
 */
export function isLongPastDue({ orderData, tally, known }: PendingOrder, now: number): boolean {
  const sentAt = Date.parse(known.submittedAt ?? '');
  const handOvers = [orderData.requestedDateTime, tally.fulfillment?.pickupTime].map((time) => Date.parse(time ?? ''));
  return now - Math.max(sentAt, ...handOvers.filter(Number.isFinite)) > LONGEST_WAIT_MS;
}
