import { EModalScreens } from '../../config/navigation/routes';
import { openBag, openMenu } from './openTab';

/**
 * Leaves a page after something was added to the bag. `decision` tells where to go, such as "MENU". It is the value of
 * the experiment `OPTIMIZELY_ADD_TO_BAG_REDIRECT_EXPERIMENT`. By default, this goes back to the previous page.
 */
export function handleNavigation(navigation: { goBack: () => void }, decision: string, from?: string) {
  const target = decision.toUpperCase();

  if (target === 'MENU') openMenu();
  else if (target === 'PRODUCTS' && from === EModalScreens.REDEEM_DEAL) openBag();
  else navigation.goBack();
}
