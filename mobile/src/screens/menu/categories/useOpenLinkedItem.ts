import { isEmptyRecord, type MenuCategory } from '@corvane/core';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { categoryPage, productPage } from '../../../utils/menu/menuPages';

/** Opens the category or product that a link names. The link may come before the menu, and then waits for it. */
export function useOpenLinkedItem({ route, navigation }: ScreenProps<'MENU'>, offered: readonly MenuCategory[]) {
  const wanted = route.params?.productNavObj;
  const products = useAppSelector(select.menu.products);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!wanted || !isFocused || offered.length === 0 || isEmptyRecord(products)) return;
    navigation.setParams({ productNavObj: undefined });

    const category = offered.find(({ categoryId }) => categoryId === wanted.categoryId);
    const product = Object.values(products).find(({ id }) => id === wanted.productId);
    if (category) {
      const { name, params } = categoryPage(category);
      navigation.navigate(name, params);
    } else if (product) {
      const { name, params } = productPage(product, { id: product.id });
      navigation.navigate(name, params);
    }
  }, [wanted, isFocused, offered, products, navigation]);
}
