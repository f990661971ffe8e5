import { initialState } from '../store/initialState';
import type { RootState, SliceStates } from '../store/RootState';

export type StateChanges = { [Slice in keyof SliceStates]?: Partial<SliceStates[Slice]> };

export function aState(changes: StateChanges = {}): RootState {
  const slices: Record<string, object> = initialState;
  const changed = Object.entries(changes).map(([name, fields]) => [name, { ...slices[name], ...fields }]);
  return { ...initialState, ...Object.fromEntries(changed) };
}
