import { defaultEntryOf, getPreservedModifiers, type RootState, type SelectedModifierGroup } from '@corvane/core';
import { createRemovalTest } from '../../utils/product/selectionAvailability';
import { select } from './select';

type Selection = readonly SelectedModifierGroup[];

/** What the customer has chosen for one dish, as another one takes it over, such as another size. */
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

/** The same for the first item of a combo that is made of the dish. */
export function carryOverChoicesToCombo(state: RootState, comboId: string, dishId: string, selection: Selection) {
  const [slot] = select.product.filledChildProducts(comboId)(state);
  const item = slot && defaultEntryOf(slot.products, slot);
  return carryOverChoices(state, item?.id, dishId, selection);
}
