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
 * Returns the selected modifiers of a dish, and functions that change them. At first, the saved modifiers are selected
 * or, if there are none, the dish's defaults. If the customer switches to a restaurant that lacks a selected modifier,
 * the hook remembers it, and selects it again at the next restaurant that has it.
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
    /**
     * What the customer has selected or saved, including modifiers that `groups` lacks. `undefined` if the dish has its
     * defaults.
     */
    choice,
    selectedModifiers,
    onModifiersChange: (selection: SelectedModifierGroup[]) => setChoice({ selection, offeredGroups: groups }),
    /**
     * Applies the customer's changes to another size of the dish. `next` are the modifier groups of this size. Call
     * this before the size changes.
     */
    carryTo(next: readonly AnyModifierGroup[]) {
      if (!choice) return;
      setChoice({ selection: getPreservedModifiers(next, selectedModifiers, groups, isRefusal), offeredGroups: next });
    },
    setToDefault: () => setChoice(undefined),
    defaultModifiers,
  };
}

/** Returns the modifiers that are selected for a deal's product. They are reset when the groups change. @public */
export function useDealProductModifiers(groups?: readonly AnyModifierGroup[]) {
  const defaults = { groups, selection: collectProductSelectedModifiers(groups) };
  const [current, setCurrent] = useSeededState(defaults, isDeepEqual);
  return {
    selectedModifiers: current.selection,
    onModifiersChange: (selection: SelectedModifierGroup[]) => setCurrent({ groups, selection }),
  };
}
