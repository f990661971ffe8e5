import { type DependencyList, type EffectCallback, useEffect, useRef } from 'react';

/** Like `useEffect`, but skips the run after the first render. */
export function useEffectAfterMount(effect: EffectCallback, dependencies: DependencyList): void {
  const isMounted = useRef(false);
  useEffect(() => {
    if (isMounted.current) return effect();
    isMounted.current = true;
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names the dependencies
  }, dependencies);
}
