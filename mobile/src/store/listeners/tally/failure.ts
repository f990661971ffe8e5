import {
  type CallError,
  type CoreApi,
  formatError,
  type ListenerApi,
  type ListenerRegistrar,
  TALLY_EXCEPTION_CODE,
} from '@corvane/core';
import {
  logBagError,
  logCheckoutOrderError,
  logCheckoutTimeoutError,
  logPickupTimeUnavailableError,
  logUnavailableItemError,
} from '../../../analytics/events/checkoutErrors';
import { select } from '../../select/select';
import { AFRESH } from '../afresh';
import { isNextSlotMode } from '../checkout/isNextSlotMode';
import { menuArgsFor } from '../menu/loading';
import { computedAsapTime } from './pricingArgs';

/** When the fresh slots come, the chosen time is checked against them. */
function handleTimeValidationError(timeSlotsEnabled: boolean | undefined, { endpoints }: CoreApi, api: ListenerApi) {
  const state = api.getState();
  api.dispatch(
    endpoints.getTimeSlots.initiate({
      locationId: select.user.storeId(state),
      fulfillmentType: select.user.orderOption(state),
      timeSlotsEnabled,
      nextAvailableTimeslotEnabled: isNextSlotMode(state),
      asapISOTimeString: computedAsapTime(state),
    }),
  );
}

/** Every pricing starts from the menu's prices, so with the old menu the next one would be refused as well. */
function reloadMenu({ endpoints }: CoreApi, { dispatch, getState }: ListenerApi) {
  dispatch(endpoints.getMenuData.initiate(menuArgsFor(select.user.storeId(getState())), AFRESH));
}

function logFailure(failure: CallError | undefined) {
  const { timeValidationError, unavailableItemsIds, priceChangesItems, tallyMaxValueValidationErrors } =
    failure?.meta ?? {};
  const [exceededLimit] = tallyMaxValueValidationErrors ?? [];
  if (timeValidationError) logPickupTimeUnavailableError(failure);
  else if (formatError(failure).problem === TALLY_EXCEPTION_CODE.TIME_OUT_ERROR) logCheckoutTimeoutError(failure);
  else if (unavailableItemsIds?.length) logUnavailableItemError(failure);
  else if (exceededLimit && !priceChangesItems?.length) logBagError(exceededLimit.message);
  else logCheckoutOrderError(failure);
}

/** What the customer sees of a failure is for the checkout screens to decide. */
export const addOnTallyFailureListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) =>
  startListening({
    matcher: queryApi.endpoints.postTally.matchRejected,
    effect({ payload: failure, meta }, api) {
      if (!select.tally.isLatestRequest(meta.requestId)(api.getState())) return;
      if (failure?.meta?.timeValidationError)
        handleTimeValidationError(meta.arg.originalArgs?.timeSlotsEnabled, queryApi, api);
      if (failure?.meta?.priceChangesItems?.length) reloadMenu(queryApi, api);
      logFailure(failure);
    },
  });
