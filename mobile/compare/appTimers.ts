import { act } from '@testing-library/react-native';

const MINUTE = 60_000;

/**
 * The app's timers that only fire when a test calls `runStatusTimers`. For example, one of them checks a pending order.
 */
const statusTimers = new Map<unknown, () => void>();
/**
 * Timers that wait for the next full minute, for example to check opening hours. `moveClock` sets the clock forward and
 * fires them.
 */
const minuteTimers = new Map<unknown, () => void>();

function findHeldTimers(delay = 0) {
  if (delay > 15_000 && delay <= 30_000) return statusTimers;
  const afterFullMinute = (Date.now() + delay) % MINUTE;
  return delay > 30_000 && afterFullMinute >= 100 && afterFullMinute < 110 ? minuteTimers : undefined;
}

/**
 * Replaces `setTimeout`, so that some of the app's timers don't fire by themselves. `findHeldTimers` decides which.
 * `runStatusTimers` and `moveClock` fire them.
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
  // Loop over a copy of the timers. Otherwise, a timer that starts itself again could keep the loop running forever.
  for (const [timer, run] of [...timers]) if (timers.delete(timer)) run();
}

/** Fires the timers in `statusTimers`, such as the one that checks a pending order. */
export const runStatusTimers = () => runAll(statusTimers);

/**
 * Call this function after killing the app. Otherwise, `runStatusTimers` and `moveClock` could still fire the killed
 * app's timers.
 */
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
