import { addMultipleToBag, type RootState, type StoreState } from '@corvane/core';
import { useStore } from 'react-redux';
import { logDealsViewDeals } from '../../../analytics/events/deals';
import { logReOrderFromOrderHistory } from '../../../analytics/events/orders';
import { REDEEM_DEAL_INSTORE_FLAG } from '../../../analytics/experiments/flags';
import { useOptimizely } from '../../../analytics/experiments/useOptimizely';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { LINE_EQUALITY_RULES } from '../../../config/constants/bag';
import type { LocationsParams } from '../../../config/navigation/params/locations';
import { EModalScreens } from '../../../config/navigation/routes';
import { useAppDispatch } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { getDestinationAfterChoice } from './destinations';
import { openDestination, pageBeneathList } from './openDestination';

/** For example, an empty bag. After choosing a restaurant, the menu then usually opens instead of this page. */
export function isPreviousPageEmpty(state: RootState): boolean {
  const opener = pageBeneathList();
  return (
    (opener === 'BAG_SCREEN' && select.bag.isEmpty(state)) ||
    (opener === 'ORDERS_SUMMARY' && select.order.list(state).length === 0)
  );
}

/** Ignores the order if another customer has signed in after "Reorder" was pressed. */
function orderedAgain({ isReordering, reorderData }: LocationsParams, state: RootState) {
  const present = select.user.customerId(state);
  const isOthers = !!present && !!reorderData?.customerId && present !== reorderData.customerId;
  return isReordering && !isOthers ? reorderData : undefined;
}

export function useOpenPageAfterChoice(params: LocationsParams) {
  const { viewDeals, viewFromOrderDetails, shouldRefreshStoreList } = params;
  const { getState } = useStore<StoreState>();
  const dispatch = useAppDispatch();
  const { getFlagDecision } = useOptimizely();

  return (isNewStore: boolean) => {
    if (viewDeals) {
      viewDeals();
      return logDealsViewDeals();
    }
    if (viewFromOrderDetails) return openDestination('back');

    const order = orderedAgain(params, getState());
    if (order) {
      dispatch(addMultipleToBag(order.addToBagItems, LINE_EQUALITY_RULES));
      logReOrderFromOrderHistory(order.confirmationNumber, EModalScreens.LOCATIONS);
    }
    const isNobix = isBrandIn(BRAND_IDS.Nobix);
    const destination = getDestinationAfterChoice({
      isReordering: !!order,
      shouldRefreshStoreList,
      openedFrom: pageBeneathList(),
      isOpenerEmpty: isPreviousPageEmpty(getState()),
      redeemsInStore: !isNobix && getFlagDecision(REDEEM_DEAL_INSTORE_FLAG),
    });
    openDestination(isNobix && isNewStore ? 'loader' : destination, { destination });
  };
}
