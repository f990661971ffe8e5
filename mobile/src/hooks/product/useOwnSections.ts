import { EModifierGroupType } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { useMultipleModifiersSections } from './modifierSections';

const { SAUCES, MODIFICATIONS, SELECTIONS, WINGTYPE } = EModifierGroupType;
const EDITABLE_TYPES: readonly (EModifierGroupType | undefined)[] = [SAUCES, MODIFICATIONS, SELECTIONS, WINGTYPE];

/** The groups of an extra that the customer can choose in. */
export function useOwnSections(extraId: string) {
  const groups = useAppSelector(select.product.filledModifiers(extraId));
  return useMultipleModifiersSections(groups.filter((group) => EDITABLE_TYPES.includes(group.modifierGroupType)));
}
