import {
  type AnyModifierGroup,
  collectProductSelectedModifiers,
  isDeepEqual,
  type SelectedModifierGroup,
  useProductModifiers as useFittedModifiers,
  useSeededState,
} from '@corvane/core';

/** The modifiers chosen on a product page. They are carried over when the groups change (another size, a new menu). */
export function useProductModifiers(groups?: readonly AnyModifierGroup[], initialSelection?: SelectedModifierGroup[]) {
  const choice = useFittedModifiers(groups, initialSelection);
  return { ...choice, setToDefault: () => choice.onModifiersChange(choice.defaultModifiers) };
}

/** The modifiers chosen for a deal's item. They start over when the groups change. @public */
export function useDealProductModifiers(groups?: readonly AnyModifierGroup[]) {
  const start = { groups, selection: collectProductSelectedModifiers(groups) };
  const [held, setHeld] = useSeededState(start, isDeepEqual);
  return {
    selectedModifiers: held.selection,
    onModifiersChange: (selection: SelectedModifierGroup[]) => setHeld({ groups, selection }),
  };
}
