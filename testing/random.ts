export type Random = ReturnType<typeof createRandom>;

/** The same seed always leads to the same choices. */
export function createRandom(seed: number) {
  let state = seed;

  /** From 0 up to, but not including, 1. The algorithm is called mulberry32. */
  function next(): number {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  return {
    happens: (probability: number) => next() < probability,
    oneOf: <Value>(values: readonly Value[]) => values[Math.floor(next() * values.length)] as Value,
  };
}
