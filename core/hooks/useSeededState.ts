import { useState } from 'react';

/** Resets the state when `seed` changes. React then repeats the render at once, so the old value is never shown. */
export function useSeededState<Value>(seed: Value, isSame: (a: Value, b: Value) => boolean = Object.is) {
  const [lastSeed, setLastSeed] = useState(seed);
  const [value, setValue] = useState(seed);
  if (!isSame(seed, lastSeed)) {
    setLastSeed(seed);
    setValue(seed);
  }
  return [value, setValue] as const;
}
