import type { ComboSelectionUpdate, ProductDetailsParams } from '../../../../config/navigation/params/product';
import { useItemAnalytics } from '../useSaveToBag';

export const itemsForAnalytics = ({ selectedChildProducts }: ComboSelectionUpdate) => ({
  selectedChildProducts,
  selectedModifiers: selectedChildProducts.flatMap((child) => child?.modifierGroups ?? []),
});

export function useLogComboView({ id, lineItemId, from, index }: ProductDetailsParams, choices: ComboSelectionUpdate) {
  const price = choices.summary.totalPrice;
  useItemAnalytics({
    ...itemsForAnalytics(choices),
    productId: id,
    lineItemId,
    quantity: 1,
    price,
    listName: from,
    index,
  });
}
