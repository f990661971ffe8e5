import type { RootState } from '../store/RootState';
import type { OperationStates } from '../store/state/loading';
import { derive, memoizeByArguments } from './derive';

/**
 * The `loading` slice: which operations are running or have failed. Actions such as `changeLocation_REQUEST` update it.
 * For API calls, read `state.loads`.
 */
export const data = (state: RootState) => state.loading;

/**
 * Selects the entries of the `loading` slice for these actions, named without `_REQUEST`, such as
 * "location/changeLocation".
 */
export const dataByActions = memoizeByArguments((names: readonly string[]) =>
  derive(
    names.map((name) => (state: RootState) => data(state)[name]),
    (...entries): OperationStates =>
      Object.fromEntries(entries.flatMap((entry, position) => (entry ? [[names[position], entry]] : []))),
  ),
);
