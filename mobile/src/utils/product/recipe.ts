import {
  type AnyModifierGroup,
  EModifierGroupType,
  type FilledModifierItem,
  isPredefinedModifier,
  needsAChoice,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

/** There, the group holds the ingredients whatever its type. */
const NOBIX_INGREDIENTS_GROUP_INDEX = 0;

const holdsIngredients = ({ modifierGroupType }: AnyModifierGroup, index: number) =>
  modifierGroupType === EModifierGroupType.RECIPE ||
  (index === NOBIX_INGREDIENTS_GROUP_INDEX && isBrandIn(BRAND_IDS.Nobix));

/** Whether its items are on unless the customer takes them off. What has to be chosen does not come with the dish. */
export const isRecipe = (group: AnyModifierGroup, index: number): boolean =>
  holdsIngredients(group, index) && !needsAChoice(group);

/** What comes with the dish. An ingredient that can be had easy or extra may do so with a default quantity of 0. */
export const includedItemsOf = (groups: readonly AnyModifierGroup[]): FilledModifierItem[] =>
  groups.flatMap((group, index) =>
    (group.modifierItems ?? []).filter(
      (item) => isPredefinedModifier(item) || (isRecipe(group, index) && item.modifierItems?.length),
    ),
  );
