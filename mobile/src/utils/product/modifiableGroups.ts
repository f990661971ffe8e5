import type { FilledModifierGroup, MenuProducts, SelectedModifierGroup } from '@corvane/core';
import { isSoldAsSeparateLine } from './groupKinds';
import { canChooseOrRemove, quantityOf } from './groupPress';
import { offeredGroupWithoutBoxes } from './sauceRules';

/** Returns a dish's modifier groups with only the items that the customer can change. */
export const modifiableGroupsOf = (
  groups: readonly FilledModifierGroup[],
  products: MenuProducts,
  selection: SelectedModifierGroup[] = [],
) =>
  groups
    .map((group) => {
      const offered = offeredGroupWithoutBoxes(group, selection);
      // Extras, such as sides, are usually separate lines in the bag. Only list an extra if the dish already contains
      // it.
      const modifierItems = offered.modifierItems.filter((item) =>
        isSoldAsSeparateLine(group)
          ? quantityOf(selection, group, item) > 0
          : canChooseOrRemove(selection, group, item, products),
      );
      return { ...offered, modifierItems };
    })
    .filter(({ modifierItems }) => modifierItems.length > 0);
