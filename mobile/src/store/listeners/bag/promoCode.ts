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

const backEndStoresCodes = (state: RootState) =>
  // Only the newer order system stores promo codes among the rewards.
  select.remoteConfig.newOMSMigrationFlagEnabled(state) &&
  select.user.isLoggedIn(state) &&
  !!select.user.storeId(state);

/** True if the app must apply a promo code that the back end has stored among the customer's rewards. */
const hasCodeToApply = (state: RootState) =>
  backEndStoresCodes(state) &&
  !!findPromoOfferInRewards(state) &&
  !select.bag.isPromoCodeApplied(state) &&
  // If the app has saved a promo code from before the sign-in, it applies that code instead.
  !select.bag.deferredPromoCode(state).code;

const hasCodeToRemove = (state: RootState) =>
  backEndStoresCodes(state) && !findPromoOfferInRewards(state) && !!select.bag.appliedPromoCode(state);

/** Applies the promo code at the back end, and returns the code's offer. `undefined` if the code can't be applied. */
async function applyAtBackEnd(promoOffer: Offer, { endpoints }: CoreApi, { dispatch, getState }: ListenerApi) {
  const request = await createPromoCodeRequest(promoOffer.promoCode, getState);
  const { data, error } = await dispatch(endpoints.applyPromoCode.initiate(request));
  // If the code was already applied, the response contains no offer. Return the offer from the rewards then.
  return isPromoCodeAlreadyApplied(error) ? promoOffer : data?.offers?.[0];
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

/**
 * When the customer's rewards have loaded, applies the promo code in them. If they contain none, removes the bag's
 * promo code. Does nothing with the older order system, because its rewards contain no promo codes.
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
      // Stop listening while the promo code is being applied. Otherwise, if the rewards load again in the meantime, the
      // app would apply the code twice.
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
    // Don't remove a code that was added after the request for the rewards. The response can be too old to contain it.
    predicate: (action, state) =>
      haveRewardsLoaded(action) && hasCodeToRemove(state) && select.bag.appliedPromoCode(state)?.id === codeAtRequest,
    // Remove the code before any `await`, because another listener runs `removeUnusableDeal` right afterwards. If the
    // code is still there, its discount can stay in the bag.
    effect(_action, { dispatch }) {
      dispatch(removeAppliedPromoCode());
      showToast(t('bag.promoRemoved'));
    },
  });
};

/**
 * Deletes the back end's copy of a promo code that was removed from the bag. Otherwise, the next load of the rewards
 * would add the code again.
 */
export const addPromoCodeRemovalListener: ListenerRegistrar = (startListening, _config, { bag }, { endpoints }) =>
  startListening({
    predicate: (action, state, before) =>
      bag.actions.removeOfferFromBagAction.match(action) &&
      action.payload === select.bag.appliedPromoCode(before)?.id &&
      backEndStoresCodes(state),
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
 * Returns the promo code to apply after the sign-in. If the code is from another customer's session, deletes the code
 * and returns `undefined`.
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
  // Don't apply the code during a payment. A successful payment can empty the bag, and would then delete the new code.
  await wait(dispatch(waitForPaymentToEnd()));
  const code = takeDeferredCode(slices, api);
  if (!code) return;

  const request = await wait(createPromoCodeRequest(code, getState));
  const call = dispatch(endpoints.applyPromoCode.initiate(request, APPLY_PROMO_CODE_OPTIONS));
  const { data, error } = await wait(call);
  const refusal = asPromoCodeError(error);
  const hasOffer = !!select.bag.appliedPromoCode(getState()) || select.bag.hasAppliedOffer(getState());
  // If the bag has an offer, don't show the error in the promo code's field. There, the error would seem to concern
  // this offer.
  const showsErrorInPromoField = !!refusal && !hasOffer;
  if (!showsErrorInPromoField) call.reset();

  const [offer] = data?.offers ?? [];
  if (offer) dispatch(replaceDealsWithPromoCode(offer.id, slices));
  else if (refusal) {
    showRejection(refusal, getState());
    // The customer's rewards can contain another promo code, which had to wait for this response. Refetch the rewards,
    // so that `addAutoApplyAndRemovePromoCodeListener` can apply the other code.
    if (backEndStoresCodes(getState())) void dispatch(endpoints.getUserRewards.initiate(undefined, REFETCH_ONCE));
  }
}

/** After a sign-in, applies the "deferred" promo code: a code that the customer couldn't use while signed out. */
export const addDeferredPromoCodeListener: ListenerRegistrar = (startListening, _config, slices, queryApi) =>
  startListening({
    predicate: (_action, state, before) =>
      !!select.bag.deferredPromoCode(state).code && !!select.user.customerId(state) && !select.user.customerId(before),
    effect: (_action, api) => applyDeferredCode(slices, queryApi, api),
  });

/** Tells the customer why their promo code was rejected. They entered the code as a guest, and signed in later. */
export const addGuestPromoCodeRejectedListener: ListenerRegistrar = (startListening) =>
  startListening({
    actionCreator: guestPromoCodeRejected,
    effect: ({ payload }, { getState }) => showRejection(payload, getState()),
  });
