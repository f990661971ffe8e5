const LONGEST_DELAY_MS = 60 * 60_000;

/**
 * Whether the next possible time is hours after the one that was promised for "as soon as possible": when tonight's last
 * times are taken, it is tomorrow's. That time has passed since the promise is no delay.
 */
export const isPostponed = (promised = '', next = '', now = Date.now()): boolean =>
  Date.parse(next) - Math.max(Date.parse(promised), now) > LONGEST_DELAY_MS;
