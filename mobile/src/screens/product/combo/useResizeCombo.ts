import { type FilledChildSlot, getFlatProducts, type RootState, upgradeSizeOfChildProducts } from '@corvane/core';
import { useStore } from 'react-redux';
import type { ChildSelection } from '../../../hooks/product/useChildProducts';
import { carryOverChoices } from '../../../store/select/carryOverChoices';
import { select } from '../../../store/select/select';

/** Returns the size that the combo contains by default. For example, a large meal contains large fries. */
function standardSizeOf(itemId: string, slot?: FilledChildSlot) {
  const entries = getFlatProducts(slot && [slot]);
  const sizes = entries.filter(({ id, relatedProducts }) => id === itemId || relatedProducts?.includes(itemId));
  const defaultSize = entries.find(({ id }) => id === slot?.defaultProductId)?.size;
  return sizes.find((entry) => entry.isSelectedByDefault) ?? sizes.find(({ size }) => size === defaultSize) ?? sizes[0];
}

/** For example, a large meal gets large fries. */
export function useResizeCombo(comboId: string) {
  const { getState } = useStore<RootState>();

  return (selection: ChildSelection, sizeId: string): ChildSelection => {
    const slotsOf = (id: string) => select.product.filledChildProductsWithGroups(id)(getState());
    const [before, after] = [slotsOf(comboId), slotsOf(sizeId)];
    const resized = selection.map((item, position) => {
      if (!item) return null;
      // If the customer has chosen another size than the default, keep that size.
      const hasStandardSize = standardSizeOf(item.productId, before[position])?.id === item.productId;
      const productId = hasStandardSize ? standardSizeOf(item.productId, after[position])?.id : undefined;
      return { ...item, productId: productId ?? item.productId, modifierGroups: undefined };
    });

    // `resized` contains no modifiers, so skip the check for removals such as "No onions".
    const noRemovalTest = 'none';
    const fitted = upgradeSizeOfChildProducts(after, resized, noRemovalTest);
    return selection.map((item, position) => {
      const next = fitted[position];
      if (!item || !next) return null;
      return {
        ...next,
        modifierGroups: carryOverChoices(getState(), next.productId, item.productId, item.modifierGroups),
      };
    });
  };
}
