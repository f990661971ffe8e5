import { StackActions } from '@react-navigation/native';
import { navigationRef } from '../../config/navigation/navigationRef';
import { tabInFront } from '../../utils/openTab';
import { whenNavigationIsReady } from '../../utils/whenNavigationIsReady';

/**
 * Closes everything over the tabs, since it belongs to a bag and a restaurant that are gone, and tells a customer who
 * loses a filled bag why.
 */
export function announceSessionEnd({ isBagEmpty }: { isBagEmpty: boolean }): void {
  whenNavigationIsReady(() => {
    const navigation = navigationRef.current;
    const root = navigation?.getRootState();
    if (root && root.routes.length > 1) navigation?.dispatch({ ...StackActions.popToTop(), target: root.key });
    if (!isBagEmpty) navigation?.navigate('SESSION_END_MODAL', { isFromBagScreen: tabInFront() === 'BAG_STACK' });
  });
}
