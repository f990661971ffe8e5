import { navigationRef } from '../../config/navigation/navigationRef';
import { closeOverTabs, tabInFront } from '../../utils/navigation/openTab';
import { whenNavigationIsReady } from '../../utils/navigation/whenNavigationIsReady';

/**
 * Closes everything over the tabs, since it belongs to a bag and a restaurant that are gone, and tells a customer who
 * loses a filled bag why.
 */
export function announceSessionEnd({ isBagEmpty }: { isBagEmpty: boolean }): void {
  whenNavigationIsReady(() => {
    closeOverTabs();
    if (isBagEmpty) return;
    navigationRef.current?.navigate('SESSION_END_MODAL', { isFromBagScreen: tabInFront() === 'BAG_STACK' });
  });
}
