import { ignoreTouchesOnNewContent } from '@corvane/platform';
import { navigationRef } from '../../config/navigation/navigationRef';
import { closeAllOverTabs, getCurrentTab, openHome } from '../../utils/navigation/openTab';
import { runWhenNavigationIsReady } from '../../utils/navigation/runWhenNavigationIsReady';

/** These pages need neither the bag nor the chosen restaurant, which are lost when the session expires. */
const PAGES_THAT_STAY = ['ACCOUNT_STACK', 'APP_MENU_SCREEN', 'LOCATIONS_STACK', 'REWARD_DETAILS', 'SETTINGS_STACK'];

export function announceSessionEnd({ isBagEmpty }: { isBagEmpty: boolean }): void {
  runWhenNavigationIsReady(() => {
    const pagesOverTabs = navigationRef.current?.getRootState()?.routes.slice(1) ?? [];
    const canStay = pagesOverTabs.length > 0 && pagesOverTabs.every(({ name }) => PAGES_THAT_STAY.includes(name));
    if (!canStay) closeAllOverTabs();
    // Open nothing for an empty bag, because `SESSION_END_MODAL` asks the customer to fill the bag again.
    if (isBagEmpty) return;
    if (!canStay && getCurrentTab() !== 'BAG_STACK') openHome();
    ignoreTouchesOnNewContent();
    navigationRef.current?.navigate('SESSION_END_MODAL');
  });
}
