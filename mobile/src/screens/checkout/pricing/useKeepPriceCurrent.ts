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

/** Also true after a rejected order, because new prices may have caused the rejection. */
const isMenuOutdated = (state: RootState) =>
  state.menu.storeId !== select.user.storeId(state) || select.tally.data(state).rejectedTotal !== undefined;

function hasBagChanges(state: RootState): boolean {
  const { unavailableItemsIds, priceChangesItems } = select.tally.data(state).error?.meta ?? {};
  return !!(unavailableItemsIds ?? priceChangesItems);
}

/** Returns `true` if a new price is needed but not requested yet. */
export function useKeepPriceCurrent(): boolean {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // Nobody sees prices in the background. A hidden browser tab counts as the background, too.
  const isInFront = useAppState().appState !== 'background' && isFocused;
  const { requestId } = useAppSelector(select.tally.data);
  // A new request would delete the last error's list of bag changes, perhaps before the customer has seen it.
  const needsPrice = useTimeDependentSelector((state) => select.tally.needsPrice(state) && !hasBagChanges(state));
  const isMenuFetching = useIsMenuFetching();
  const mustWait = useAppSelector(
    (state) =>
      isDiscountLoading(state) ||
      select.order.isBeingPaid(state) ||
      !select.menu.hasProducts(state) ||
      (isMenuFetching && isMenuOutdated(state)),
  );

  // Keep `requestId`, so that each new request reruns this effect. The order may have changed again meanwhile.
  useEffect(() => {
    if (needsPrice && isInFront && !mustWait) void dispatch(priceOrder());
  }, [dispatch, needsPrice, isInFront, mustWait, requestId]);

  return needsPrice;
}
