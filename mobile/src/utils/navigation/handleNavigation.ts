import { EModalScreens } from '../../config/navigation/routes';
import { openBag, openMenu } from './openTab';

/**
 * Leaves a page after something was added to the bag. `decision` tells where to go, such as "MENU", and comes from an
 * experiment.
 */
export function handleNavigation(navigation: { goBack: () => void }, decision: string, from?: string) {
  const target = decision.toUpperCase();

  if (target === 'MENU') openMenu();
  else if (target === 'PRODUCTS' && from === EModalScreens.REDEEM_DEAL) openBag();
  else navigation.goBack();
}
