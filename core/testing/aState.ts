import { initialState } from '../store/initialState';
import type { RootState, SliceStates } from '../store/RootState';

/** The fields of the initial state that a test replaces, grouped by slice. */
export type StateChanges = { [Slice in keyof SliceStates]?: Partial<SliceStates[Slice]> };

/** Returns the store's initial state with these changes, for testing selectors. */
export function aState(changes: StateChanges = {}): RootState {
  const slices: Record<string, object> = initialState;
  const changed = Object.entries(changes).map(([name, fields]) => [name, { ...slices[name], ...fields }]);
  return { ...initialState, ...Object.fromEntries(changed) };
}
