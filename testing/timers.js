const HEARTBEAT_MS = 250;
const STALL_MS = 2000;

/** Such as a request's timeout. */
const isTimeLimit = (delay) => delay >= 5000 && delay <= 60_000;

/** Returns a function that stops the timers that still run when the test file ends. */
exports.installTimers = (global) => {
  // Weak references, because normal ones to finished timers would keep the whole app in memory.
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

  // Compiling a screen can block the sandbox, which runs in this process. Then start the time limit again.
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
