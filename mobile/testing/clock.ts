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

/** The clock continues from `instant`. Timers stay real, because Node's network requests also use them. */
export const runClockFrom = (instant: string | number) =>
  void jest.useFakeTimers({ now: new Date(instant), doNotFake: [...TIMERS], advanceTimers: true });

/** Holds back new timers of `length` to `longest` milliseconds. Call the returned function to fire them. */
export function holdTimers(kind: 'Timeout' | 'Interval', length: number, longest = length) {
  const heldTimers = new Map<unknown, () => void>();
  const start = globalThis[`set${kind}`];
  const stop = globalThis[`clear${kind}`];

  function holdTimer(run: () => void, delay = 0, ...args: []) {
    const timer = start(run, delay, ...args);
    if (delay < length || delay > longest) return timer;
    stop(timer);
    heldTimers.set(timer, run);
    return timer;
  }
  const spy = jest.spyOn(globalThis, `set${kind}`).mockImplementation(holdTimer as typeof setTimeout);
  // Hide the mock from Testing Library's `waitFor`, which would advance jest's fake timers instead of waiting.
  Object.assign(spy, { _isMockFunction: false });
  jest.spyOn(globalThis, `clear${kind}`).mockImplementation((timer) => {
    heldTimers.delete(timer);
    stop(timer);
  });

  return async function runOut(times = 1) {
    for (let turn = 0; turn < times; turn++) {
      const due = [...heldTimers.values()];
      if (kind === 'Timeout') heldTimers.clear();
      for (const run of due) run();
    }
    await pause();
  };
}

/** Waits in real time (milliseconds), even with jest's fake timers. `pause()` lets other callbacks run. */
export const pause = wait;
