import { act } from '@testing-library/react-native';

const MINUTE = 60_000;

/**
 * The timers that the app starts if an order gets no response. When they fire, the app stops asking whether the order
 * was placed, or asks again later.
 */
const statusTimers = new Map<unknown, () => void>();
/** The timers by which the app checks the time, just after each full minute. */
const minuteTimers = new Map<unknown, () => void>();

function findHeldTimers(delay = 0) {
  if (delay > 15_000 && delay <= 30_000) return statusTimers;
  const afterFullMinute = (Date.now() + delay) % MINUTE;
  return delay > 30_000 && afterFullMinute >= 100 && afterFullMinute < 110 ? minuteTimers : undefined;
}

/**
 * Holds back the app's timers that depend on the time of day or on a long wait. A simulated visit moves the clock
 * forward, and then fires them by `runStatusTimers` and `moveClock`.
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

/** Fires the timers of an order that got no response, so that the visit needn't wait for them. */
export const runStatusTimers = () => runAll(statusTimers);

/** Removes the held timers. Call this after the app was killed, because its timers must not fire any more. */
export function clearHeldTimers() {
  statusTimers.clear();
  minuteTimers.clear();
}

type Clock = { setNow: (instant: number) => void; idle: () => Promise<void> };

/** Sets the clock, and fires the timers by which the app checks the time. */
export async function moveClock(app: Clock, instant: number) {
  app.setNow(instant);
  await act(async () => runAll(minuteTimers));
  await app.idle();
}
