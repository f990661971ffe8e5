import type { RootState, SelectedModifierGroup } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { showBagError } from '../../../components/notices/notices';
import type { ProductDetailsParams } from '../../../config/navigation/params/product';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { EMenuTabScreens, EModalScreens } from '../../../config/navigation/routes';
import { limitQuantityToRoom, useMoreProductsDisabled } from '../../../hooks/bag/quantityLimits';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { carryOverChoicesToCombo } from '../../../store/select/carryOverChoices';
import { select } from '../../../store/select/select';

export function useSizeAndMealNavigation({ id, lineItemId, openedLine, categoryValidity }: ProductDetailsParams) {
  const { getState } = useStore<RootState>();
  const navigation = useNavigation<ScreenProps<'SINGLE_PRODUCT_DETAILS'>['navigation']>();
  const { isExtrasLimitReached } = useMoreProductsDisabled();
  const { makeItAMeal, upgradeProducts } = useAppSelector(select.product.byId(id));
  const upgradeId = makeItAMeal ? upgradeProducts?.[0] : undefined;
  // `undefined` if the customer can't turn the product into a meal.
  const mealId = useAppSelector((state) => select.menu.products(state)[upgradeId ?? '']?.id);

  return {
    hasMeal: mealId !== undefined,

    /** Keeps the other route parameters. */
    showSize(sizeId: string, more?: Pick<ProductDetailsParams, 'previousChildProducts'>) {
      if (sizeId !== id) navigation.setParams({ id: sizeId, ...more });
    },

    /** The back button then returns to the product with the customer's choices. */
    showMeal(selection: SelectedModifierGroup[], dishQuantity?: number) {
      if (mealId === undefined) return;
      // With `dishQuantity`, room for one meal is enough, because `limitQuantityToRoom` can reduce the quantity.
      const requiredRoom = dishQuantity ? 1 : openedLine?.quantity;
      // The meal's page saves edited lines without a check, so check the quantity limit here.
      if (lineItemId !== undefined && isExtrasLimitReached(mealId, requiredRoom)) {
        return showBagError(t('bag.itemMaxQuantity'));
      }
      const quantity = dishQuantity && limitQuantityToRoom(getState(), mealId, dishQuantity);
      const selectedModifiers = carryOverChoicesToCombo(getState(), mealId, id, selection);
      const meal = { id: mealId, selectedModifiers, isOverDish: true, categoryValidity, quantity };
      if (lineItemId === undefined) navigation.push(EMenuTabScreens.COMBO_PRODUCT_DETAILS, meal);
      else navigation.push(EModalScreens.PRODUCT_COMBO_MODIFY, { ...meal, lineItemId, openedLine });
    },
  };
}
