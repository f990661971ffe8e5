import { type RootState, setCondimentsCount, sumOf } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import type { AddedLine } from '../../analytics/customerData/commerceEvents';
import { LINE_EQUALITY_RULES } from '../../config/constants/bag';
import type { CondimentCounts } from '../../config/navigation/params/product';
import { slices } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { getProductsWithOptionalCondiments } from '../../utils/product/changedCondiments';
import { calculateSodiumContent } from '../../utils/product/sodium';
import { useIgnoreSecondBackAfterChange } from './useIgnoreSecondBackAfterChange';

/** The condiments that the customer can choose, their quantities, and the functions that change them. */
export type CondimentsState = ReturnType<typeof useCondimentsState>;

/**
 * Returns the condiments of these products, or of the whole menu if `productIds` is empty, with their quantities and
 * functions to change them. `ownCounts` contains only what the customer has changed on this page. For all other
 * condiments, the bag's present quantity is used, so that changes in the bag aren't undone.
 */
export function useCondimentsState(
  productIds: readonly string[],
  ownCounts: CondimentCounts,
  setOwnCounts: (counts: CondimentCounts) => void,
) {
  useIgnoreSecondBackAfterChange(ownCounts);
  const appStore = useStore<RootState>();
  const inBag = useAppSelector(select.bag.condimentsCount);
  const condiments = useAppSelector(
    productIds.length > 0 ? select.product.condimentsByIds(productIds) : select.product.allCondiments,
  );
  const selectedCondiments: CondimentCounts = { ...inBag, ...ownCounts };

  const changeBy = (id: string, step: number) =>
    setOwnCounts({ ...ownCounts, [id]: Math.max(0, (selectedCondiments[id] ?? 0) + step) });

  function applyCondiments() {
    const { markItemsToRemove, removeMarkedItems } = slices.bag.actions;
    const unwanted = select.bag.condiments(appStore.getState()).filter(({ productId }) => ownCounts[productId] === 0);
    const wanted = Object.fromEntries(Object.entries(ownCounts).filter(([, count]) => count));

    if (unwanted.length > 0) appStore.dispatch(markItemsToRemove(unwanted.map(({ lineItemId }) => lineItemId)));
    appStore.dispatch(removeMarkedItems());
    appStore.dispatch(setCondimentsCount(wanted, LINE_EQUALITY_RULES));
  }

  return {
    condiments,
    selectedCondiments,
    incrementCondiment: useEventCallback((id: string) => changeBy(id, 1)),
    decrementCondiment: useEventCallback((id: string) => changeBy(id, -1)),
    applyCondiments,
    /**
     * Returns the changed condiments for analytics. Can also be called after `applyCondiments`, because it compares
     * them with the bag of the last render.
     */
    withChangedCondiments: (product?: AddedLine) =>
      getProductsWithOptionalCondiments(inBag, condiments, selectedCondiments, product),
    selectedCondimentsSodiumContent: sumOf(
      condiments,
      (condiment) => calculateSodiumContent([condiment]) * (selectedCondiments[condiment.id] ?? 0),
    ),
  };
}
