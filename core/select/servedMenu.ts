import { filterInvisibleItemsFromCategories, removeCategoriesDuplicates } from '../rules/menu/categories';
import { isValidAtTime } from '../rules/time/isValidAtTime';
import { timeslotZone } from './checkout';
import { derive, deriveEachMinute, memoizeByArguments, type Selector } from './derive';
import { categories } from './menu';

/** For the categories that are served at the order's `time`, which some brands calculate differently. */
export function createServedMenuSelectors(time: Selector<string>) {
  const categoriesValid = deriveEachMinute([categories, time, timeslotZone], (all, at, zone) =>
    all.filter((category) => isValidAtTime(category, at, zone)),
  );
  const menuList = derive([categoriesValid], (valid) =>
    removeCategoriesDuplicates(valid.filter(({ isNestedCategory }) => !isNestedCategory)),
  );
  const categoriesByParentIdAvailableAndValidAt = memoizeByArguments((parentId?: string) =>
    derive([categoriesValid], (valid) => valid.filter(({ parentCategoryId }) => parentCategoryId === parentId)),
  );
  return {
    categoriesValid,
    menuList,
    menuListFilteredInvisibleItems: derive([menuList], (list) => filterInvisibleItemsFromCategories(list)),
    categoriesByParentIdAvailableAndValidAt,
    categoriesByParentIdFiltered: memoizeByArguments((parentId?: string) =>
      derive([categoriesByParentIdAvailableAndValidAt(parentId)], (nested) =>
        filterInvisibleItemsFromCategories(nested),
      ),
    ),
  };
}
