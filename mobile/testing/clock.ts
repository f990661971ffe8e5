const TIMERS = [
  'hrtime',
  'nextTick',
  'performance',
  'queueMicrotask',
  'requestAnimationFrame',
  'cancelAnimationFrame',
  'requestIdleCallback',
  'cancelIdleCallback',
  'setImmediate',
  'clearImmediate',
  'setInterval',
  'clearInterval',
  'setTimeout',
  'clearTimeout',
] as const;

/** Sets the phone's clock, which then runs on. Timers stay real, since requests need them. */
export const runClockFrom = (instant: string | number) =>
  void jest.useFakeTimers({ now: new Date(instant), doNotFake: [...TIMERS], advanceTimers: true });

/**
 * From now on, timers of this kind and length run out only when the returned function is called, however slow the
 * machine is. Some have a random part, and are up to `longest`. End it with `jest.restoreAllMocks()`.
 */
export function holdTimers(kind: 'Timeout' | 'Interval', length: number, longest = length) {
  const held = new Map<unknown, () => void>();
  const start = globalThis[`set${kind}`];
  const stop = globalThis[`clear${kind}`];

  function hold(run: () => void, delay = 0, ...args: []) {
    const timer = start(run, delay, ...args);
    if (delay < length || delay > longest) return timer;
    stop(timer);
    held.set(timer, run);
    return timer;
  }
  const spy = jest.spyOn(globalThis, `set${kind}`).mockImplementation(hold as typeof setTimeout);
  // The Testing Library takes a mock for a clock that it has to turn, and would not wait.
  Object.assign(spy, { _isMockFunction: false });
  jest.spyOn(globalThis, `clear${kind}`).mockImplementation((timer) => {
    held.delete(timer);
    stop(timer);
  });

  return async function runOut(times = 1) {
    for (let turn = 0; turn < times; turn++) {
      const due = [...held.values()];
      if (kind === 'Timeout') held.clear();
      for (const run of due) run();
    }
    await pause();
  };
}

export const pause = wait;
