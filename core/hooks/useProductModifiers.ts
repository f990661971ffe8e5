import { useState } from 'react';
import type { SelectedModifierGroup } from '../domain/records/bagLine';
import {
  fitSelection,
  getPreservedModifiers,
  type RemovalModifierTest,
  type SelectionWithGroups,
} from '../rules/modifiers/carryOver';
import { collectProductSelectedModifiers } from '../rules/modifiers/defaultModifiers';
import type { AnyModifierGroup } from '../rules/modifiers/fillModifiers';
import { isDeepEqual } from '../rules/values/isDeepEqual';
import { useSeededState } from './useSeededState';

/** Without a `savedSelection`, the dish's default modifiers are selected at first. */
export function useProductModifiers(
  groups: readonly AnyModifierGroup[] | undefined,
  savedSelection: SelectedModifierGroup[] | undefined,
  isRefusal: RemovalModifierTest,
) {
  const [choice, setChoice] = useState<SelectionWithGroups | undefined>(
    savedSelection && { selection: savedSelection },
  );
  const defaultModifiers = collectProductSelectedModifiers(groups);
  // `choice` keeps modifiers that this restaurant doesn't offer, because the customer may switch to another one.
  const selectedModifiers = choice ? fitSelection(choice, groups, isRefusal) : defaultModifiers;
  return {
    /** `undefined` means the default modifiers. */
    choice,
    /** The selection, adapted to the modifiers that the selected restaurant offers. */
    selectedModifiers,
    onModifiersChange: (selection: SelectedModifierGroup[]) => setChoice({ selection, offeredGroups: groups }),
    /** Applies the customer's changes to another size, whose groups are `next`. Call this before the size changes. */
    carryTo(next: readonly AnyModifierGroup[]) {
      if (!choice) return;
      setChoice({ selection: getPreservedModifiers(next, selectedModifiers, groups, isRefusal), offeredGroups: next });
    },
    setToDefault: () => setChoice(undefined),
    defaultModifiers,
  };
}

/** Resets the selection if `groups` changes. @public */
export function useDealProductModifiers(groups?: readonly AnyModifierGroup[]) {
  const defaults = { groups, selection: collectProductSelectedModifiers(groups) };
  const [current, setCurrent] = useSeededState(defaults, isDeepEqual);
  return {
    selectedModifiers: current.selection,
    onModifiersChange: (selection: SelectedModifierGroup[]) => setCurrent({ groups, selection }),
  };
}
