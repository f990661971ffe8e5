import { lruMemoize, weakMapMemoize } from '@reduxjs/toolkit';
import { isDeepEqual } from '../rules/values/isDeepEqual';
import type { RootState } from '../store/RootState';

export type Selector<Result> = (state: RootState) => Result;

type Inputs<Values extends unknown[]> = { [Position in keyof Values]: Selector<Values[Position]> };

/** Defaults that are always the same value, so that a missing field does not make a screen draw again. */
export const NO_ITEMS: never[] = [];
export const NO_FIELDS: Record<string, never> = Object.freeze({});
Object.freeze(NO_ITEMS);

const valuesOf = <Values extends unknown[]>(inputs: Inputs<Values>, state: RootState) =>
  inputs.map((input) => input(state)) as Values;

/**
 * Computes again only when the result of an input has changed. Unlike `createSelector` it asks its inputs
 * on every read, also for a state that it has seen, because some of them follow the clock.
 *
 * Use it for each selector that builds a list or an object. Without it, the result is a new one at each read, and the
 * components that read it render again after every action.
 */
export function derive<Values extends unknown[], Result>(
  inputs: [...Inputs<Values>],
  compute: (...values: Values) => Result,
): Selector<Result> {
  // A product's selector outlives the menu that it last read, and must not keep that menu in memory.
  const remembered = weakMapMemoize(compute);
  return (state) => remembered(...valuesOf<Values>(inputs, state));
}

/** For a result that depends on the clock: computed again in each new minute, but new only when it differs. */
export function deriveEachMinute<Values extends unknown[], Result>(
  inputs: [...Inputs<Values>],
  compute: (...values: Values) => Result,
): Selector<Result> {
  const remembered = lruMemoize((_minute: number, ...values: Values) => compute(...values), {
    resultEqualityCheck: isDeepEqual,
  });
  // Each tile of the menu asks after each action, and the inputs of a time are many.
  const answers = new WeakMap<RootState, { minute: number; result: Result }>();
  return (state) => {
    const minute = Math.trunc(Date.now() / 60_000);
    const known = answers.get(state);
    if (known?.minute === minute) return known.result;
    const result = remembered(minute, ...valuesOf<Values>(inputs, state));
    answers.set(state, { minute, result });
    return result;
  };
}

/** Gives the same selector for the same arguments, for the life of the app. */
export function memoizeByArguments<Args extends unknown[], Result>(
  make: (...args: Args) => Selector<Result>,
): (...args: Args) => Selector<Result> {
  const made = new Map<string, Selector<Result>>();
  return (...args) => {
    const key = JSON.stringify(args);
    const selector = made.get(key) ?? make(...args);
    made.set(key, selector);
    return selector;
  };
}

/** The same for an argument too large to be a key: its selector is kept until a different list comes under that key. */
export function memoizeByList<Item, Result>(
  keyOf: (item: Item) => string | undefined,
  make: (list: readonly Item[]) => Selector<Result>,
): (list: readonly Item[]) => Selector<Result> {
  const made = new Map<string, { list: readonly Item[]; selector: Selector<Result> }>();
  return (list) => {
    const key = list.map(keyOf).join();
    const known = made.get(key);
    if (known && isDeepEqual(known.list, list)) return known.selector;
    const selector = make(list);
    made.set(key, { list, selector });
    return selector;
  };
}
