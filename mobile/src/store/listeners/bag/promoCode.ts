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
import { createAction } from '@reduxjs/toolkit';
import { t } from '../../../locales/t';
import { asPromoCodeError, promoRejectionText } from '../../../utils/offers/promoRejection';
import { createCustomerGuard } from '../../createCustomerGuard';
import { APPLY_PROMO_CODE_OPTIONS, createPromoCodeRequest } from '../../createPromoCodeRequest';
import { replaceDealsWithPromoCode } from '../../replaceDealsWithPromoCode';
import { select } from '../../select/select';
import { REFETCH_ONCE } from '../refetchOptions';

/** For a code that is deleted during its check or after a lost response. The back end may still accept the code. */
export const deleteUncheckedPromoCode = createAction<string>('bag/deleteUncheckedPromoCode');

const findPromoOfferInRewards = (state: RootState) =>
  select.user
    .getRedeemableOffersByStoreId(select.user.storeId(state))(state)
    .find(({ promoCode }) => promoCode);

const backEndStoresCodes = (state: RootState) =>
  // Only the newer order system stores promo codes among the rewards.
  select.remoteConfig.newOMSMigrationFlagEnabled(state) &&
  select.user.isLoggedIn(state) &&
  !!select.user.storeId(state);

/** The back end has stored this promo code among the customer's rewards. */
const hasCodeToApply = (state: RootState) =>
  backEndStoresCodes(state) &&
  !!findPromoOfferInRewards(state) &&
  !select.bag.isPromoCodeApplied(state) &&
  // A promo code from before the sign-in is applied instead.
  !select.bag.deferredPromoCode(state).code;

/** This string changes when an offer is added to the bag or removed from it. */
const offersInBag = (state: RootState) =>
  [select.bag.appliedPromoCode(state), ...select.bag.appliedDiscounts(state)].map((offer) => offer?.id).join();

const hasCodeToRemove = (state: RootState) =>
  backEndStoresCodes(state) && !findPromoOfferInRewards(state) && !!select.bag.appliedPromoCode(state);

/** Returns the code's offer, or `undefined` if the code can't be applied. */
async function applyAtBackEnd(promoOffer: Offer, { endpoints }: CoreApi, { dispatch, getState }: ListenerApi) {
  const request = await createPromoCodeRequest(promoOffer.promoCode, getState);
  const { data, error } = await dispatch(endpoints.applyPromoCode.initiate(request));
  // If the code was already applied, the response contains no offer.
  return isPromoCodeAlreadyApplied(error) ? promoOffer : data?.offers?.[0];
}

/** Resolves with `true` if the back end had the code, and no longer has it. */
async function removeAtBackEnd(code: string | undefined, { endpoints }: CoreApi, { dispatch, getState }: ListenerApi) {
  const request = await createPromoCodeRequest(code, getState);
  const { error } = await dispatch(endpoints.removePromoCode.initiate({ ...request, hasLeftBag: true }));
  return !error;
}

async function applyCodeFromRewards(slices: Slices, queryApi: CoreApi, api: ListenerApi) {
  const { dispatch, getState } = api;
  const promoOffer = findPromoOfferInRewards(getState());
  if (!promoOffer) return;

  const needsBackEnd = promoOffer.applicability?.maxRecurrence !== 1;
  const offer = needsBackEnd ? await applyAtBackEnd(promoOffer, queryApi, api) : promoOffer;
  if (!offer) return;

  // Forget a lost response to the same code. Otherwise, the field would apply the code again after its removal.
  const { fixedCacheKey } = APPLY_PROMO_CODE_OPTIONS;
  dispatch(queryApi.api.internalActions.removeMutationResult({ requestId: fixedCacheKey, fixedCacheKey }));
  dispatch(replaceDealsWithPromoCode(offer.id, slices));
  if (offer === promoOffer) {
    dispatch(addOfferToBagAction(toAppliedOffer(offer)));
    dispatch(slices.bag.actions.addPromoCodeToBag(offer));
  }
}

