import {
  type AnyModifierGroup,
  EModifierGroupType,
  type FilledModifierItem,
  isPredefinedModifier,
  needsAChoice,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

/** The position of the group that contains the ingredients of a Nobix dish, whatever the group's type is. */
const NOBIX_INGREDIENTS_GROUP_INDEX = 0;

const holdsIngredients = ({ modifierGroupType }: AnyModifierGroup, index: number) =>
  modifierGroupType === EModifierGroupType.RECIPE ||
  (index === NOBIX_INGREDIENTS_GROUP_INDEX && isBrandIn(BRAND_IDS.Nobix));

/**
 * True for a group of ingredients that come with the dish, such as lettuce and cheese. False if the group requires a
 * choice.
 */
export const isRecipe = (group: AnyModifierGroup, index: number): boolean =>
  holdsIngredients(group, index) && !needsAChoice(group);

/** Returns the ingredients and other modifiers that come with the dish, such as lettuce. */
export const includedItemsOf = (groups: readonly AnyModifierGroup[]): FilledModifierItem[] =>
  groups.flatMap((group, index) =>
    (group.modifierItems ?? []).filter(
      // Include ingredients with variants, such as "extra lettuce". In the menu, their `defaultQuantity` can be 0,
      // although the dish contains them.
      (item) => isPredefinedModifier(item) || (isRecipe(group, index) && item.modifierItems?.length),
    ),
  );
