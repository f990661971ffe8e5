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

export type CondimentsState = ReturnType<typeof useCondimentsState>;

export function useCondimentsState(
  /** If empty, the hook returns all condiments of the menu. */
  productIds: readonly string[],
  /** The quantities that aren't saved yet. Other condiments have the bag's quantities. */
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
    /** For analytics. Call this before `applyCondiments` saves the changes. Leaves out removed condiments. */
    withChangedCondiments: (product?: AddedLine) =>
      getProductsWithOptionalCondiments(inBag, condiments, selectedCondiments, product),
    selectedCondimentsSodiumContent: sumOf(
      condiments,
      (condiment) => calculateSodiumContent([condiment]) * (selectedCondiments[condiment.id] ?? 0),
    ),
  };
}