/** In the newer order system, the customer's rewards decide which promo code the bag has. */
export const addAutoApplyAndRemovePromoCodeListener: ListenerRegistrar = (
  startListening,
  _config,
  slices,
  queryApi,
) => {
  const { matchPending: isRewardsRequest, matchFulfilled: haveRewardsLoaded } = queryApi.endpoints.getUserRewards;
  let offersAtRequest: string | undefined;
  /** The back end may still accept this code, although the customer has deleted it. Begins with the customer's id. */
  let deletedCode: string | undefined;
  const withCustomer = (code: string | undefined, state: RootState) =>
    `${select.user.customerId(state)} ${code?.toUpperCase()}`;
  /** False if the response can be older than the bag's offers, or if the order is being paid. */
  const canChangeOffers = (action: unknown, state: RootState) =>
    haveRewardsLoaded(action) && offersInBag(state) === offersAtRequest && !select.order.isBeingPaid(state);

  async function removeDeletedCode(code: string | undefined, api: ListenerApi) {
    deletedCode = withCustomer(code, api.getState());
    // If this fails, the next load of the rewards tries again.
    if (!(await removeAtBackEnd(code, queryApi, api))) return;
    deletedCode = undefined;
    // Ignore the response to a running request, which may still contain the code.
    offersAtRequest = undefined;
    void api.dispatch(queryApi.endpoints.getUserRewards.initiate(undefined, REFETCH_ONCE));
  }

  startListening({
    predicate: (action, state) => canChangeOffers(action, state) && hasCodeToApply(state),
    effect(_action, api) {
      // Stop listening, or the app would apply the code twice if the rewards load again in the meantime.
      api.unsubscribe();
      const code = findPromoOfferInRewards(api.getState())?.promoCode;
      const isDeleted = withCustomer(code, api.getState()) === deletedCode;
      const change = isDeleted ? removeDeletedCode(code, api) : applyCodeFromRewards(slices, queryApi, api);
      return change.finally(api.subscribe);
    },
  });
  startListening({
    actionCreator: deleteUncheckedPromoCode,
    async effect({ payload }, api) {
      if (backEndStoresCodes(api.getState())) await removeDeletedCode(payload, api);
    },
  });
  startListening({
    matcher: queryApi.endpoints.applyPromoCode.matchPending,
    effect({ meta }, { getState }) {
      const isWantedAgain = withCustomer(meta.arg.originalArgs.promocode, getState()) === deletedCode;
      if (isWantedAgain) deletedCode = undefined;
    },
  });
  startListening({
    matcher: isRewardsRequest,
    effect(_action, { getState }) {
      offersAtRequest = offersInBag(getState());
    },
  });
  startListening({
    predicate: (action, state) => canChangeOffers(action, state) && hasCodeToRemove(state),
    // `removeUnusableDeal` runs right after this. If the code were still there, its discount could stay in the bag.
    effect(_action, { dispatch }) {
      dispatch(removeAppliedPromoCode());
      showToast(t('bag.promoRemoved'));
    },
  });
};

/** If the back end kept the removed promo code, the next load of the rewards would add the code again. */
export const addPromoCodeRemovalListener: ListenerRegistrar = (startListening, _config, { bag }, queryApi) =>
  startListening({
    predicate: (action, state, before) =>
      bag.actions.removeOfferFromBagAction.match(action) &&
      action.payload === select.bag.appliedPromoCode(before)?.id &&
      backEndStoresCodes(state),
    async effect(_action, api) {
      await removeAtBackEnd(getPromoCodeText(select.bag.appliedPromoCode(api.getOriginalState())), queryApi, api);
    },
  });

const showRejection = (refusal: PromoCodeError, state: RootState) =>
  showToast(promoRejectionText(refusal, select.remoteConfig.newOMSMigrationFlagEnabled(state)), EToastTypes.ERROR);

/** Deletes a promo code from another customer's session, and returns `undefined` then. */
function takeDeferredCode(slices: Slices, { dispatch, getState }: ListenerApi): string | undefined {
  const { code, customerId } = select.bag.deferredPromoCode(getState());
  if (!customerId || customerId === select.user.customerId(getState())) return code;
  dispatch(slices.deferredPromoCode.actions.setDeferredPromoCode({}));
  return undefined;
}

async function applyDeferredCode(slices: Slices, { endpoints }: CoreApi, api: ListenerApi) {
  const { dispatch, getState } = api;
  const wait = createCustomerGuard(getState);
  // A successful payment can empty the bag, and would then delete the new code.
  await wait(dispatch(waitForPaymentToEnd()));
  const code = takeDeferredCode(slices, api);
  if (!code) return;

  const request = await wait(createPromoCodeRequest(code, getState));
  const call = dispatch(endpoints.applyPromoCode.initiate(request, APPLY_PROMO_CODE_OPTIONS));
  const { data, error } = await wait(call);
  const refusal = asPromoCodeError(error);
  const hasOffer = !!select.bag.appliedPromoCode(getState()) || select.bag.hasAppliedOffer(getState());
  // If the bag has an offer, the error in the promo code's field would seem to concern this offer.
  const showsErrorInPromoField = !!refusal && !hasOffer;
  if (!showsErrorInPromoField) call.reset();

  const [offer] = data?.offers ?? [];
  if (offer) dispatch(replaceDealsWithPromoCode(offer.id, slices));
  else if (refusal) {
    showRejection(refusal, getState());
    // The rewards can contain another promo code, which `addAutoApplyAndRemovePromoCodeListener` can apply now.
    if (backEndStoresCodes(getState())) void dispatch(endpoints.getUserRewards.initiate(undefined, REFETCH_ONCE));
  }
}

/** A "deferred" promo code is one that the customer couldn't use while signed out. */
export const addDeferredPromoCodeListener: ListenerRegistrar = (startListening, _config, slices, queryApi) =>
  startListening({
    predicate: (_action, state, before) =>
      !!select.bag.deferredPromoCode(state).code && !!select.user.customerId(state) && !select.user.customerId(before),
    effect: (_action, api) => applyDeferredCode(slices, queryApi, api),
  });

/** The customer entered this promo code as a guest, and signed in later. */
export const addGuestPromoCodeRejectedListener: ListenerRegistrar = (startListening) =>
  startListening({
    actionCreator: guestPromoCodeRejected,
    effect: ({ payload }, { getState }) => showRejection(payload, getState()),
  });
