import type { PendingOrder } from '../../domain/records/order';

const LONGEST_SLEEP_MS = 30 * 60_000;

/**
 * True if the customer pressed the button more than 30 minutes ago. They no longer expect the purchase, so don't send
 * the request.
 */
export const isTooLateToSend = (pressedAt: number): boolean => Date.now() - pressedAt > LONGEST_SLEEP_MS;

const LONGEST_DELAY_MS = 60 * 60_000;

/**
 * True if the next possible time is more than an hour later than the time promised for an ASAP order. For example,
 * tonight's last times are taken, and the next one is tomorrow. If the promised time has passed already, the delay
 * counts from now.
 */
export const isMuchLaterThanPromised = (promised = '', next = '', now = Date.now()): boolean =>
  Date.parse(next) - Math.max(Date.parse(promised), now) > LONGEST_DELAY_MS;

const LONGEST_WAIT_MS = 3 * 60 * 60_000;

/**
 * True if the order's food was due more than three hours ago. The customer's next order then needn't wait until the
 * outcome of this one is known. The food was due at the requested time or at the promised one, whichever is later.
 */
export function isLongPastDue({ orderData, tally, known }: PendingOrder, now: number): boolean {
  const sentAt = Date.parse(known.submittedAt ?? '');
  const handOvers = [orderData.requestedDateTime, tally.fulfillment?.pickupTime].map((time) => Date.parse(time ?? ''));
  return now - Math.max(sentAt, ...handOvers.filter(Number.isFinite)) > LONGEST_WAIT_MS;
}
