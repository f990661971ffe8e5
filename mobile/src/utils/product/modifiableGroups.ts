import type { FilledModifierGroup, MenuProducts, SelectedModifierGroup } from '@corvane/core';
import { isSoldAsSeparateLine } from './groupKinds';
import { canChooseOrRemove, quantityOf } from './groupPress';
import { offeredGroupIgnoringRemovedSauces } from './sauceRules';

/** Leaves out fixed items, such as a burger's meat. Sold-out items can stay, because lists show them as sold out. */
export const modifiableGroupsOf = (
  groups: readonly FilledModifierGroup[],
  products: MenuProducts,
  selection: SelectedModifierGroup[] = [],
) =>
  groups
    .map((group) => {
      const offered = offeredGroupIgnoringRemovedSauces(group, selection);
      const modifierItems = offered.modifierItems.filter((item) => {
        const isChosen = quantityOf(selection, group, item) > 0;
        return isSoldAsSeparateLine(group) ? isChosen : canChooseOrRemove(selection, group, item, products);
      });
      return { ...offered, modifierItems };
    })
    .filter(({ modifierItems }) => modifierItems.length > 0);
