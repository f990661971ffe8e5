import { defaultEntryOf, getPreservedModifiers, type RootState, type SelectedModifierGroup } from '@corvane/core';
import { createRemovalTest } from '../../utils/product/selectionAvailability';
import { select } from './select';

type Selection = readonly SelectedModifierGroup[];

/**
 * Returns the modifiers for another dish, such as a larger size (`nextDishId`). Keeps the customer's changes to the
 * first dish (`dishId`) where possible.
 */
export function carryOverChoices(
  state: RootState,
  nextDishId: string | undefined,
  dishId: string,
  selection?: Selection,
) {
  const groupsOf = (id?: string) => select.product.filledModifiers(id)(state);
  const isRefusal = createRemovalTest(select.menu.products(state));
  return getPreservedModifiers(groupsOf(nextDishId), selection, groupsOf(dishId), isRefusal);
}

/**
 * Returns the modifiers for a combo's first item. Use this when a customer turns a dish (`dishId`) into a combo, to
 * keep their changes.
 */
export function carryOverChoicesToCombo(state: RootState, comboId: string, dishId: string, selection: Selection) {
  const [slot] = select.product.filledChildProducts(comboId)(state);
  const item = slot && defaultEntryOf(slot.products, slot);
  return carryOverChoices(state, item?.id, dishId, selection);
}
