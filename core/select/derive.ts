import { lruMemoize, weakMapMemoize } from '@reduxjs/toolkit';
import { isDeepEqual } from '../rules/values/isDeepEqual';
import type { RootState } from '../store/RootState';

export type Selector<Result> = (state: RootState) => Result;

type Inputs<Values extends unknown[]> = { [Position in keyof Values]: Selector<Values[Position]> };

// Use these defaults in selectors. With a new `[]` or `{}`, components would render again after every action.
export const NO_ITEMS: never[] = [];
export const NO_FIELDS: Record<string, never> = Object.freeze({});
Object.freeze(NO_ITEMS);

const valuesOf = <Values extends unknown[]>(inputs: Inputs<Values>, state: RootState) =>
  inputs.map((input) => input(state)) as Values;

/** Use this for selectors that build a list or an object, or components render again after every action. */
export function derive<Values extends unknown[], Result>(
  inputs: [...Inputs<Values>],
  compute: (...values: Values) => Result,
): Selector<Result> {
  // `lruMemoize` would keep a selector's last inputs, such as an old menu, in memory.
  const memoized = weakMapMemoize(compute);
  // Some inputs depend on the time. `createSelector` wouldn't read them again while the state is unchanged.
  return (state) => memoized(...valuesOf<Values>(inputs, state));
}

/** For results that depend on the clock. Also computes again if a new minute has begun since the last read. */
export function deriveEachMinute<Values extends unknown[], Result>(
  inputs: [...Inputs<Values>],
  compute: (...values: Values) => Result,
): Selector<Result> {
  // If the new result is equal, return the old object, so that components don't render again.
  const memoized = lruMemoize((_minute: number, ...values: Values) => compute(...values), {
    resultEqualityCheck: isDeepEqual,
  });
  // Without this, the input selectors would run again for every component.
  const resultsByState = new WeakMap<RootState, { minute: number; result: Result }>();
  return (state) => {
    const minute = Math.trunc(Date.now() / 60_000);
    const latest = resultsByState.get(state);
    if (latest?.minute === minute) return latest.result;
    const result = memoized(minute, ...valuesOf<Values>(inputs, state));
    resultsByState.set(state, { minute, result });
    return result;
  };
}

/** For selectors with arguments, such as `byId(id)`. Equal arguments return the same selector, with its result. */
export function memoizeByArguments<Args extends unknown[], Result>(
  make: (...args: Args) => Selector<Result>,
): (...args: Args) => Selector<Result> {
  const selectors = new Map<string, Selector<Result>>();
  return (...args) => {
    const key = JSON.stringify(args);
    const selector = selectors.get(key) ?? make(...args);
    selectors.set(key, selector);
    return selector;
  };
}

/** Like `memoizeByArguments`, but faster for a long list. */
export function memoizeByList<Item, Result>(
  /** Returns a short key for an item, such as its id. */
  keyOf: (item: Item) => string | undefined,
  make: (list: readonly Item[]) => Selector<Result>,
): (list: readonly Item[]) => Selector<Result> {
  const selectors = new Map<string, { list: readonly Item[]; selector: Selector<Result> }>();
  return (list) => {
    const key = list.map(keyOf).join();
    const existing = selectors.get(key);
    if (existing && isDeepEqual(existing.list, list)) return existing.selector;
    const selector = make(list);
    // Lists can differ and still have the same key, for example after a price change. So replace the old selector.
    selectors.set(key, { list, selector });
    return selector;
  };
}
