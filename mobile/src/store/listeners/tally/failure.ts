import {
  type CallError,
  type CoreApi,
  ECustomErrorMessage,
  formatError,
  type ListenerApi,
  type ListenerRegistrar,
  LOCATION_NOT_FOUND,
  type Slices,
  TALLY_EXCEPTION_CODE,
  textAt,
} from '@corvane/core';
import {
  logBagError,
  logCheckoutOrderError,
  logCheckoutTimeoutError,
  logPickupTimeUnavailableError,
  logUnavailableItemError,
} from '../../../analytics/events/checkoutErrors';
import { select } from '../../select/select';
import { removeDealFromBag } from '../bag/removeUnusableDeal';
import { loadTimeSlots } from '../checkout/loadTimeSlots';
import { refreshStore } from '../location/refreshStore';
import { getMenuQueryArgs } from '../menu/loading';
import { REFETCH_ONCE } from '../refetchOptions';

/** Every pricing starts from the menu, so with the old one the next would be refused as well. */
function reloadMenu({ endpoints }: CoreApi, { dispatch, getState }: ListenerApi) {
  dispatch(endpoints.getMenuData.initiate(getMenuQueryArgs(select.user.storeId(getState())), REFETCH_ONCE));
}

/** What the menu still offers may be sold otherwise by now: a dish may ask for a choice, or no longer take one. */
function isMenuOutdated(failure: CallError | undefined, { getState }: ListenerApi): boolean {
  const products = select.menu.products(getState());
  return !!failure?.meta?.unavailableItemsIds?.some((id) => products[id]?.isAvailable);
}

/**
 * A deal that was priced a moment ago has ended, and so has a promo code that this restaurant takes. One with hours may not
 * hold at the time that was just chosen. One that ends today may be over, though the app lists it through its last day. Any
 * other deal may have ended, and leaves the bag when the customer's offers say so.
 */
function handleRejectedDeal(slices: Slices, { endpoints }: CoreApi, api: ListenerApi) {
  const state = api.getState();
  const wasPriced = select.tally.hasSeenPrice(state);
  const isCodeForThisStore = select.bag.isPromoCodeApplied(state) && select.bag.isDealLocationApplicable(state);
  const dealId = select.bag.appliedDiscounts(state)[0]?.id;
  const isForLater = !!select.bag.getDealAlert(state, dealId).time;
  const isPastEnd = select.bag.isDealPastEnd(state, dealId);
  if (wasPriced || isCodeForThisStore || isForLater || isPastEnd) removeDealFromBag(slices, api);
  else if (select.user.isLoggedIn(state)) api.dispatch(endpoints.getUserRewards.initiate(undefined, REFETCH_ONCE));
}

/** Where the restaurant is asked for its times first, the pricing fails with that call's error inside its own. */
const isRestaurantUnknown = (failure?: CallError) =>
  [failure, failure?.data].some((error) => textAt(error, 'data', 'code') === LOCATION_NOT_FOUND);

/** It has closed, stopped or left the directory, or it no longer delivers. Its record says which. */
const isRestaurantUnavailable = (failure?: CallError) =>
  failure?.meta?.locationFacilityValidationError ||
  failure?.error === ECustomErrorMessage.TALLY_TIMESLOTS_EMPTY_ERROR ||
  isRestaurantUnknown(failure);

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
      if (isRestaurantUnavailable(failure)) void refreshStore(queryApi, api.dispatch, api.getState());
      if (failure?.meta?.priceChangesItems?.length || isMenuOutdated(failure, api)) reloadMenu(queryApi, api);
      if (failure?.meta?.offerValidationError) handleRejectedDeal(slices, queryApi, api);
      logFailure(failure);
    },
  });
