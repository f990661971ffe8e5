import type { RootState } from '@corvane/core';
import { useStore } from 'react-redux';
import { FAVORITES_CATEGORY_ID } from '../../config/constants/menu';
import { select } from '../../store/select/select';
import { useHandleCategoryPress } from '../menu/useHandleCategoryPress';

/** Opens the list in the stack of the screen that uses this hook. */
export function useOpenFavorites() {
  const appStore = useStore<RootState>();
  const openCategory = useHandleCategoryPress();

  return () => {
    const categories = select.menu.shownCategories(appStore.getState());
    const favorites = categories.find(({ categoryId }) => categoryId === FAVORITES_CATEGORY_ID);
    if (favorites) openCategory(favorites);
  };
}
