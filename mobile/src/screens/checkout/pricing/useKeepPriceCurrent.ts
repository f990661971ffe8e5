import type { RootState } from '@corvane/core';
import { useAppState } from '@corvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useIsMenuFetching } from '../../../hooks/menu/useProductsFetching';
import { useSelectorAsTimePasses } from '../../../hooks/time/useAsTimePasses';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { isDiscountLoading } from '../../../store/isDiscountLoading';
import { select } from '../../../store/select/select';
import { priceOrder } from './priceOrder';

/** Every pricing starts from the menu's prices. The usual poll of a menu that is there already holds nothing up. */
const isMenuOutdated = (state: RootState) =>
  state.menu.storeId !== select.user.storeId(state) || !!select.tally.data(state).wasRefused;

/** The list of the bag's changes opens for these. The customer goes on from there. */
function hasBagChanges(state: RootState): boolean {
  const { unavailableItemsIds, priceChangesItems } = select.tally.data(state).error?.meta ?? {};
  return !!(unavailableItemsIds ?? priceChangesItems);
}

/**
 * While the calling screen is in front, the order stays priced as it stands: whatever has changed since the last pricing
 * call, there is a new one. Tells whether that is due.
 */
export function useKeepPriceCurrent(): boolean {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // In a hidden browser tab, nobody would see a price, and each quarter of an hour brings a new one.
  const isInFront = useAppState().appState !== 'background' && isFocused;
  const { requestId } = useAppSelector(select.tally.data);
  const needsPrice = useSelectorAsTimePasses((state) => select.tally.needsPrice(state) && !hasBagChanges(state));
  const isMenuFetching = useIsMenuFetching();
  const mustWait = useAppSelector(
    (state) =>
      isDiscountLoading(state) ||
      select.order.isBeingPaid(state) ||
      !select.menu.hasProducts(state) ||
      (isMenuFetching && isMenuOutdated(state)),
  );

  // The request's id makes a change that comes while a call starts count as well.
  useEffect(() => {
    if (needsPrice && isInFront && !mustWait) void dispatch(priceOrder());
  }, [dispatch, needsPrice, isInFront, mustWait, requestId]);

  return needsPrice;
}
