import { act } from '@testing-library/react-native';

const MINUTE = 60_000;

/**
 * The timers that the app starts if an order gets no response. When they fire, the app checks again whether the order
 * was placed, or gives up the present check.
 */
const statusTimers = new Map<unknown, () => void>();
/**
 * The timers that fire just after a full minute. The app then updates what depends on the time, for example whether a
 * restaurant is open.
 */
const minuteTimers = new Map<unknown, () => void>();

function findHeldTimers(delay = 0) {
  if (delay > 15_000 && delay <= 30_000) return statusTimers;
  const afterFullMinute = (Date.now() + delay) % MINUTE;
  return delay > 30_000 && afterFullMinute >= 100 && afterFullMinute < 110 ? minuteTimers : undefined;
}

/**
 * Replaces `setTimeout`, so that the timers of the two lists above don't fire by themselves. A simulated visit doesn't
 * wait for them: it moves the clock, and fires them by `moveClock` and `runStatusTimers`.
 */
export function holdAppTimers() {
  const { setTimeout: start, clearTimeout: stop } = globalThis;
  Object.assign(globalThis, {
    setTimeout(run: () => void, delay?: number, ...args: []) {
      const timer = start(run, delay, ...args);
      const held = findHeldTimers(delay);
      if (held) stop(timer);
      held?.set(timer, run);
      return timer;
    },
    clearTimeout(timer: Parameters<typeof stop>[0]) {
      statusTimers.delete(timer);
      minuteTimers.delete(timer);
      stop(timer);
    },
  });
}

function runAll(timers: Map<unknown, () => void>) {
  // Use a copy of the list, because a timer that fires may stop another one, or start itself again.
  for (const [timer, run] of [...timers]) if (timers.delete(timer)) run();
}

/** Fires the timers of an order that got no response, so that a simulated visit doesn't have to wait for them. */
export const runStatusTimers = () => runAll(statusTimers);

/** Removes the held timers. Call this after the app was killed, because its timers must not fire any more. */
export function clearHeldTimers() {
  statusTimers.clear();
  minuteTimers.clear();
}

type Clock = { setNow: (instant: number) => void; idle: () => Promise<void> };

/** Sets the clock, and fires the timers that wait for the next full minute. */
export async function moveClock(app: Clock, instant: number) {
  app.setNow(instant);
  await act(async () => runAll(minuteTimers));
  await app.idle();
}
