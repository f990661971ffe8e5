import type { FilledModifierGroup, MenuProducts, SelectedModifierGroup } from '@corvane/core';
import { isSoldAsSeparateLine } from './groupKinds';
import { isOffered, quantityOf } from './groupPress';
import { offeredWithoutBoxes } from './sauceRules';

/** The groups with the items that a list of a dish's modifiers holds. `selection` is what the dish has brought along. */
export const modifiableGroupsOf = (
  groups: readonly FilledModifierGroup[],
  products: MenuProducts,
  selection: SelectedModifierGroup[] = [],
) =>
  groups
    .map((group) => {
      const offered = offeredWithoutBoxes(group, selection);
      // What is sold beside a dish becomes a part of it only on the way into a meal.
      const modifierItems = offered.modifierItems.filter((item) =>
        isSoldAsSeparateLine(group)
          ? quantityOf(selection, group, item) > 0
          : isOffered(selection, group, item, products),
      );
      return { ...offered, modifierItems };
    })
    .filter(({ modifierItems }) => modifierItems.length > 0);
