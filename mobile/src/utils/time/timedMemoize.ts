/** Unused. Caches by the first argument only, for at most `periodMs`. */
export function timedMemoize<First, Rest extends unknown[], Result>(
  compute: (first: First, ...rest: Rest) => Result,
  keyOf: (first: First) => unknown,
  periodMs = 60_000,
): (first: First, ...rest: Rest) => Result {
  const cache = new Map<unknown, { result: Result }>();
  let cachedPeriod: number | undefined;

  return (first, ...rest) => {
    // Periods follow the clock, not an entry's age: with 60,000, a result from 59,999 ms is
    // dropped at 60,000 ms.
    const period = Math.floor(Date.now() / periodMs);
    if (period !== cachedPeriod) cache.clear();
    cachedPeriod = period;

    const key = keyOf(first);
    // The wrapper object lets a result of `undefined` count as cached. If `compute` throws,
    // nothing is stored.
    const entry = cache.get(key) ?? { result: compute(first, ...rest) };
    cache.set(key, entry);
    return entry.result;
  };
}
