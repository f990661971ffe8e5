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

/** True if the menu's prices may be stale. Price requests contain these prices, so they wait while a new menu loads. */
const isMenuOutdated = (state: RootState) =>
  state.menu.storeId !== select.user.storeId(state) || !!select.tally.data(state).wasOrderRejected;

/**
 * True if the last price request found unavailable products or changed prices. The page `BAG_CHANGES` must show them
 * before another request deletes them.
 */
function hasBagChanges(state: RootState): boolean {
  const { unavailableItemsIds, priceChangesItems } = select.tally.data(state).error?.meta ?? {};
  return !!(unavailableItemsIds ?? priceChangesItems);
}

/**
 * Requests a new price when the order changes or its price expires. Returns `true` if a new price is needed but not
 * requested yet.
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

  // Keep the dependency `requestId`. Without it, the effect could miss a change of the order while a price request
  // starts.
  useEffect(() => {
    if (needsPrice && isInFront && !mustWait) void dispatch(priceOrder());
  }, [dispatch, needsPrice, isInFront, mustWait, requestId]);

  return needsPrice;
}
