import type { RootState } from '../store/RootState';
import type { OperationStates } from '../store/state/loading';
import { derive, memoizeByArguments } from './derive';

/** Actions that end in `_REQUEST`, `_SUCCESS` or `_FAILURE` update this slice. For API calls, read `state.loads`. */
export const data = (state: RootState) => state.loading;

export const dataByActions = memoizeByArguments((names: readonly string[]) =>
  derive(
    names.map((name) => (state: RootState) => data(state)[name]),
    (...entries): OperationStates =>
      Object.fromEntries(entries.flatMap((entry, position) => (entry ? [[names[position], entry]] : []))),
  ),
);
