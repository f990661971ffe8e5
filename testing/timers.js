const HEARTBEAT_MS = 250;
const STALL_MS = 2000;

/** Assumes that a timer of this length is a time limit, such as a request's timeout. */
const isTimeLimit = (delay) => delay >= 5000 && delay <= 60_000;

/**
 * Replaces `setTimeout` and `setInterval` in a test file. Returns a function that stops the timers that still run when
 * the file ends, such as those of Redux Toolkit's cache.
 */
exports.installTimers = (global) => {
  // Use weak references, because normal ones to finished timers would keep the whole app in memory.
  const timers = [];
  const note = (timer) => {
    timers.push(new WeakRef(timer));
    return timer;
  };

  let lastBeat = performance.now();
  let stalls = 0;
  function countStalls() {
    if (performance.now() - lastBeat > STALL_MS) stalls++;
    lastBeat = performance.now();
    return stalls;
  }
  note(setInterval(countStalls, HEARTBEAT_MS).unref());

  // With an empty cache, compiling a screen blocks this process, and the sandbox in it, for many seconds. A time limit
  // that expires after such a stall starts again, because the sandbox had no chance to respond.
  function startTimeLimit(run, delay, ...args) {
    let stallsAtStart = countStalls();
    const timer = setTimeout(() => {
      if (countStalls() === stallsAtStart) return run(...args);
      stallsAtStart = stalls;
      timer.refresh();
    }, delay);
    return timer;
  }

  global.setTimeout = (run, delay, ...args) =>
    note((isTimeLimit(delay) ? startTimeLimit : setTimeout)(run, delay, ...args));
  global.setInterval = (...args) => note(setInterval(...args));

  return () => {
    for (const timer of timers) clearTimeout(timer.deref());
  };
};
