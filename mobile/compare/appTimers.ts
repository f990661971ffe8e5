import { act } from '@testing-library/react-native';

const MINUTE = 60_000;

/** Timers that only fire when a test calls `runStatusTimers`, such as the one that checks a pending order. */
const statusTimers = new Map<unknown, () => void>();
/** Timers that wait for the next full minute, for example to check opening hours. */
const minuteTimers = new Map<unknown, () => void>();

function findHeldTimers(delay = 0) {
  if (delay > 15_000 && delay <= 30_000) return statusTimers;
  const afterFullMinute = (Date.now() + delay) % MINUTE;
  return delay > 30_000 && afterFullMinute >= 100 && afterFullMinute < 110 ? minuteTimers : undefined;
}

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
  // Loop over a copy. Otherwise, a timer that starts itself again could keep the loop running forever.
  for (const [timer, run] of [...timers]) if (timers.delete(timer)) run();
}

export const runStatusTimers = () => runAll(statusTimers);

/** Call this after killing the app, because its timers could still fire. */
export function clearHeldTimers() {
  statusTimers.clear();
  minuteTimers.clear();
}

type Clock = { setNow: (instant: number) => void; idle: () => Promise<void> };

/** Also fires the timers that wait for the next full minute. */
export async function moveClock(app: Clock, instant: number) {
  app.setNow(instant);
  await act(async () => runAll(minuteTimers));
  await app.idle();
}
