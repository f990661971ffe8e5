import { ActionCodes, type ChildLine, EModifierGroupType, type MenuProducts } from '@corvane/core';
import { getIntensityModifierByActionCode } from '../product/modifierItems';
import { productIdsOf } from './lineContents';

type Dish = Pick<ChildLine, 'productId' | 'modifierGroups' | 'childItems'>;

const keptDefaultToppingsOf = (line: Dish, menu: MenuProducts): string[] => [
  ...(menu[line.productId]?.modifiers ?? []).flatMap(({ modifierGroupType, modifierItems = [] }) =>
    modifierItems.flatMap(({ modifierItems: levels, modifierProductId }) => {
      // If the menu offers "No onions", the dish has onions unless the line contains this removal.
      const removalId = getIntensityModifierByActionCode(levels, ActionCodes.NO)?.modifierProductId;
      if (removalId) return productIdsOf(line).includes(removalId) ? [] : modifierProductId;
      return levels?.length && modifierGroupType === EModifierGroupType.RECIPE ? modifierProductId : [];
    }),
  ),
  ...(line.childItems ?? []).flatMap((child) => keptDefaultToppingsOf(child, menu)),
];

/** The ids of toppings that come with the dish. Only finds those with amounts, because the line lists the others. */
export const soldOutToppingsOf = (line: Dish, menu: MenuProducts): string[] =>
  [...new Set(keptDefaultToppingsOf(line, menu))].filter((id) => menu[id]?.isAvailable === false);
