import type { RootState } from '@corvane/core';
import { useAppState } from '@corvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useIsMenuFetching } from '../../../hooks/menu/useProductsFetching';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { isDiscountLoading } from '../../../store/isDiscountLoading';
import { select } from '../../../store/select/select';
import { priceOrder } from './priceOrder';

/**
 * True if the menu in the app may be outdated: it belongs to another restaurant, or the back end has rejected the
 * order. While a new menu loads, don't request a price, because the request contains the menu's prices.
 */
const isMenuOutdated = (state: RootState) =>
  state.menu.storeId !== select.user.storeId(state) || !!select.tally.data(state).wasOrderRejected;

/**
 * True if the last pricing call has found unavailable products or changed prices. Then don't request a price again: the
 * customer must first deal with them on the page `BAG_CHANGES`.
 */
function hasBagChanges(state: RootState): boolean {
  const { unavailableItemsIds, priceChangesItems } = select.tally.data(state).error?.meta ?? {};
  return !!(unavailableItemsIds ?? priceChangesItems);
}

/**
 * Requests a new price whenever the order has changed or its price has expired, while the screen is in front. Returns
 * `true` as long as a new price is needed.
 */
export function useKeepPriceCurrent(): boolean {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // Don't request prices in the background, where nobody sees them. A hidden browser tab counts as the background, too.
  const isInFront = useAppState().appState !== 'background' && isFocused;
  const { requestId } = useAppSelector(select.tally.data);
  const needsPrice = useTimeDependentSelector((state) => select.tally.needsPrice(state) && !hasBagChanges(state));
  const isMenuFetching = useIsMenuFetching();
  const mustWait = useAppSelector(
    (state) =>
      isDiscountLoading(state) ||
      select.order.isBeingPaid(state) ||
      !select.menu.hasProducts(state) ||
      (isMenuFetching && isMenuOutdated(state)),
  );

  // Run this effect again for each new `requestId`. Otherwise, if the order changes while a pricing call is starting,
  // the new order would get no price, because `needsPrice` just stays true.
  useEffect(() => {
    if (needsPrice && isInFront && !mustWait) void dispatch(priceOrder());
  }, [dispatch, needsPrice, isInFront, mustWait, requestId]);

  return needsPrice;
}
