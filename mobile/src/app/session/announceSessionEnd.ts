import { ignoreTouchesOnNewContent } from '@corvane/platform';
import { navigationRef } from '../../config/navigation/navigationRef';
import { closeAllOverTabs, getCurrentTab, openHome } from '../../utils/navigation/openTab';
import { runWhenNavigationIsReady } from '../../utils/navigation/runWhenNavigationIsReady';

/** Pages that can stay open when the session has expired, because they need neither the bag nor the restaurant. */
const PAGES_THAT_STAY = ['ACCOUNT_STACK', 'APP_MENU_SCREEN', 'LOCATIONS_STACK', 'REWARD_DETAILS', 'SETTINGS_STACK'];

/**
 * Tells the customer that the session has expired, but not if `isBagEmpty`. In any case, first closes the pages that
 * cover the tabs, unless all of them can stay open.
 */
export function announceSessionEnd({ isBagEmpty }: { isBagEmpty: boolean }): void {
  runWhenNavigationIsReady(() => {
    const over = navigationRef.current?.getRootState()?.routes.slice(1) ?? [];
    const canStay = over.length > 0 && over.every(({ name }) => PAGES_THAT_STAY.includes(name));
    if (!canStay) closeAllOverTabs();
    if (isBagEmpty) return;
    if (!canStay && getCurrentTab() !== 'BAG_STACK') openHome();
    ignoreTouchesOnNewContent();
    navigationRef.current?.navigate('SESSION_END_MODAL');
  });
}
