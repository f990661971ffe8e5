import { useNavigation } from '@react-navigation/native';
import { EModalScreens } from '../config/navigation/routes';
import { openStoreList } from '../utils/stores/openLocations';
import { useCorvaneHeader } from './headers/useCorvaneHeader';

/** The title opens the list of restaurants, and the right button opens the app menu. */
export function useTabStackHeader() {
  const navigation = useNavigation();
  return useCorvaneHeader({
    onTitlePress: () => openStoreList(),
    onHeaderRightPress: () => navigation.navigate(EModalScreens.APP_MENU_SCREEN),
  });
}
