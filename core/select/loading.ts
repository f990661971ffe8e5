import type { RootState } from '../store/RootState';
import type { LoadingState } from '../store/state/loading';
import { derive, memoizeByArguments } from './derive';

/**
 * The `loading` slice: which operations are running or have failed. Only contains operations with actions such as
 * `changeLocation_REQUEST`, not API calls.
 */
export const data = (state: RootState) => state.loading;

/** Selects the loading states of the operations with these names, such as "location/changeLocation". */
export const dataByActions = memoizeByArguments((names: readonly string[]) =>
  derive(
    names.map((name) => (state: RootState) => data(state)[name]),
    (...entries): LoadingState =>
      Object.fromEntries(entries.flatMap((entry, position) => (entry ? [[names[position], entry]] : []))),
  ),
);
