import { lruMemoize, weakMapMemoize } from '@reduxjs/toolkit';
import { isDeepEqual } from '../rules/values/isDeepEqual';
import type { RootState } from '../store/RootState';

export type Selector<Result> = (state: RootState) => Result;

type Inputs<Values extends unknown[]> = { [Position in keyof Values]: Selector<Values[Position]> };

/**
 * An empty list for use as a default. If each read returned a new `[]`, components would render again after every
 * action.
 */
export const NO_ITEMS: never[] = [];
/**
 * An empty object for use as a default. If each read returned a new `{}`, components would render again after every
 * action.
 */
export const NO_FIELDS: Record<string, never> = Object.freeze({});
Object.freeze(NO_ITEMS);

const valuesOf = <Values extends unknown[]>(inputs: Inputs<Values>, state: RootState) =>
  inputs.map((input) => input(state)) as Values;

/**
 * Creates a memoized selector. Use it for each selector that builds a list or an object. Otherwise, components render
 * again after every action.
 */
export function derive<Values extends unknown[], Result>(
  inputs: [...Inputs<Values>],
  compute: (...values: Values) => Result,
): Selector<Result> {
  // Don't use `lruMemoize` here. It would keep a selector's last inputs, such as an old menu, in memory.
  const memoized = weakMapMemoize(compute);
  // Run the input selectors at every read, because some depend on the current time. For an unchanged state,
  // `createSelector` would return the old result.
  return (state) => memoized(...valuesOf<Values>(inputs, state));
}

/**
 * Like `derive`, for results that depend on the clock. Also computes again if a new minute has begun since the last
 * read.
 */
export function deriveEachMinute<Values extends unknown[], Result>(
  inputs: [...Inputs<Values>],
  compute: (...values: Values) => Result,
): Selector<Result> {
  // If the new result is equal, return the old object, so that components don't render again.
  const memoized = lruMemoize((_minute: number, ...values: Values) => compute(...values), {
    resultEqualityCheck: isDeepEqual,
  });
  // Reuse the result until the state or the minute changes. Otherwise, the input selectors would run again for every
  // component.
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

/**
 * Use this for selectors with arguments, such as `byId(id)`. Equal arguments always return the same selector, so its
 * memoized result is used again.
 */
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

/**
 * Use this for selectors whose argument is a long list. Like `memoizeByArguments`, returns the same selector for equal
 * arguments, but finds it faster.
 */
export function memoizeByList<Item, Result>(
  /**
   * Returns a short key for an item, such as its id. With the keys of all items, `memoizeByList` quickly finds an
   * existing selector.
   */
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
