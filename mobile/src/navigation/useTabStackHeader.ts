import { useNavigation } from '@react-navigation/native';
import { EModalScreens } from '../config/navigation/routes';
import { openStoreList } from '../utils/stores/openLocations';
import { useCorvaneHeader } from './headers/useCorvaneHeader';

/**
 * Returns the header options of the stacks in the tabs. The title opens the store list, and the right button opens the
 * app's menu.
 */
export function useTabStackHeader() {
  const navigation = useNavigation();
  return useCorvaneHeader({
    onTitlePress: () => openStoreList(),
    onHeaderRightPress: () => navigation.navigate(EModalScreens.APP_MENU_SCREEN),
  });
}
