import { useState } from 'react';
import type { SelectedModifierGroup } from '../domain/records/bagLine';
import { upgradeModifiers } from '../rules/modifiers/carryOver';
import { collectProductSelectedModifiers } from '../rules/modifiers/defaultModifiers';
import type { AnyModifierGroup } from '../rules/modifiers/fillModifiers';
import { isDeepEqual } from '../rules/values/isDeepEqual';

/** The customer's choice of modifiers, refitted whenever the groups change (another size, a new menu). */
export function useProductModifiers(groups?: readonly AnyModifierGroup[], savedSelection?: SelectedModifierGroup[]) {
  const defaultModifiers = collectProductSelectedModifiers(groups);
  const [selectedModifiers, onModifiersChange] = useState(() =>
    upgradeModifiers(savedSelection ?? defaultModifiers, groups),
  );
  const [fittedTo, setFittedTo] = useState(groups);
  if (!isDeepEqual(groups, fittedTo)) {
    setFittedTo(groups);
    onModifiersChange(upgradeModifiers(selectedModifiers, groups));
  }
  return { selectedModifiers, onModifiersChange, defaultModifiers };
}
