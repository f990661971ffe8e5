import type { ComboSelectionUpdate, ProductDetailsParams } from '../../../../config/navigation/params/product';
import { useItemAnalytics } from '../useSaveToBag';

/** Returns a combo's items and their modifiers, as the analytics functions expect them. */
export const itemsForAnalytics = ({ selectedChildProducts }: ComboSelectionUpdate) => ({
  selectedChildProducts,
  selectedModifiers: selectedChildProducts.flatMap((child) => child?.modifierGroups ?? []),
});

/** Logs that the customer has viewed the combo, when the page that uses this hook opens. */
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
