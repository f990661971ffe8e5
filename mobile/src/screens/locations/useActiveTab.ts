/*
 * Keeps the tab that the locations screen shows, and what follows from it: the header title and
 * the notice about delivery fees. The first tab comes from `expectedTab` in the route's
 * parameters, or else from the order option in the store. Later, new parameters or a call of
 * `switchTabHandler` can change it. The hook itself only reads the stored order option, so the tab
 * on screen can differ from it.
 */
import { EOrderOption, resetDeliveryLocationRangeCheck } from '@corvane/core';
import { ignoreTouchesOnNewContent } from '@corvane/platform';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { logSwitchToDeliveryEvent, logSwitchToPickupEvent } from '../../analytics/events/orderType';
import { BRAND_WITH_DELIVERY_ENABLED } from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { isBrandIn } from '../../config/brand';
import {
  BRANDS_WITH_DIFFERENT_HEADER_TITLES_FOR_PICKUP_AND_DELIVERY,
  BRANDS_WITH_HEADS_UP_MODAL,
} from '../../config/features/locations';
import type { LocationsParams } from '../../config/navigation/params/locations';
import { EModalScreens } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { slices } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

function useTabTitle(isDelivery: boolean) {
  const navigation = useNavigation();
  const isDeliveryOn = useOptimizelyDecision(BRAND_WITH_DELIVERY_ENABLED);

  // A layout effect runs before the screen is painted, so the new tab doesn't appear under the old
  // title.
  useLayoutEffect(() => {
    if (!isDeliveryOn || !isBrandIn(BRANDS_WITH_DIFFERENT_HEADER_TITLES_FOR_PICKUP_AND_DELIVERY)) return;
    const title = t(isDelivery ? 'navigation.header.deliveryLocation' : 'navigation.header.pickupLocation');
    navigation.setOptions({ title });
  }, [isDelivery, isDeliveryOn, navigation]);
}

/** The notice about delivery fees opens once on the delivery tab, and once more after a sign-in or sign-out. */
function useDeliveryHeadsUp(isDelivery: boolean) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isUnseen = useAppSelector(select.app.isShowHeadsUpModal);
  const isDue = isFocused && isDelivery && isUnseen && isBrandIn(BRANDS_WITH_HEADS_UP_MODAL);

  useEffect(() => {
    if (!isDue) return;
    ignoreTouchesOnNewContent();
    navigation.navigate(EModalScreens.HEADS_UP);
    // Clearing the flag makes `isDue` false. Otherwise the notice would open again as soon as it
    // closes and this screen regains focus.
    dispatch(slices.app.actions.setShowHeadsUpModal(false));
  }, [dispatch, isDue, navigation]);
}

export function useActiveTab({ expectedTab, timestamp }: LocationsParams) {
  const dispatch = useAppDispatch();
  const orderOption = useAppSelector(select.user.orderOption);
  const [activeTab, setActiveTab] = useState(expectedTab ?? orderOption);

  // Holds the parameters that were already handled. Comparing them during the render, not in an
  // effect, lets React start over with the new tab before it shows the old one. `timestamp` makes
  // a repeated request count: delivery at time 1 and delivery at time 2 are two requests, even if
  // the customer switched to pickup in between.
  const [applied, setApplied] = useState({ expectedTab, timestamp });
  if (applied.expectedTab !== expectedTab || applied.timestamp !== timestamp) {
    setApplied({ expectedTab, timestamp });
    if (expectedTab && expectedTab !== orderOption) setActiveTab(expectedTab);
  }

  useTabTitle(activeTab === EOrderOption.DELIVERY);
  useDeliveryHeadsUp(activeTab === EOrderOption.DELIVERY);

  function switchTabHandler(tab: EOrderOption) {
    setActiveTab(tab);
    if (tab === EOrderOption.DELIVERY) logSwitchToDeliveryEvent();
    else logSwitchToPickupEvent();
    dispatch(resetDeliveryLocationRangeCheck());
  }

  return { activeTab, switchTabHandler };
}
