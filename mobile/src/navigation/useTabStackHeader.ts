import { useNavigation } from '@react-navigation/native';
import { EAppRoutes, EModalScreens } from '../config/navigation/routes';
import { useCorvaneHeader } from './headers/useCorvaneHeader';

/** The header of every stack that a tab hosts: its title opens the store selection, its right button the app menu. */
export function useTabStackHeader() {
  const navigation = useNavigation();
  return useCorvaneHeader({
    onTitlePress: () => navigation.navigate(EAppRoutes.LOCATIONS_STACK, { screen: EModalScreens.LOCATIONS }),
    onHeaderRightPress: () => navigation.navigate(EModalScreens.APP_MENU_SCREEN),
  });
}
