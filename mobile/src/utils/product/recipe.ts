import {
  type AnyModifierGroup,
  EModifierGroupType,
  type FilledModifierItem,
  isPredefinedModifier,
  needsAChoice,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

/** At Nobix, a dish's first group contains its ingredients, even if the group's type isn't `RECIPE`. */
const NOBIX_INGREDIENTS_GROUP_INDEX = 0;

const holdsIngredients = ({ modifierGroupType }: AnyModifierGroup, index: number) =>
  modifierGroupType === EModifierGroupType.RECIPE ||
  (index === NOBIX_INGREDIENTS_GROUP_INDEX && isBrandIn(BRAND_IDS.Nobix));

/** True for ingredients that come with the dish, such as lettuce. False if the group requires a choice. */
export const isRecipe = (group: AnyModifierGroup, index: number): boolean =>
  holdsIngredients(group, index) && !needsAChoice(group);

export const includedItemsOf = (groups: readonly AnyModifierGroup[]): FilledModifierItem[] =>
  groups.flatMap((group, index) =>
    (group.modifierItems ?? []).filter(
      // The menu may send 0 as the default quantity of an ingredient with variants, such as "extra lettuce".
      (item) => isPredefinedModifier(item) || (isRecipe(group, index) && item.modifierItems?.length),
    ),
  );
