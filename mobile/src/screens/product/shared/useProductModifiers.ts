import {
  type AnyModifierGroup,
  collectProductSelectedModifiers,
  isDeepEqual,
  type SelectedModifierGroup,
  useSeededState,
} from '@corvane/core';

export { useProductModifiers } from '@corvane/core';

/** The modifiers chosen for a deal's item. They start over when the groups change. @public */
export function useDealProductModifiers(groups?: readonly AnyModifierGroup[]) {
  const start = { groups, selection: collectProductSelectedModifiers(groups) };
  const [held, setHeld] = useSeededState(start, isDeepEqual);
  return {
    selectedModifiers: held.selection,
    onModifiersChange: (selection: SelectedModifierGroup[]) => setHeld({ groups, selection }),
  };
}
