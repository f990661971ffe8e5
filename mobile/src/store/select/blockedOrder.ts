import { coreSelect, failureKind, type RootState } from '@corvane/core';
import { productIdsNotServedAtOrderTime } from './bagAvailability';
import { isOrderTimeValid } from './checkout';
import { isRestaurantClosedForOrders } from './closedRestaurant';
import { unorderableProductIds } from './tallyProducts';

const { applicationConfig, tally } = coreSelect;

/** The company can stop all online orders at once. */
export const isOrderingDisabled = (state: RootState): boolean => !applicationConfig.configSelector(state).enableOA;

/** Whether the order can't be had as it stands. Checkout says why, and what the customer can do. */
export function isOrderBlocked(state: RootState): boolean {
  const { error } = tally.data(state);
  return (
    isOrderingDisabled(state) ||
    isRestaurantClosedForOrders(state) ||
    !isOrderTimeValid(state) ||
    unorderableProductIds(state).length > 0 ||
    productIdsNotServedAtOrderTime(state).length > 0 ||
    // A call that got no answer says nothing about the order.
    failureKind(error) === 'rejected'
  );
}
