import {
  type CallError,
  type CoreApi,
  formatError,
  isDateInPastForTimezone,
  type ListenerApi,
  type ListenerRegistrar,
  type Slices,
  TALLY_EXCEPTION_CODE,
} from '@corvane/core';
import { showToast } from '@corvane/ui-kit';
import {
  logBagError,
  logCheckoutOrderError,
  logCheckoutTimeoutError,
  logPickupTimeUnavailableError,
  logUnavailableItemError,
} from '../../../analytics/events/checkoutErrors';
import { t } from '../../../locales/t';
import { select } from '../../select/select';
import { AFRESH } from '../afresh';
import { loadTimeSlots } from '../checkout/loadTimeSlots';
import { menuArgsFor } from '../menu/loading';

/** Every pricing starts from the menu's prices, so with the old menu the next one would be refused as well. */
function reloadMenu({ endpoints }: CoreApi, { dispatch, getState }: ListenerApi) {
  dispatch(endpoints.getMenuData.initiate(menuArgsFor(select.user.storeId(getState())), AFRESH));
}

/** A deal that was priced a moment ago, or whose last day is over, can't be mended by other dishes. */
function dropEndedDeals({ bag }: Slices, { dispatch, getState }: ListenerApi) {
  const state = getState();
  const wasPriced = select.tally.data(state).refusedTotal !== undefined;
  const ended = select.bag
    .appliedDiscounts(state)
    .filter(({ endDate }) => wasPriced || isDateInPastForTimezone(endDate, select.user.storeTimezone(state)));
  for (const { id } of ended) dispatch(bag.actions.removeOfferFromBagAction(id));
  if (ended.length > 0) showToast(t('checkout.dealEnded'));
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
export const addOnTallyFailureListener: ListenerRegistrar = (startListening, _config, slices, queryApi) =>
  startListening({
    matcher: queryApi.endpoints.postTally.matchRejected,
    effect({ payload: failure, meta }, api) {
      if (!select.tally.isLatestRequest(meta.requestId)(api.getState())) return;
      // Against the fresh times, a scheduled one may turn out to be gone.
      if (failure?.meta?.timeValidationError) loadTimeSlots(queryApi, api.dispatch, api.getState());
      if (failure?.meta?.priceChangesItems?.length) reloadMenu(queryApi, api);
      if (failure?.meta?.offerValidationError) dropEndedDeals(slices, api);
      logFailure(failure);
    },
  });
