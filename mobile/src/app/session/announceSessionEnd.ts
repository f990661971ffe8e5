import { noteUnexpectedContent } from '@corvane/platform';
import { navigationRef } from '../../config/navigation/navigationRef';
import { closeAllOverTabs, getCurrentTab, openHome } from '../../utils/navigation/openTab';
import { runWhenNavigationIsReady } from '../../utils/navigation/runWhenNavigationIsReady';

/**
 * The pages on top of the tabs that can stay open when the session has expired, because they need neither the bag nor
 * the chosen restaurant.
 */
const PAGES_THAT_STAY = ['ACCOUNT_STACK', 'APP_MENU_SCREEN', 'LOCATIONS_STACK', 'REWARD_DETAILS', 'SETTINGS_STACK'];

/**
 * Closes the pages on top of the tabs if one of them may need the expired bag or restaurant. If the bag wasn't empty, a
 * message tells the customer that the session has expired.
 */
export function announceSessionEnd({ isBagEmpty }: { isBagEmpty: boolean }): void {
  runWhenNavigationIsReady(() => {
    const over = navigationRef.current?.getRootState()?.routes.slice(1) ?? [];
    const canStay = over.length > 0 && over.every(({ name }) => PAGES_THAT_STAY.includes(name));
    if (!canStay) closeAllOverTabs();
    if (isBagEmpty) return;
    if (!canStay && getCurrentTab() !== 'BAG_STACK') openHome();
    noteUnexpectedContent();
    navigationRef.current?.navigate('SESSION_END_MODAL');
  });
}
