import { defaultEntryOf, getPreservedModifiers, type RootState, type SelectedModifierGroup } from '@corvane/core';
import { createRemovalTest } from '../../utils/product/selectionAvailability';
import { select } from './select';

type Selection = readonly SelectedModifierGroup[];

/** Keeps the customer's changes to the first dish (`dishId`) where the next one, such as a larger size, allows them. */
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

/** For the combo's first item, if the customer turns a dish into a combo. */
export function carryOverChoicesToCombo(state: RootState, comboId: string, dishId: string, selection: Selection) {
  const [slot] = select.product.filledChildProducts(comboId)(state);
  const item = slot && defaultEntryOf(slot.products, slot);
  return carryOverChoices(state, item?.id, dishId, selection);
}
