import { useNavigation } from '@react-navigation/native';
import { EAppRoutes, EAppTabsRoutes } from '../../config/navigation/routes';

/** Gives a function that closes everything above the tabs and shows the bag. */
export function useReturnToBag() {
  const navigation = useNavigation();
  const bag = { screen: EAppTabsRoutes.BAG_SCREEN, pop: true } as const;

  return () =>
    navigation.navigate(EAppRoutes.APP_TABS, { screen: EAppTabsRoutes.BAG_STACK, params: bag }, { pop: true });
}
