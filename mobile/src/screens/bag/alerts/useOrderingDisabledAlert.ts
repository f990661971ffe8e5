import { noteSurprise } from '@corvane/platform';
import { useEffect, useRef } from 'react';
import { closePage, navigationRef } from '../../../config/navigation/navigationRef';
import { EAppTabsRoutes, EModalScreens } from '../../../config/navigation/routes';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { useIsOnlineOrderingAvailable } from '../useIsOnlineOrderingAvailable';

/** Says once for each visit of the bag that the chosen restaurant takes no online orders. */
export function useOrderingDisabledAlert() {
  const storeId = useAppSelector(select.user.storeId);
  const isEmpty = useAppSelector(select.bag.isEmpty);
  const takesOrdersAhead = useAppSelector(select.user.orderAheadAvailable);
  const isSwitchedOn = useAppSelector((state) => select.applicationConfig.configSelector(state).enableOA);
  const { isAvailable, phoneNumberFormatted } = useIsOnlineOrderingAvailable();
  const isDue = !!storeId && (!isSwitchedOn || (!isEmpty && !(isAvailable && takesOrdersAhead)));
  const explainedStoreId = useRef<string>(undefined);

  // The container's state is followed instead of the focus, which a screen that has just mounted reports too early.
  useEffect(() => {
    function explainIfDue() {
      const inFront = navigationRef.current?.getCurrentRoute()?.name;
      if (inFront === EModalScreens.ORDERING_DISABLED_MODAL) {
        // The restaurant may open while the customer reads that it is closed.
        if (!isDue) closePage(inFront);
      } else if (inFront === EModalScreens.STORE_IS_CLOSED_ALERT) {
        // The checkout button has found the restaurant closed, and this alert says so already.
        explainedStoreId.current = storeId;
      } else if (inFront !== EAppTabsRoutes.BAG_SCREEN) {
        explainedStoreId.current = undefined;
      } else if (isDue && explainedStoreId.current !== storeId) {
        explainedStoreId.current = storeId;
        noteSurprise();
        navigationRef.current?.navigate(EModalScreens.ORDERING_DISABLED_MODAL, { phoneNumberFormatted });
      }
    }
    explainIfDue();
    return navigationRef.current?.addListener('state', explainIfDue);
  }, [isDue, storeId, phoneNumberFormatted]);
}
