import { EModalScreens } from '../../config/navigation/routes';
import { openBag, openMenu } from './openTab';

/** Call this after something was added to the bag. An experiment sets `decision`, such as "MENU". */
export function handleNavigation(navigation: { goBack: () => void }, decision: string, from?: string) {
  const target = decision.toUpperCase();

  if (target === 'MENU') openMenu();
  else if (target === 'PRODUCTS' && from === EModalScreens.REDEEM_DEAL) openBag();
  else navigation.goBack();
}
