import { isEmptyRecord, type MenuCategory } from '@corvane/core';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { getMenuNavObj } from '../../../navigation/links/getMenuNavObj';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { categoryPage, productPage } from '../../../utils/menu/menuPages';
import { openTab, tabInFront } from '../../../utils/navigation/openTab';

/**
 * Opens the category or product that a link names. The link may come before the menu, and then waits for it until the
 * customer goes to another tab.
 */
export function useOpenLinkedItem({ route, navigation }: ScreenProps<'MENU'>, offered: readonly MenuCategory[]) {
  const wanted = route.params?.productNavObj;
  const products = useAppSelector(select.menu.products);
  const categories = useAppSelector(select.menu.categories);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!wanted) return;
    const mustWait = !isFocused || offered.length === 0 || isEmptyRecord(products);
    if (mustWait && tabInFront() === 'MENU_STACK') return;
    navigation.setParams({ productNavObj: undefined });
    if (mustWait) return;

    if (wanted.menuSegments) {
      const target = getMenuNavObj(products, categories, wanted.menuSegments);
      // The customer has the menu before them by now, and stays there when it lacks what the link names.
      if (target.tab === 'MENU_STACK') openTab(target);
      return;
    }
    const category = offered.find(({ categoryId }) => categoryId === wanted.categoryId);
    const product = Object.values(products).find(({ id }) => id === wanted.productId);
    if (category) {
      const { name, params } = categoryPage(category);
      navigation.navigate(name, params);
    } else if (product) {
      const { name, params } = productPage(product, { id: product.id });
      navigation.navigate(name, params);
    }
  }, [wanted, isFocused, offered, products, categories, navigation]);
}
