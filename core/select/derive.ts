import { lruMemoize, weakMapMemoize } from '@reduxjs/toolkit';
import { isDeepEqual } from '../rules/values/isDeepEqual';
import type { RootState } from '../store/RootState';

export type Selector<Result> = (state: RootState) => Result;

type Inputs<Values extends unknown[]> = { [Position in keyof Values]: Selector<Values[Position]> };

/** Defaults for missing lists and records. A new `[]` or `{}` at each read would render the components again. */
export const NO_ITEMS: never[] = [];
export const NO_FIELDS: Record<string, never> = Object.freeze({});
Object.freeze(NO_ITEMS);

const valuesOf = <Values extends unknown[]>(inputs: Inputs<Values>, state: RootState) =>
  inputs.map((input) => input(state)) as Values;

/**
 * Creates a memoized selector, which computes again only if the result of an input has changed. Unlike
 * `createSelector`, it calls its inputs at every read, because some of them depend on the clock.
 *
 * Use it for each selector that builds a list or an object. Without it, the result is a new one at each read, and the
 * components that read it render again after every action.
 */
export function derive<Values extends unknown[], Result>(
  inputs: [...Inputs<Values>],
  compute: (...values: Values) => Result,
): Selector<Result> {
  // `weakMapMemoize` lets old menus be deleted from memory, although the selector lives as long as the app.
  const memoized = weakMapMemoize(compute);
  return (state) => memoized(...valuesOf<Values>(inputs, state));
}

/**
 * Like `derive`, for a result that depends on the clock. Computes again in each new minute. If the result is equal, the
 * selector returns the old object.
 */
export function deriveEachMinute<Values extends unknown[], Result>(
  inputs: [...Inputs<Values>],
  compute: (...values: Values) => Result,
): Selector<Result> {
  const memoized = lruMemoize((_minute: number, ...values: Values) => compute(...values), {
    resultEqualityCheck: isDeepEqual,
  });
  // Store the result for each state, because many components, such as the tiles of the menu, call the same selector
  // after every action.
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
 * Like `memoizeByArguments`, for lists that are too large to be used as a key. `keyOf` returns a short key for an item,
 * such as its id. Of several lists with the same keys, only the selector of the latest one is kept.
 */
export function memoizeByList<Item, Result>(
  keyOf: (item: Item) => string | undefined,
  make: (list: readonly Item[]) => Selector<Result>,
): (list: readonly Item[]) => Selector<Result> {
  const selectors = new Map<string, { list: readonly Item[]; selector: Selector<Result> }>();
  return (list) => {
    const key = list.map(keyOf).join();
    const existing = selectors.get(key);
    if (existing && isDeepEqual(existing.list, list)) return existing.selector;
    const selector = make(list);
    selectors.set(key, { list, selector });
    return selector;
  };
}
