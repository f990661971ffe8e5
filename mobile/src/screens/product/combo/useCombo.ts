import type { FilledSlotEntry, SelectedModifierGroup } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import type { ProductDetailsParams } from '../../../config/navigation/params/product';
import { useFavoriteItemModifiers } from '../../../hooks/favorites/useFavoriteHook';
import { useSelectedComboPriceAndCalories } from '../../../hooks/product/priceAndCalories';
import { useChildProducts } from '../../../hooks/product/useChildProducts';
import { useMissingChoiceOfCombo } from '../../../hooks/product/useMissingChoice';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { createRemovalTest } from '../../../utils/product/selectionAvailability';
import { findUnofferedComboChoices, withUnofferedChoices } from '../shared/unofferedChoices';
import { useSizeAndMealNavigation } from '../shared/useSizeAndMealNavigation';
import { useResizeCombo } from './useResizeCombo';

export type Combo = ReturnType<typeof useCombo>;

export function useCombo(params: ProductDetailsParams) {
  const { id, lineItemId, favHashCode, selectedModifiers, previousChildProducts } = params;
  const slots = useAppSelector(select.product.filledChildProducts(id));
  const products = useAppSelector(select.menu.products);
  const lineItems = useAppSelector(select.bag.childProductsByLineItem(lineItemId));
  const { showSize } = useSizeAndMealNavigation(params);
  const resizeCombo = useResizeCombo(id);

  const favorite = useFavoriteItemModifiers(favHashCode, products);
  const initial = favorite?.childItems ?? lineItems;
  const choice = useChildProducts(
    slots,
    selectedModifiers,
    initial,
    previousChildProducts,
    createRemovalTest(products),
  );
  const selection = choice.selectedChildProducts;
  const summary = useSelectedComboPriceAndCalories(id, selection);

  // Other screens keep these functions in their route parameters, so plain functions would use stale choices.
  const replaceItem = useEventCallback(
    (product: FilledSlotEntry, position: number) => void choice.onChildProductChange(product, position),
  );
  const modifyItem = useEventCallback(
    (position: number, groups: SelectedModifierGroup[]) => void choice.onChildProductModifierChange(position, groups),
  );

  const missingChoice = useMissingChoiceOfCombo(selection, modifyItem);

  return {
    slots,
    /** One entry for each slot, such as the drink. `null` if nothing is chosen for the slot. */
    selection,
    childItems: selection.filter((child) => child !== null),
    summary,
    /** A choice that an item of the combo still needs, such as a sauce. */
    missingChoice,
    subtitles: {
      price: summary.totalPrice,
      calories: summary.totalCalories,
      selections: withUnofferedChoices(
        summary.childItemsString,
        findUnofferedComboChoices(choice.choices, slots, products),
      ),
      modifications: summary.modifiersString,
    },
    /** The first item that the customer can't replace, such as the burger. */
    fixedProductId: slots.find((slot) => slot.products.length === 1)?.products[0]?.id,
    replaceItem,
    modifyItem,
    showSize: (sizeId: string) =>
      // `selection` is empty if the restaurant doesn't sell this size. An empty list would delete earlier choices.
      showSize(sizeId, selection.length > 0 ? { previousChildProducts: resizeCombo(selection, sizeId) } : undefined),
  };
}
