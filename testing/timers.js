const HEARTBEAT_MS = 250;
const STALL_MS = 2000;

/** Timeouts of this length are the limits of requests and of a test's waits. */
const isTimeLimit = (delay) => delay >= 5000 && delay <= 60_000;

/**
 * Gives a test file its own timers, and returns the function that stops those that are left: a store's batching and
 * cache expiry would otherwise fire after the file has ended.
 */
exports.installTimers = (global) => {
  // Held weakly, because a timer's callback holds the whole run of the app that set it.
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

  // With a cold cache, compiling a screen stops this process for many seconds, and the sandbox in it. A time limit
  // that spans such a stall starts again, or it would give up on a server that had no chance to answer.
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
