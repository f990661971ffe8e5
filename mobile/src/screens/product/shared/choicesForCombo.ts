import { getPreservedModifiers, type RootState, type SelectedModifierGroup } from '@corvane/core';
import { select } from '../../../store/select/select';

/** What the customer has chosen for a dish, as the first item of the combo that is made of it takes it over. */
export function choicesForCombo(
  state: RootState,
  comboId: string,
  dishId: string,
  selection: SelectedModifierGroup[],
): SelectedModifierGroup[] {
  const [slot] = select.product.filledChildProducts(comboId)(state);
  const item = slot?.products.find(({ id }) => id === slot.defaultProductId) ?? slot?.products[0];
  return getPreservedModifiers(item?.modifiers, selection, select.product.filledModifiers(dishId)(state));
}
