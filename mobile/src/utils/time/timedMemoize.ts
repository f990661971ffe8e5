/**
 * Caches results by the key of the first argument. The other arguments aren't part of the key, so a call that differs
 * only in them gets the cached result. The cache is cleared when the clock enters the next period, by default the next
 * minute.
 */
export function timedMemoize<First, Rest extends unknown[], Result>(
  compute: (first: First, ...rest: Rest) => Result,
  keyOf: (first: First) => unknown,
  periodMs = 60_000,
): (first: First, ...rest: Rest) => Result {
  const cache = new Map<unknown, { result: Result }>();
  let cachedPeriod: number | undefined;

  return (first, ...rest) => {
    const period = Math.floor(Date.now() / periodMs);
    if (period !== cachedPeriod) cache.clear();
    cachedPeriod = period;

    const key = keyOf(first);
    const entry = cache.get(key) ?? { result: compute(first, ...rest) };
    cache.set(key, entry);
    return entry.result;
  };
}
