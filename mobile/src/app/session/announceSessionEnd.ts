import { noteUnexpectedContent } from '@corvane/platform';
import { navigationRef } from '../../config/navigation/navigationRef';
import { closeOverTabs, openHome, tabInFront } from '../../utils/navigation/openTab';
import { whenNavigationIsReady } from '../../utils/navigation/whenNavigationIsReady';

/** What shows neither bag nor restaurant. */
const LASTING = ['ACCOUNT_STACK', 'APP_MENU_SCREEN', 'LOCATIONS_STACK', 'REWARD_DETAILS', 'SETTINGS_STACK'];

/**
 * Closes what lies over the tabs if it belongs to the bag and the restaurant that are gone, and tells a customer who
 * loses a filled bag why. That leads on to the bag or home, or to the page that a link has opened beneath meanwhile.
 */
export function announceSessionEnd({ isBagEmpty }: { isBagEmpty: boolean }): void {
  whenNavigationIsReady(() => {
    const over = navigationRef.current?.getRootState()?.routes.slice(1) ?? [];
    const mayStay = over.length > 0 && over.every(({ name }) => LASTING.includes(name));
    if (!mayStay) closeOverTabs();
    if (isBagEmpty) return;
    if (!mayStay && tabInFront() !== 'BAG_STACK') openHome();
    noteUnexpectedContent();
    navigationRef.current?.navigate('SESSION_END_MODAL');
  });
}
