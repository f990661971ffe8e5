import type { RootState, SelectedModifierGroup } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import type { ProductDetailsParams } from '../../../config/navigation/params/product';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { EMenuTabScreens, EModalScreens } from '../../../config/navigation/routes';
import { quantityThatFits } from '../../../hooks/bag/quantityLimits';
import { useAppSelector } from '../../../store/hooks';
import { choicesForCombo } from '../../../store/select/choicesFor';
import { select } from '../../../store/select/select';

/** The ways from a product's page to that of another size, or of its meal. */
export function useSizeAndMealNavigation({ id, lineItemId, openedLine, categoryValidity }: ProductDetailsParams) {
  const { getState } = useStore<RootState>();
  const navigation = useNavigation<ScreenProps<'SINGLE_PRODUCT_DETAILS'>['navigation']>();
  const { makeItAMeal, upgradeProducts } = useAppSelector(select.product.byId(id));
  const upgradeId = makeItAMeal ? upgradeProducts?.[0] : undefined;
  // The menu may lack the meal.
  const mealId = useAppSelector((state) => select.menu.products(state)[upgradeId ?? '']?.id);

  return {
    hasMeal: mealId !== undefined,

    /** The page stays, and so do its other parameters. */
    showSize(sizeId: string, more?: Pick<ProductDetailsParams, 'previousChildProducts'>) {
      if (sizeId !== id) navigation.setParams({ id: sizeId, ...more });
    },

    /** The page stays below the meal's, as the customer has left it. */
    showMeal(selection: SelectedModifierGroup[], dishQuantity?: number) {
      if (mealId === undefined) return;
      const quantity = dishQuantity && quantityThatFits(getState(), mealId, dishQuantity);
      const selectedModifiers = choicesForCombo(getState(), mealId, id, selection);
      const meal = { id: mealId, selectedModifiers, isOverDish: true, categoryValidity, quantity };
      if (lineItemId === undefined) navigation.push(EMenuTabScreens.COMBO_PRODUCT_DETAILS, meal);
      else navigation.push(EModalScreens.PRODUCT_COMBO_MODIFY, { ...meal, lineItemId, openedLine });
    },
  };
}
