import { coreSelect, failureKind, type RootState } from '@corvane/core';
import { productsNotSoldAtChosenTime } from './bagAvailability';
import { isTimeSettled } from './checkout';
import { isRestaurantBlocked } from './closedRestaurant';
import { refusedIds } from './tallyProducts';

const { applicationConfig, tally } = coreSelect;

/** The company can stop all online orders at once. */
export const isOrderingOff = (state: RootState): boolean => !applicationConfig.configSelector(state).enableOA;

/** Whether the order can't be had as it stands. Checkout says why, and what the customer can do. */
export function isOrderRefused(state: RootState): boolean {
  const { error } = tally.data(state);
  return (
    isOrderingOff(state) ||
    isRestaurantBlocked(state) ||
    !isTimeSettled(state) ||
    refusedIds(state).length > 0 ||
    productsNotSoldAtChosenTime(state).length > 0 ||
    // A call that got no answer says nothing about the order.
    failureKind(error) === 'rejected'
  );
}
