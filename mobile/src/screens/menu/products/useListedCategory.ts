import { filterInvisibleItemsFromCategories, type MenuCategory } from '@corvane/core';
import { useState } from 'react';
import { isBrandIn } from '../../../config/brand';
import { FILTER_INVISIBLE_PRODUCTS } from '../../../config/features/menu';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/** After a change of the restaurant or the order's time, looks up the opened category in the new menu. */
export function useListedCategory(openedCategory: MenuCategory): MenuCategory {
  const offered = useTimeDependentSelector(select.menu.categoriesValid);
  const time = useTimeDependentSelector(select.checkout.fulfillmentTime);
  const storeId = useAppSelector(select.user.storeId);
  const [first] = useState({ time, storeId });
  const [hasChanged, setHasChanged] = useState(false);
  if (!hasChanged && (time !== first.time || storeId !== first.storeId)) setHasChanged(true);
  if (!hasChanged) return openedCategory;

  const matches = offered.filter(
    ({ categoryId, categoryIdList }) =>
      categoryId === openedCategory.categoryId || categoryIdList?.includes(openedCategory.categoryId),
  );
  const [match] = isBrandIn(FILTER_INVISIBLE_PRODUCTS) ? filterInvisibleItemsFromCategories(matches) : matches;
  return match ?? openedCategory;
}

/** True if the category is served at the order's pickup or delivery time. */
export const useIsCategoryAvailable = (id: string): boolean =>
  useTimeDependentSelector((state) => select.menu.categoriesValid(state).some(({ categoryId }) => categoryId === id));

/** True if the category is unavailable because its serving hours are over. */
export function useHasCategoryEnded(id: string): boolean {
  const isAvailable = useIsCategoryAvailable(id);
  const isInMenu = useAppSelector((state) => select.menu.categories(state).some(({ categoryId }) => categoryId === id));
  const order = useAppSelector((state) =>
    [select.user.storeId(state), select.user.orderOption(state), select.checkout.scheduledTime(state)].join(),
  );
  const [initialOrder] = useState(order);
  // A change of restaurant, time, or pickup/delivery may be why the category is unavailable.
  const hasOrderChanged = order !== initialOrder;
  return isInMenu && !isAvailable && !hasOrderChanged;
}
