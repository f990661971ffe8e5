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
 * True if a menu that is loading must arrive before the order is priced, because pricing starts from the menu's prices.
 * A routine refetch delays nothing.
 */
const isMenuOutdated = (state: RootState) =>
  state.menu.storeId !== select.user.storeId(state) || !!select.tally.data(state).wasOrderRejected;

/**
 * True if the list of the bag's changes has opened because of the last pricing call. The customer continues from there.
 */
function hasBagChanges(state: RootState): boolean {
  const { unavailableItemsIds, priceChangesItems } = select.tally.data(state).error?.meta ?? {};
  return !!(unavailableItemsIds ?? priceChangesItems);
}

/**
 * Requests a new price whenever the order has changed, while the screen is in front. Returns `true` if a new price is
 * due.
 */
export function useKeepPriceCurrent(): boolean {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // A hidden browser tab counts as the background, too. There, a new price every quarter of an hour would be useless.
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

  // `requestId` is a dependency so that a change during the start of a call leads to another call.
  useEffect(() => {
    if (needsPrice && isInFront && !mustWait) void dispatch(priceOrder());
  }, [dispatch, needsPrice, isInFront, mustWait, requestId]);

  return needsPrice;
}
