import { EModalScreens } from '../../config/navigation/routes';
import { openBag, openMenu } from './openTab';

/**
 * Leaves a page after something was added to the bag. `decision` comes from
 * `OPTIMIZELY_ADD_TO_BAG_REDIRECT_EXPERIMENT`.
 */
export function handleNavigation(navigation: { goBack: () => void }, decision: string, from?: string) {
  const target = decision.toUpperCase();

  if (target === 'MENU') openMenu();
  else if (target === 'PRODUCTS' && from === EModalScreens.REDEEM_DEAL) openBag();
  else navigation.goBack();
}
