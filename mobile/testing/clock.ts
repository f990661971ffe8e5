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

export const pause = (milliseconds = 0) => new Promise((resolve) => setTimeout(resolve, milliseconds));
