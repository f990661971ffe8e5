import { useState } from 'react';

/** State that starts at `seed` and starts over, in the same render, whenever another seed arrives. */
export function useSeededState<Value>(seed: Value, isSame: (a: Value, b: Value) => boolean = Object.is) {
  const [lastSeed, setLastSeed] = useState(seed);
  const [value, setValue] = useState(seed);
  if (!isSame(seed, lastSeed)) {
    setLastSeed(seed);
    setValue(seed);
  }
  return [value, setValue] as const;
}
