/** Returns a function that calls `run` at most once in `windowMs`, and drops the other calls. */
export function throttle<Args extends unknown[]>(windowMs: number, run: (...args: Args) => unknown) {
  let lastRun = Number.NEGATIVE_INFINITY;
  return (...args: Args): void => {
    if (Math.abs(Date.now() - lastRun) < windowMs) return;
    lastRun = Date.now();
    run(...args);
  };
}
