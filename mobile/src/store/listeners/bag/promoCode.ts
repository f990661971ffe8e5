import {
  addOfferToBagAction,
  type CoreApi,
  getPromoCodeText,
  guestPromoCodeRejected,
  isPromoCodeAlreadyApplied,
  type ListenerApi,
  type ListenerRegistrar,
  type Offer,
  type PromoCodeError,
  type RootState,
  removeAppliedPromoCode,
  type Slices,
  toAppliedOffer,
  waitForPaymentToEnd,
} from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { t } from '../../../locales/t';
import { asPromoCodeError, promoRejectionText } from '../../../utils/offers/promoRejection';
import { createCustomerGuard } from '../../createCustomerGuard';
import { APPLY_PROMO_CODE_OPTIONS, createPromoCodeRequest } from '../../createPromoCodeRequest';
import { replaceDealsWithPromoCode } from '../../replaceDealsWithPromoCode';
import { select } from '../../select/select';
import { REFETCH_ONCE } from '../refetchOptions';

const findPromoOfferInRewards = (state: RootState) =>
  select.user
    .getRedeemableOffersByStoreId(select.user.storeId(state))(state)
    .find(({ promoCode }) => promoCode);

/**
 * True if the promo code in the bag must be the one from the customer's rewards. The newer order system stores the
 * customer's promo code in the rewards.
 */
const followsRewards = (state: RootState) =>
  select.remoteConfig.newOMSMigrationFlagEnabled(state) &&
  select.user.isLoggedIn(state) &&
  !!select.user.storeId(state);

/**
 * True if the rewards contain a promo code that must be added to the bag. A deferred code, which waits for the sign-in,
 * takes precedence, because the customer has entered it later.
 */
const hasCodeToApply = (state: RootState) =>
  followsRewards(state) &&
  !!findPromoOfferInRewards(state) &&
  !select.bag.isPromoCodeApplied(state) &&
  !select.bag.deferredPromoCode(state).code;

const hasCodeToRemove = (state: RootState) =>
  followsRewards(state) && !findPromoOfferInRewards(state) && !!select.bag.appliedPromoCode(state);

/**
 * Applies the promo code at the back end, and returns the offer that it grants. If the code has already been applied
 * there, returns the offer from the rewards. `undefined` if the call fails.
 */
async function applyAtBackEnd(promoOffer: Offer, { endpoints }: CoreApi, { dispatch, getState }: ListenerApi) {
  const request = await createPromoCodeRequest(promoOffer.promoCode, getState);
  const { data, error } = await dispatch(endpoints.applyPromoCode.initiate(request));
  return isPromoCodeAlreadyApplied(error) ? promoOffer : data?.offers?.[0];
}

async function applyCodeFromRewards(slices: Slices, queryApi: CoreApi, api: ListenerApi) {
  const { dispatch, getState } = api;
  const promoOffer = findPromoOfferInRewards(getState());
  if (!promoOffer) return;

  const needsBackEnd = promoOffer.applicability?.maxRecurrence !== 1;
  const offer = needsBackEnd ? await applyAtBackEnd(promoOffer, queryApi, api) : promoOffer;
  if (!offer) return;

  dispatch(replaceDealsWithPromoCode(offer.id, slices));
  if (offer === promoOffer) {
    dispatch(addOfferToBagAction(toAppliedOffer(offer)));
    dispatch(slices.bag.actions.addPromoCodeToBag(offer));
  }
}

/**
 * When the rewards have loaded, applies the promo code that they contain, or removes the bag's code if they contain
 * none. Only with the newer order system.
 */
export const addAutoApplyAndRemovePromoCodeListener: ListenerRegistrar = (
  startListening,
  _config,
  slices,
  queryApi,
) => {
  const { matchPending: isRewardsRequest, matchFulfilled: haveRewardsLoaded } = queryApi.endpoints.getUserRewards;
  let codeAtRequest: string | undefined;

  startListening({
    predicate: (action, state) => haveRewardsLoaded(action) && hasCodeToApply(state),
    effect(_action, api) {
      // Stop listening until the call has ended. Otherwise, rewards that arrive in the meantime would apply the code
      // again.
      api.unsubscribe();
      return applyCodeFromRewards(slices, queryApi, api).finally(api.subscribe);
    },
  });
  startListening({
    matcher: isRewardsRequest,
    effect(_action, { getState }) {
      codeAtRequest = select.bag.appliedPromoCode(getState())?.id;
    },
  });
  startListening({
    // Remove the code only if it was in the bag when the rewards were requested. A code that was entered later isn't in
    // them yet.
    predicate: (action, state) =>
      haveRewardsLoaded(action) && hasCodeToRemove(state) && select.bag.appliedPromoCode(state)?.id === codeAtRequest,
    // Keep this synchronous: the next listeners of the same response check whether the deal in the bag is a promo code.
    effect(_action, { dispatch }) {
      dispatch(removeAppliedPromoCode());
      showToast(t('bag.promoRemoved'));
    },
  });
};

