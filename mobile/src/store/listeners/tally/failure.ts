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

function reloadMenu({ endpoints }: CoreApi, { dispatch, getState }: ListenerApi) {
  dispatch(endpoints.getMenuData.initiate(getMenuQueryArgs(select.user.storeId(getState())), REFETCH_ONCE));
}

function isMenuOutdated(failure: CallError | undefined, { getState }: ListenerApi): boolean {
  const products = select.menu.products(getState());
  return !!failure?.meta?.unavailableItemsIds?.some((id) => products[id]?.isAvailable);
}

function handleRejectedDeal(slices: Slices, { endpoints }: CoreApi, api: ListenerApi) {
  const state = api.getState();
  // If there was a price before, the deal was probably accepted then, and has ended since.
  const wasPriced = select.tally.hasSeenPrice(state);
  // If the restaurant accepts the promo code, the reason is probably that the code was already used.
  const isCodeForThisStore = select.bag.isPromoCodeApplied(state) && select.bag.isDealLocationApplicable(state);
  const dealId = select.bag.appliedDiscounts(state)[0]?.id;
  const isForLater = !!select.bag.getDealAlert(state, dealId).time;
  const isPastEnd = select.bag.hasDealEndTimePassed(state, dealId);
  // In these cases, the deal probably can't be used. In others, load the offers again to check the deal.
  if (wasPriced || isCodeForThisStore || isForLater || isPastEnd) removeDealFromBag(slices, api);
  else if (select.user.isLoggedIn(state)) api.dispatch(endpoints.getUserRewards.initiate(undefined, REFETCH_ONCE));
}

const isRestaurantUnknown = (failure?: CallError) =>
  // If the time slots can't be loaded, `postTally` puts the original error into `failure.data`.
  [failure, failure?.data].some((error) => textAt(error, 'data', 'code') === LOCATION_NOT_FOUND);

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

/** Reloads outdated data, such as the menu, and can remove a rejected deal. The checkout screens show the error. */
export const addOnTallyFailureListener: ListenerRegistrar = (startListening, _config, slices, queryApi) =>
  startListening({
    matcher: queryApi.endpoints.postTally.matchRejected,
    effect({ payload: failure, meta }, api) {
      if (!select.tally.isLatestRequest(meta.requestId)(api.getState())) return;
      // The chosen time may no longer be available.
      if (failure?.meta?.timeValidationError) loadTimeSlots(queryApi, api.dispatch, api.getState());
      // With new data, the app can show whether the restaurant has closed.
      if (isRestaurantUnavailable(failure)) void refreshStore(queryApi, api.dispatch, api.getState());
      if (failure?.meta?.priceChangesItems?.length || isMenuOutdated(failure, api)) reloadMenu(queryApi, api);
      if (failure?.meta?.offerValidationError) handleRejectedDeal(slices, queryApi, api);
      logFailure(failure);
    },
  });
