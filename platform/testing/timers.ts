import { phone } from './phone';

type Start = (run: () => void, delay?: number) => unknown;

/** Timers that became due while they couldn't run, for example in the background. */
const due = new Map<unknown, () => void>();

/**
 * Android stops timers in the background (JavaTimerManager.kt), and iPhones while the app is suspended (RCTTiming.mm).
 */
const standStill = () => phone.isSuspended || (phone.appState === 'background' && phone.isAndroid());

const asOnThePhone =
  (start: Start) =>
  (run: (...args: unknown[]) => void, delay?: number, ...args: unknown[]) => {
    const call = () => run(...args);
    const timer = start(() => void (standStill() ? due.set(timer, call) : call()), delay);
    return timer;
  };

const cancel = (stop: (timer: never) => void) => (timer: never) => {
  due.delete(timer);
  stop(timer);
};

function runDue() {
  const calls = [...due.values()];
  due.clear();
  for (const call of calls) call();
}

const { setTimeout, setInterval, clearTimeout, clearInterval } = globalThis;
Object.assign(globalThis, {
  setTimeout: asOnThePhone(setTimeout),
  setInterval: asOnThePhone(setInterval),
  clearTimeout: cancel(clearTimeout),
  clearInterval: cancel(clearInterval),
});

phone.events.appState.subscribe((state) => void (state !== 'background' && setTimeout(runDue)));
phone.events.suspension.subscribe((isSuspended) => void (isSuspended || setTimeout(runDue)));
beforeEach(() => due.clear());
