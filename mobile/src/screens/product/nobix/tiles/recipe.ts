import {
  type AnyModifierGroup,
  EModifierGroupType,
  type FilledModifierItem,
  isPredefinedModifier,
  needsAChoice,
} from '@corvane/core';
import { hasIntensities } from './intensities';

const NOBIX_INGREDIENTS_GROUP_INDEX = 0;

/** Whether its items are on unless the customer takes them off. What has to be chosen does not come with the dish. */
export const isRecipe = (group: AnyModifierGroup, index: number): boolean =>
  (index === NOBIX_INGREDIENTS_GROUP_INDEX || group.modifierGroupType === EModifierGroupType.RECIPE) &&
  !needsAChoice(group);

/** What comes with the dish. An ingredient that can be had easy or extra may do so with a default quantity of 0. */
export const includedItemsOf = (groups: readonly AnyModifierGroup[]): FilledModifierItem[] =>
  groups.flatMap((group, index) =>
    (group.modifierItems ?? []).filter(
      (item) => isPredefinedModifier(item) || (isRecipe(group, index) && hasIntensities(item)),
    ),
  );
