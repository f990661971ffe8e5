import { initialState } from '../store/initialState';
import type { RootState, SliceStates } from '../store/RootState';

export type StateChanges = { [Section in keyof SliceStates]?: Partial<SliceStates[Section]> };

/** The first state with some fields of some sections replaced, for reading it with a selector. */
export function aState(changes: StateChanges = {}): RootState {
  const sections: Record<string, object> = initialState;
  const changed = Object.entries(changes).map(([name, fields]) => [name, { ...sections[name], ...fields }]);
  return { ...initialState, ...Object.fromEntries(changed) };
}
