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
 * Returns the modifiers that are selected for a dish. Until the customer changes them, these are the saved selection or
 * the dish's defaults. The hook remembers the original choice, and adapts it to the dish's modifier groups in each
 * render. So a modifier that one restaurant lacks is selected again as soon as the customer switches to a restaurant
 * that has it.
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
     * The original choice. The current groups may lack some of its modifiers. `undefined` if nothing was chosen or
     * saved.
     */
    choice,
    selectedModifiers,
    onModifiersChange: (selection: SelectedModifierGroup[]) => setChoice({ selection, offeredGroups: groups }),
    /** Adapts the choice to the groups of another size. Call it before this size replaces the current one. */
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
