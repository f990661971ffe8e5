import type { ComboSelectionUpdate, ProductDetailsParams } from '../../../../config/navigation/params/product';
import { useItemEvents } from '../useBagSaving';

/** A combo's items as the analytics record takes them. */
export const itemsForAnalytics = ({ selectedChildProducts }: ComboSelectionUpdate) => ({
  selectedChildProducts,
  selectedModifiers: selectedChildProducts.flatMap((child) => child?.modifierGroups ?? []),
});

/** Reports the view of a combo's page, once. */
export function useComboView({ id, lineItemId, from, index }: ProductDetailsParams, choices: ComboSelectionUpdate) {
  const price = choices.summary.totalPrice;
  useItemEvents({
    ...itemsForAnalytics(choices),
    productId: id,
    lineItemId,
    quantity: 1,
    price,
    listName: from,
    index,
  });
}