/**
 * Removes a promo code at the back end after it was removed from the bag. Otherwise, the next load of the rewards would
 * add it to the bag again.
 */
export const addRemovePromoCodeAtServerListener: ListenerRegistrar = (
  startListening,
  _config,
  { bag },
  { endpoints },
) =>
  startListening({
    predicate: (action, state, before) =>
      bag.actions.removeOfferFromBagAction.match(action) &&
      action.payload === select.bag.appliedPromoCode(before)?.id &&
      followsRewards(state),
    async effect(_action, { dispatch, getOriginalState, getState }) {
      const code = getPromoCodeText(select.bag.appliedPromoCode(getOriginalState()));
      const { customerTimezone, deviceInfo, location, promocode } = await createPromoCodeRequest(code, getState);
      const request = { customerTimezone, deviceInfo, location, promocode, hasLeftBag: true };
      await dispatch(endpoints.removePromoCode.initiate(request));
    },
  });

const showRejection = (refusal: PromoCodeError, state: RootState) =>
  showToast(promoRejectionText(refusal, select.remoteConfig.newOMSMigrationFlagEnabled(state)), EToastTypes.ERROR);

/**
 * Returns the promo code that was saved until the sign-in. If it belongs to another customer, deletes it and returns
 * `undefined`.
 */
function takeDeferredCode(slices: Slices, { dispatch, getState }: ListenerApi): string | undefined {
  const { code, customerId } = select.bag.deferredPromoCode(getState());
  if (!customerId || customerId === select.user.customerId(getState())) return code;
  dispatch(slices.deferredPromoCode.actions.setDeferredPromoCode({}));
  return undefined;
}

async function applyDeferredCode(slices: Slices, { endpoints }: CoreApi, api: ListenerApi) {
  const { dispatch, getState } = api;
  const wait = createCustomerGuard(getState);
  // Wait until a running payment has ended. If the code were applied now, placing the order would remove it from the
  // bag, although the order was paid without it.
  await wait(dispatch(waitForPaymentToEnd()));
  const code = takeDeferredCode(slices, api);
  if (!code) return;

  const request = await wait(createPromoCodeRequest(code, getState));
  const call = dispatch(endpoints.applyPromoCode.initiate(request, APPLY_PROMO_CODE_OPTIONS));
  const { data, error } = await wait(call);
  const refusal = asPromoCodeError(error);
  // Don't reset the call after a rejection, because the bag's promo code field shows the call's error. Reset it if
  // there is no rejection, or if the bag has another discount.
  if (!refusal || select.bag.appliedPromoCode(getState()) || select.bag.hasAppliedOffer(getState())) call.reset();

  const [offer] = data?.offers ?? [];
  if (offer) dispatch(replaceDealsWithPromoCode(offer.id, slices));
  else if (refusal) {
    showRejection(refusal, getState());
    // Load the rewards again. They may contain another promo code, which the app didn't apply while this one was
    // waiting for the sign-in.
    if (followsRewards(getState())) void dispatch(endpoints.getUserRewards.initiate(undefined, REFETCH_ONCE));
  }
}

/** After a sign-in, applies the promo code that was saved until then (the "deferred" code). */
export const addDeferredPromoCodeListener: ListenerRegistrar = (startListening, _config, slices, queryApi) =>
  startListening({
    predicate: (_action, state, before) =>
      !!select.bag.deferredPromoCode(state).code && !!select.user.customerId(state) && !select.user.customerId(before),
    effect: (_action, api) => applyDeferredCode(slices, queryApi, api),
  });

/** Shows why a promo code that the customer entered as a guest was rejected after the sign-in. */
export const addGuestPromoCodeRejectedListener: ListenerRegistrar = (startListening) =>
  startListening({
    actionCreator: guestPromoCodeRejected,
    effect: ({ payload }, { getState }) => showRejection(payload, getState()),
  });
