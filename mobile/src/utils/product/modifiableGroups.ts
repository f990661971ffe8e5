import type { FilledModifierGroup, MenuProducts, SelectedModifierGroup } from '@corvane/core';
import { isSoldAsSeparateLine } from './groupKinds';
import { canChooseOrRemove, quantityOf } from './groupPress';
import { offeredGroupWithoutBoxes } from './sauceRules';

/**
 * Returns the groups and items for the list in which a dish's modifiers can be changed. `selection` contains the
 * modifiers that the dish already has.
 */
export const modifiableGroupsOf = (
  groups: readonly FilledModifierGroup[],
  products: MenuProducts,
  selection: SelectedModifierGroup[] = [],
) =>
  groups
    .map((group) => {
      const offered = offeredGroupWithoutBoxes(group, selection);
      // Extras such as sides are usually separate lines in the bag, so don't offer them here. But if the dish already
      // contains one, for example because it was turned into a meal, the customer must be able to change it.
      const modifierItems = offered.modifierItems.filter((item) =>
        isSoldAsSeparateLine(group)
          ? quantityOf(selection, group, item) > 0
          : canChooseOrRemove(selection, group, item, products),
      );
      return { ...offered, modifierItems };
    })
    .filter(({ modifierItems }) => modifierItems.length > 0);
