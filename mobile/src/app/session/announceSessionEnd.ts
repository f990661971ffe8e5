import { navigationRef } from '../../config/navigation/navigationRef';
import { closeOverTabs, tabInFront } from '../../utils/navigation/openTab';
import { whenNavigationIsReady } from '../../utils/navigation/whenNavigationIsReady';

/** What shows neither bag nor restaurant. A link may have opened it a moment ago. */
const LASTING = ['ACCOUNT_STACK', 'APP_MENU_SCREEN', 'LOCATIONS_STACK', 'REWARD_DETAILS', 'SETTINGS_STACK'];

/**
 * Closes what lies over the tabs if it belongs to the bag and the restaurant that are gone, and tells a customer who
 * loses a filled bag why.
 */
export function announceSessionEnd({ isBagEmpty }: { isBagEmpty: boolean }): void {
  whenNavigationIsReady(() => {
    const over = navigationRef.current?.getRootState()?.routes.slice(1) ?? [];
    if (over.some(({ name }) => !LASTING.includes(name))) closeOverTabs();
    if (isBagEmpty) return;
    navigationRef.current?.navigate('SESSION_END_MODAL', { isFromBagScreen: tabInFront() === 'BAG_STACK' });
  });
}
