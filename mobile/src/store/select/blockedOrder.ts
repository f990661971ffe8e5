import { coreSelect, failureKind, type RootState } from '@corvane/core';
import { productIdsNotServedAtOrderTime } from './bagAvailability';
import { isOrderTimeValid } from './checkout';
import { isRestaurantClosedForOrders } from './closedRestaurant';
import { unorderableProductIds } from './tallyProducts';

const { applicationConfig, tally } = coreSelect;

/** True if the company has stopped all online orders. */
export const isOrderingDisabled = (state: RootState): boolean => !applicationConfig.configSelector(state).enableOA;

/** Checkout tells the customer why the order can't be placed, and what they can do. */
export function isOrderBlocked(state: RootState): boolean {
  const { error } = tally.data(state);
  return (
    isOrderingDisabled(state) ||
    isRestaurantClosedForOrders(state) ||
    !isOrderTimeValid(state) ||
    unorderableProductIds(state).length > 0 ||
    productIdsNotServedAtOrderTime(state).length > 0 ||
    // A rejected price request means that the order is invalid. A lost connection tells nothing about the order.
    failureKind(error) === 'rejected'
  );
}
