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

/** Functions that lead from a product page to another size of the product, or to the meal that contains the product. */
export function useSizeAndMealNavigation({ id, lineItemId, openedLine, categoryValidity }: ProductDetailsParams) {
  const { getState } = useStore<RootState>();
  const navigation = useNavigation<ScreenProps<'SINGLE_PRODUCT_DETAILS'>['navigation']>();
  const { isExtrasLimitReached } = useMoreProductsDisabled();
  const { makeItAMeal, upgradeProducts } = useAppSelector(select.product.byId(id));
  const upgradeId = makeItAMeal ? upgradeProducts?.[0] : undefined;
  // The id of the meal that contains the product. `undefined` if the customer can't turn the product into a meal.
  const mealId = useAppSelector((state) => select.menu.products(state)[upgradeId ?? '']?.id);

  return {
    hasMeal: mealId !== undefined,

    /** Shows another size on the same page. The other route parameters stay. */
    showSize(sizeId: string, more?: Pick<ProductDetailsParams, 'previousChildProducts'>) {
      if (sizeId !== id) navigation.setParams({ id: sizeId, ...more });
    },

    /**
     * Opens the page of the meal that contains this product. The back button then returns to the product, with the
     * customer's choices.
     */
    showMeal(selection: SelectedModifierGroup[], dishQuantity?: number) {
      if (mealId === undefined) return;
      // If `dishQuantity` is given, the bag only needs room for one meal, because `limitQuantityToRoom` can reduce the
      // quantity. Otherwise, the whole edited line must fit.
      const requiredRoom = dishQuantity ? 1 : openedLine?.quantity;
      // If a bag line becomes a meal, check the meal's quantity limit here. The meal's page saves edited lines without
      // a check.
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
