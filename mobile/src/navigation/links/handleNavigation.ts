import type { NavigationProp } from '@react-navigation/native';
import type { AppParamList } from '../../config/navigation/routeParams';
import { EModalScreens } from '../../config/navigation/routes';

type Navigation = Pick<NavigationProp<AppParamList>, 'navigate' | 'goBack'>;

/** Leaves a page after an addition to the bag, to where `OPTIMIZELY_ADD_TO_BAG_REDIRECT_EXPERIMENT` says. */
export function handleNavigation(navigation: Navigation, decision: string, from?: string) {
  const target = decision.toUpperCase();
  // Going through `APP_TABS` with `pop` also closes a page that lies over the tabs.
  const pop = { pop: true };

  if (target === 'MENU') {
    navigation.navigate('APP_TABS', { screen: 'MENU_STACK', params: { screen: 'MENU', ...pop } }, pop);
  } else if (target === 'PRODUCTS' && from === EModalScreens.REDEEM_DEAL) {
    navigation.navigate('APP_TABS', { screen: 'BAG_STACK', params: { screen: 'BAG_SCREEN', ...pop } }, pop);
  } else {
    navigation.goBack();
  }
}
