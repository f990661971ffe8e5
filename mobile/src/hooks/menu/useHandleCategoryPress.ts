import type { MenuCategory } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { logMenuTileEvent } from '../../analytics/events/menu';
import { OPTIMIZELY_EVENTS } from '../../analytics/experiments/experimentVocabulary';
import { useOptimizely } from '../../analytics/experiments/useOptimizely';
import { EMenuTabScreens } from '../../config/navigation/routes';

export const categoryRouteOf = (category: MenuCategory) =>
  category.hasNestedCategories ? EMenuTabScreens.NESTED_MENU : EMenuTabScreens.PRODUCTS;

/** Opens a category in the stack of the screen that calls it. The position counts from 0. */
export function useHandleCategoryPress() {
  const navigation = useNavigation();
  const { handleEventTrack } = useOptimizely();

  return (category: MenuCategory, position?: number) => {
    if (category.categoryName) {
      handleEventTrack(OPTIMIZELY_EVENTS.PLP_CLICK, { category: category.categoryName });
      logMenuTileEvent(category.categoryName, position);
    }
    navigation.navigate(categoryRouteOf(category), { category });
  };
}
