import type { RootState } from '@corvane/core';
import { useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';

const MINUTE_MS = 60_000;
/** So that a minute which is a limit itself, such as the closing time, lies behind. */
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

/** An answer that depends on the clock: asked at each drawing and each minute. Only a new answer draws again. */
export function useTimeDependentValue<Value extends boolean | number | string>(getValue: () => Value): Value {
  return useSyncExternalStore(onEachMinute, getValue);
}

/** The present minute, for rules that take the time as a value. */
export const useCurrentMinute = (): number => useTimeDependentValue(() => Date.now() - (Date.now() % MINUTE_MS));

/** For a selector that reads the clock: it runs again each minute, also while the state stays the same. */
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

/** Whether this instant, in milliseconds, is still ahead. Turns false by itself. */
export function useIsInFuture(instant: number): boolean {
  function onArrival(notify: () => void) {
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Timers and the clock drift apart, so the clock is asked again after each wait.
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
