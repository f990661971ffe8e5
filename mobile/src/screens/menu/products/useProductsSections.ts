import { filterCategoryProducts, type MenuCategory, NO_ITEMS } from '@corvane/core';
import { FAVORITES_CATEGORY_ID } from '../../../config/constants/menu';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { isCategoryEqual } from '../../../utils/menu/productCategories';
import { useProductListCustomization } from '../listExperiments';
import type { ProductListSection } from './listRows';

/** Includes sold-out products. */
export function useProductsSections(category: MenuCategory): ProductListSection[] {
  const { categoryId, categoryName, products = [], subcategories = [] } = category;
  const menuProducts = useAppSelector(select.menu.products);
  const availableCategories = useAppSelector(select.menu.servedCategories);
  const favorites = useAppSelector((state) =>
    isCategoryEqual(categoryId, FAVORITES_CATEGORY_ID) ? select.favoriteItems.listedFavorites(state) : NO_ITEMS,
  );
  const experiment = useProductListCustomization();
  if (favorites.length > 0) return [{ title: categoryName, data: favorites }];

  const own = {
    title: experiment.getCategoryHeader(categoryId, categoryName),
    data: filterCategoryProducts({
      categoryProducts: experiment.getCategoryProduct(categoryId, products),
      menuProducts,
      category,
      availableCategories,
      skipAvailabilityFilter: true,
    }),
  };
  const nested = subcategories.map(({ name, products: entries = [] }) => ({
    title: categoryName,
    subTitle: experiment.getSubCategoryHeader(categoryId, name),
    data: experiment.getSubCategoryProduct(
      categoryId,
      name,
      entries.filter(({ id }) => menuProducts[id]),
    ),
  }));
  return [own, ...nested.filter(({ data }) => data.length > 0)];
}
