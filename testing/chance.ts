export type Chance = ReturnType<typeof chanceFrom>;

/** Creates a random generator. The same seed always leads to the same choices. */
export function chanceFrom(seed: number) {
  let state = seed;

  /** Returns a number from 0 up to, but not including, 1. The algorithm is called mulberry32. */
  function next(): number {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  function weighted<Value>(values: readonly Value[], weightOf: (value: Value) => number): Value {
    let left = next() * values.reduce((sum, value) => sum + weightOf(value), 0);
    const chosen = values.find((value) => {
      left -= weightOf(value);
      return left < 0;
    });
    return chosen ?? (values.at(-1) as Value);
  }

  return {
    happens: (probability: number) => next() < probability,
    oneOf: <Value>(values: readonly Value[]) => weighted(values, () => 1),
    weighted,
  };
}
