import type { NavigationProp } from '@react-navigation/native';
import type { AppParamList } from '../../config/navigation/routeParams';
import { EModalScreens } from '../../config/navigation/routes';
import { openBag, openMenu } from '../../utils/navigation/openTab';

type Navigation = Pick<NavigationProp<AppParamList>, 'goBack'>;

/** Leaves a page after an addition to the bag, to where `OPTIMIZELY_ADD_TO_BAG_REDIRECT_EXPERIMENT` says. */
export function handleNavigation(navigation: Navigation, decision: string, from?: string) {
  const target = decision.toUpperCase();

  if (target === 'MENU') openMenu();
  else if (target === 'PRODUCTS' && from === EModalScreens.REDEEM_DEAL) openBag();
  else navigation.goBack();
}
