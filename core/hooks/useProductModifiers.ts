import { useState } from 'react';
import type { SelectedModifierGroup } from '../domain/records/bagLine';
import {
  fitSelection,
  getPreservedModifiers,
  type ModifierChoice,
  type RemovalModifierTest,
} from '../rules/modifiers/carryOver';
import { collectProductSelectedModifiers } from '../rules/modifiers/defaultModifiers';
import type { AnyModifierGroup } from '../rules/modifiers/fillModifiers';
import { isDeepEqual } from '../rules/values/isDeepEqual';
import { useSeededState } from './useSeededState';

/**
 * The customer's choice of modifiers. What fits the present groups is derived from it, so that another restaurant or a new menu takes
 * nothing away for good. Until the customer chooses, it is the saved selection, or what the dish comes with.
 */
export function useProductModifiers(
  groups: readonly AnyModifierGroup[] | undefined,
  savedSelection: SelectedModifierGroup[] | undefined,
  isRefusal: RemovalModifierTest,
) {
  const [choice, setChoice] = useState<ModifierChoice | undefined>(savedSelection && { selection: savedSelection });
  const defaultModifiers = collectProductSelectedModifiers(groups);
  const selectedModifiers = choice ? fitSelection(choice, groups, isRefusal) : defaultModifiers;
  return {
    /** As the customer made it, also where not all of it fits. */
    choice,
    selectedModifiers,
    onModifiersChange: (selection: SelectedModifierGroup[]) => setChoice({ selection, offeredGroups: groups }),
    /** For another size, which is about to take the place of the present one. */
    carryTo(next: readonly AnyModifierGroup[]) {
      if (!choice) return;
      setChoice({ selection: getPreservedModifiers(next, selectedModifiers, groups, isRefusal), offeredGroups: next });
    },
    setToDefault: () => setChoice(undefined),
    defaultModifiers,
  };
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
