import type { RootState } from '@corvane/core';
import { useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';

const MINUTE_MS = 60_000;
/** Values update this long after each full minute. By then, a limit such as the closing time has certainly passed. */
const MARGIN_MS = 100;

function onEachMinute(notify: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  function wait() {
    timer = setTimeout(tick, MINUTE_MS - (Date.now() % MINUTE_MS) + MARGIN_MS);
  }
  function tick() {
    wait();
    notify();
  }
  wait();
  return () => clearTimeout(timer);
}

/** For values that depend on the clock. Updates the result of `getValue` every minute. */
export function useTimeDependentValue<Value extends boolean | number | string>(getValue: () => Value): Value {
  return useSyncExternalStore(onEachMinute, getValue);
}

/** Returns `Date.now()` rounded down to the minute. */
export const useCurrentMinute = (): number => useTimeDependentValue(() => Date.now() - (Date.now() % MINUTE_MS));

/** For selectors that depend on the clock. Also runs the selector every minute. */
export function useTimeDependentSelector<Value>(selector: (state: RootState) => Value): Value {
  const appStore = useStore<RootState>();
  function onChange(notify: () => void) {
    const stopClock = onEachMinute(notify);
    const unsubscribe = appStore.subscribe(notify);
    return () => {
      stopClock();
      unsubscribe();
    };
  }
  return useSyncExternalStore(onChange, () => selector(appStore.getState()));
}

/** `instant` is in milliseconds since 1970. Rerenders the component when that time comes. */
export function useIsInFuture(instant: number): boolean {
  function onArrival(notify: () => void) {
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Check the clock at least every minute, because a long timer can end too early or too late.
    function wait() {
      const left = instant - Date.now();
      if (left > 0) timer = setTimeout(wait, Math.min(left, MINUTE_MS));
      else notify();
    }
    if (Number.isFinite(instant)) wait();
    return () => clearTimeout(timer);
  }
  return useSyncExternalStore(onArrival, () => Date.now() < instant);
}
