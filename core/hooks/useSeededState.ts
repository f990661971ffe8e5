import { useState } from 'react';

/** Like `useState(seed)`, but resets the state when `seed` changes. The new value is returned in the same render. */
export function useSeededState<Value>(seed: Value, isSame: (a: Value, b: Value) => boolean = Object.is) {
  const [lastSeed, setLastSeed] = useState(seed);
  const [value, setValue] = useState(seed);
  if (!isSame(seed, lastSeed)) {
    setLastSeed(seed);
    setValue(seed);
  }
  return [value, setValue] as const;
}
