import { act } from '@testing-library/react-native';

const MINUTE = 60_000;

/** The app asks for a lost order for half a minute, and again later. */
const statusTimers = new Map<unknown, () => void>();
/** The app looks at the clock just after each full minute. */
const minuteTimers = new Map<unknown, () => void>();

function findHeldTimers(delay = 0) {
  if (delay > 15_000 && delay <= 30_000) return statusTimers;
  const afterFullMinute = (Date.now() + delay) % MINUTE;
  return delay > 30_000 && afterFullMinute >= 100 && afterFullMinute < 110 ? minuteTimers : undefined;
}

/** Steps move the clock on, and timers don't follow it. These run only by `endPatience` and `moveClock`. */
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
  // One that runs may stop another, or start itself again.
  for (const [timer, run] of [...timers]) if (timers.delete(timer)) run();
}

export const runStatusTimers = () => runAll(statusTimers);

/** The app has ended, and its timers with it. */
export function clearHeldTimers() {
  statusTimers.clear();
  minuteTimers.clear();
}

type Clock = { setNow: (instant: number) => void; idle: () => Promise<void> };

/** Sets the clock, and lets the app notice. */
export async function moveClock(app: Clock, instant: number) {
  app.setNow(instant);
  await act(async () => runAll(minuteTimers));
  await app.idle();
}
