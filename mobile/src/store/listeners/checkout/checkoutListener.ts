import {
  type CoreApi,
  ECheckoutFixedCacheKeys,
  type ListenerApi,
  type ListenerRegistrar,
  pickStoreAction,
  type RootState,
} from '@corvane/core';
import { logPickupOptionEvent } from '../../../analytics/events/fulfillment';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_MANUALLY_CALCULATED_DELIVERY_ASAP_TIMESTOT } from '../../../config/features/hours';
import { isStoreOpen } from '../../../utils/hours/isStoreOpen';
import { getAsapISOTimeString } from '../../../utils/hours/timeSlots';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';
import { isNextSlotMode } from './isNextSlotMode';
import { addNextAvailableFulfillmentTimeListener } from './nextAvailableTime';
import { addCheckoutTimeValidationListener } from './timeValidation';

const addGetTimeSlotsAfterRehydratedPredicate = (action: unknown, state: RootState, before: RootState) =>
  isFirstRestore(action, state, before) || pickStoreAction.match(action);

const createGetTimeSlotsAfterRehydratedEffect =
  ({ endpoints }: CoreApi) =>
  (_action: unknown, { dispatch, getState }: ListenerApi) => {
    const state = getState();
    const locationId = select.user.storeId(state);
    if (!locationId) return;

    const store = select.user.store(state);
    const hasAsapTime =
      isBrandIn(BRANDS_WITH_MANUALLY_CALCULATED_DELIVERY_ASAP_TIMESTOT) &&
      select.user.isPickupAvailable(state) &&
      isStoreOpen(store);
    const args = {
      locationId,
      timeSlotsEnabled: select.checkout.getBrandsWithTimeSlots(state),
      nextAvailableTimeslotEnabled: isNextSlotMode(state),
      fulfillmentType: select.user.orderOption(state),
      asapISOTimeString: hasAsapTime ? getAsapISOTimeString(store) : undefined,
    };
    dispatch(endpoints.getTimeSlots.initiate(args, { fixedCacheKey: ECheckoutFixedCacheKeys.GET_TIME_SLOTS_DEFAULT }));
  };

const addGetTimeSlotsAfterRehydratedListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) =>
  startListening({
    predicate: addGetTimeSlotsAfterRehydratedPredicate,
    effect: createGetTimeSlotsAfterRehydratedEffect(queryApi),
  });

const setOptionForPickUpListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    actionCreator: slices.checkout.actions.setOptionForPickUp,
    effect({ payload: option }) {
      if (option) logPickupOptionEvent(option);
    },
  });

export const checkoutListener = [
  addGetTimeSlotsAfterRehydratedListener,
  addNextAvailableFulfillmentTimeListener,
  addCheckoutTimeValidationListener,
  setOptionForPickUpListener,
];
