import type { MenuCategory } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { logMenuTileEvent } from '../../analytics/events/menu';
import { OPTIMIZELY_EVENTS } from '../../analytics/experiments/experimentVocabulary';
import { useOptimizely } from '../../analytics/experiments/useOptimizely';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { categoryPage } from '../../utils/menu/menuPages';

/** Opens the category in the stack of the screen that uses this hook. */
export function useHandleCategoryPress() {
  const navigation = useNavigation<ScreenProps<'NESTED_MENU'>['navigation']>();
  const { handleEventTrack } = useOptimizely();

  return (category: MenuCategory, position?: number) => {
    if (category.categoryName) {
      handleEventTrack(OPTIMIZELY_EVENTS.PLP_CLICK, { category: category.categoryName });
      logMenuTileEvent(category.categoryName, position);
    }
    const { name, params } = categoryPage(category);
    navigation.navigate(name, params);
  };
}
