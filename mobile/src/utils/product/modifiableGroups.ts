import type { FilledModifierGroup, SelectedModifierGroup } from '@corvane/core';
import { offeredItemsOf } from './sauceRules';
import { chosenIn, isSoldBeside } from './selectionRules';

/** The groups with the items that a list of a dish's modifiers holds. `selection` is what the dish has brought along. */
export const modifiableGroupsOf = (groups: readonly FilledModifierGroup[], selection: SelectedModifierGroup[] = []) =>
  groups
    .map((group) => {
      const offered = offeredItemsOf(group, selection);
      if (!isSoldBeside(group)) return offered;
      // Such an extra becomes a part of the dish only on the way into a meal.
      const broughtAlong = chosenIn(selection, group.productGroupId).map(({ productId }) => productId);
      const modifierItems = offered.modifierItems.filter((item) => broughtAlong.includes(item.modifierProductId));
      return { ...offered, modifierItems };
    })
    .filter(({ modifierItems }) => modifierItems.length > 0);
