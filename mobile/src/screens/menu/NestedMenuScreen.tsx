/*
 * Lists the child categories of the category in the route parameters. The store supplies the
 * children, one experiment can sort them and rename the heading, and a second one can then change
 * the list and add badges. The result goes to `CategoryRows`, which also handles an empty list.
 */
import { Screen } from '../../components/screen/Screen';
import { isBrandIn } from '../../config/brand';
import { FILTER_INVISIBLE_PRODUCTS } from '../../config/features/menu';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { useProductAndBadgeCustomization } from '../../hooks/experiments/tileExperiments';
import { useTimeDependentSelector } from '../../hooks/time/useTimeDependentValue';
import { select } from '../../store/select/select';
import { CategoryRows, MenuPageTitle } from './categories/CategoryRows';
import { useNestedMenuCategories } from './listExperiments';
import { CategoryNotices } from './promotion/CategoryNotices';

export function NestedMenuScreen({ route }: ScreenProps<'NESTED_MENU'>) {
  const { category } = route.params;
  // Both selectors look up children by the parent's `id`, whereas the experiments below are keyed
  // by `categoryId`. Mixing up the two would find no match.
  const offered = useTimeDependentSelector(
    isBrandIn(FILTER_INVISIBLE_PRODUCTS)
      ? select.menu.categoriesByParentIdFiltered(category.id)
      : select.menu.categoriesByParentIdAvailableAndValidAt(category.id),
  );
  const { getCategoryHeader, reorderNestedCategories } = useNestedMenuCategories();
  // `updateNestedMenuCategories` gets the list that `reorderNestedCategories` has already sorted,
  // so its changes apply last.
  const { getProductDetails, updateNestedMenuCategories } = useProductAndBadgeCustomization();

  return (
    <Screen scroll={{ testID: 'nestedCategoriesListContainer', showsVerticalScrollIndicator: false }}>
      <MenuPageTitle testID="Nested Category Tab Heading">
        {getCategoryHeader(category.categoryId, category.categoryName)}
      </MenuPageTitle>
      <CategoryNotices category={category} />
      <CategoryRows
        categories={updateNestedMenuCategories(reorderNestedCategories(category.categoryId, offered))}
        badgeOf={({ categoryId }) => getProductDetails(categoryId)?.badge}
      />
    </Screen>
  );
}
