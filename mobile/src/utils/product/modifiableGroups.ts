import { EModifierGroupType, type FilledModifierGroup, type SelectedModifierGroup } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { offeredItemsOf } from './sauceRules';
import { chosenIn } from './selectionRules';

/** ZAQ sells sides and drinks beside a dish. They become a part of it only on the way into a meal. */
const areSoldBeside = ({ modifierGroupType }: FilledModifierGroup) =>
  isBrandIn(BRAND_IDS.ZAQ) && modifierGroupType === EModifierGroupType.EXTRAS;

/** The groups with the items that a list of a dish's modifiers holds. `selection` is what the dish has brought along. */
export const modifiableGroupsOf = (groups: readonly FilledModifierGroup[], selection: SelectedModifierGroup[] = []) =>
  groups
    .map((group) => {
      const offered = offeredItemsOf(group, selection);
      if (!areSoldBeside(group)) return offered;
      const broughtAlong = chosenIn(selection, group.productGroupId).map(({ productId }) => productId);
      const modifierItems = offered.modifierItems.filter((item) => broughtAlong.includes(item.modifierProductId));
      return { ...offered, modifierItems };
    })
    .filter(({ modifierItems }) => modifierItems.length > 0);
