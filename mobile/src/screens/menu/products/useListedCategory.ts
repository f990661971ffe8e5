import { filterInvisibleItemsFromCategories, type MenuCategory } from '@corvane/core';
import { useState } from 'react';
import { isBrandIn } from '../../../config/brand';
import { FILTER_INVISIBLE_PRODUCTS } from '../../../config/features/menu';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/**
 * Returns the category whose products are listed. If the restaurant or the order's time has changed since the list was
 * opened, this is the same category in the current menu. If the current menu lacks it, `openedCategory` is returned.
 */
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

/**
 * Whether the category is offered at the time for which the customer is ordering. If no time is chosen, that is the
 * current time, so the result can change by itself.
 */
export const useIsCategoryAvailable = (id: string): boolean =>
  useTimeDependentSelector((state) => select.menu.categoriesValid(state).some(({ categoryId }) => categoryId === id));

/**
 * True if the category's hours, such as those of breakfast, have ended while its list was open. False if the category
 * is unavailable for another reason, such as a change of the restaurant or of the order's time.
 */
export function useHasCategoryEnded(id: string): boolean {
  const isAvailable = useIsCategoryAvailable(id);
  const isInMenu = useAppSelector((state) => select.menu.categories(state).some(({ categoryId }) => categoryId === id));
  const order = useAppSelector((state) =>
    [select.user.storeId(state), select.user.orderOption(state), select.checkout.scheduledTime(state)].join(),
  );
  const [initialOrder] = useState(order);
  return isInMenu && !isAvailable && order === initialOrder;
}
