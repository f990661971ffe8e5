import { initialState } from '../store/initialState';
import type { RootState, SliceStates } from '../store/RootState';

/** The fields to change, by the name of their slice. */
export type StateChanges = { [Slice in keyof SliceStates]?: Partial<SliceStates[Slice]> };

/** Returns the store's initial state with these changes, for testing selectors. */
export function aState(changes: StateChanges = {}): RootState {
  const slices: Record<string, object> = initialState;
  const changed = Object.entries(changes).map(([name, fields]) => [name, { ...slices[name], ...fields }]);
  return { ...initialState, ...Object.fromEntries(changed) };
}
