import { ignoreTouchesOnNewContent } from '@corvane/platform';
import { navigationRef } from '../../config/navigation/navigationRef';
import { closeAllOverTabs, getCurrentTab, openHome } from '../../utils/navigation/openTab';
import { runWhenNavigationIsReady } from '../../utils/navigation/runWhenNavigationIsReady';

/**
 * When the shopping session expires, the app empties the bag and forgets the chosen restaurant. These pages need
 * neither, so they can stay open.
 */
const PAGES_THAT_STAY = ['ACCOUNT_STACK', 'APP_MENU_SCREEN', 'LOCATIONS_STACK', 'REWARD_DETAILS', 'SETTINGS_STACK'];

/** Tells the customer that the shopping session has expired, unless the bag is empty. */
export function announceSessionEnd({ isBagEmpty }: { isBagEmpty: boolean }): void {
  runWhenNavigationIsReady(() => {
    const over = navigationRef.current?.getRootState()?.routes.slice(1) ?? [];
    const canStay = over.length > 0 && over.every(({ name }) => PAGES_THAT_STAY.includes(name));
    // Do this even if the bag is empty, because the pages may need the restaurant.
    if (!canStay) closeAllOverTabs();
    if (isBagEmpty) return;
    if (!canStay && getCurrentTab() !== 'BAG_STACK') openHome();
    ignoreTouchesOnNewContent();
    navigationRef.current?.navigate('SESSION_END_MODAL');
  });
}
