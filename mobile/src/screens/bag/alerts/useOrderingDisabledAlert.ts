import { ignoreTouchesOnNewContent } from '@corvane/platform';
import { useEffect, useRef } from 'react';
import { closePage, navigationRef } from '../../../config/navigation/navigationRef';
import { EAppTabsRoutes, EModalScreens } from '../../../config/navigation/routes';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { useIsOnlineOrderingAvailable } from '../useIsOnlineOrderingAvailable';

/** Also opens the alert if ordering is switched off in the whole app (`enableOA`). */
export function useOrderingDisabledAlert() {
  const storeId = useAppSelector(select.user.storeId);
  const isEmpty = useAppSelector(select.bag.isEmpty);
  const takesOrdersAhead = useAppSelector(select.user.orderAheadAvailable);
  const isSwitchedOn = useAppSelector((state) => select.applicationConfig.configSelector(state).enableOA);
  const { isAvailable, phoneNumberFormatted } = useIsOnlineOrderingAvailable();
  const takesThisBag = isEmpty || (isAvailable && takesOrdersAhead);
  const isAlertNeeded = !!storeId && (!isSwitchedOn || !takesThisBag);
  const alertedStoreId = useRef<string>(undefined);

  // Listen to `state`, because `focus` comes too early to open the alert when the bag first opens.
  useEffect(() => {
    function updateAlert() {
      const inFront = navigationRef.current?.getCurrentRoute()?.name;
      if (inFront === EModalScreens.ORDERING_DISABLED_MODAL) {
        if (!isAlertNeeded) closePage(inFront);
      } else if (inFront === EModalScreens.STORE_IS_CLOSED_ALERT) {
        // This alert already says that the restaurant is closed, so no second alert may open afterwards.
        alertedStoreId.current = storeId;
      } else if (inFront !== EAppTabsRoutes.BAG_SCREEN) {
        alertedStoreId.current = undefined;
      } else if (isAlertNeeded && alertedStoreId.current !== storeId) {
        alertedStoreId.current = storeId;
        ignoreTouchesOnNewContent();
        navigationRef.current?.navigate(EModalScreens.ORDERING_DISABLED_MODAL, { phoneNumberFormatted });
      }
    }
    updateAlert();
    return navigationRef.current?.addListener('state', updateAlert);
  }, [isAlertNeeded, storeId, phoneNumberFormatted]);
}
