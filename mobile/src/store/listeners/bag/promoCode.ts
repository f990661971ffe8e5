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
import { asPromoRejection, promoRejectionText } from '../../../utils/offers/promoRejection';
import { createCustomerGuard } from '../../createCustomerGuard';
import { APPLY_PROMO_CODE_OPTIONS, createPromoCodeRequest } from '../../createPromoCodeRequest';
import { replaceDealsWithPromoCode } from '../../replaceDealsWithPromoCode';
import { select } from '../../select/select';
import { REFETCH_ONCE } from '../refetchOptions';

const heldPromoOffer = (state: RootState) =>
  select.user
    .getRedeemableOffersByStoreId(select.user.storeId(state))(state)
    .find(({ promoCode }) => promoCode);

/** The newer order system keeps a customer's promo code among their rewards, and the bag follows that. */
const followsRewards = (state: RootState) =>
  select.remoteConfig.newOMSMigrationFlagEnabled(state) &&
  select.user.isLoggedIn(state) &&
  !!select.user.storeId(state);

/** What the customer has asked for since comes first. */
const hasCodeToApply = (state: RootState) =>
  followsRewards(state) &&
  !!heldPromoOffer(state) &&
  !select.bag.isPromoCodeApplied(state) &&
  !select.bag.deferredPromoCode(state).code;

const hasCodeToRemove = (state: RootState) =>
  followsRewards(state) && !heldPromoOffer(state) && !!select.bag.appliedPromoCode(state);

/** The offer that the back end grants for the code, or the one that it holds already; nothing when it refuses. */
async function applyAtServer(held: Offer, { endpoints }: CoreApi, { dispatch, getState }: ListenerApi) {
  const request = await createPromoCodeRequest(held.promoCode, getState);
  const { data, error } = await dispatch(endpoints.applyPromoCode.initiate(request));
  return isPromoCodeAlreadyApplied(error) ? held : data?.offers?.[0];
}

async function applyHeldCode(slices: Slices, queryApi: CoreApi, api: ListenerApi) {
  const { dispatch, getState } = api;
  const held = heldPromoOffer(getState());
  if (!held) return;

  const needsServer = held.applicability?.maxRecurrence !== 1;
  const offer = needsServer ? await applyAtServer(held, queryApi, api) : held;
  if (!offer) return;

  dispatch(replaceDealsWithPromoCode(offer.id, slices));
  if (offer === held) {
    dispatch(addOfferToBagAction(toAppliedOffer(offer)));
    dispatch(slices.bag.actions.addPromoCodeToBag(offer));
  }
}

export const addAutoApplyAndRemovePromoCodeListener: ListenerRegistrar = (
  startListening,
  _config,
  slices,
  queryApi,
) => {
  const { matchPending: isAskedForRewards, matchFulfilled: haveRewardsCome } = queryApi.endpoints.getUserRewards;
  let codeWhenAsked: string | undefined;

  startListening({
    predicate: (action, state) => haveRewardsCome(action) && hasCodeToApply(state),
    effect(_action, api) {
      // Rewards that come meanwhile must not apply the code a second time.
      api.unsubscribe();
      return applyHeldCode(slices, queryApi, api).finally(api.subscribe);
    },
  });
  startListening({
    matcher: isAskedForRewards,
    effect(_action, { getState }) {
      codeWhenAsked = select.bag.appliedPromoCode(getState())?.id;
    },
  });
  startListening({
    // Rewards lack a code that was entered after they were asked for.
    predicate: (action, state) =>
      haveRewardsCome(action) && hasCodeToRemove(state) && select.bag.appliedPromoCode(state)?.id === codeWhenAsked,
    // At once: what follows the answer judges the deal by whether it still is a promo code.
    effect(_action, { dispatch }) {
      dispatch(removeAppliedPromoCode());
      showToast(t('bag.promoRemoved'));
    },
  });
};

/** While the back end holds a code that has left the bag, the next load of the rewards would bring it back. */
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

const tellOfRefusal = (refusal: PromoCodeError, state: RootState) =>
  showToast(promoRejectionText(refusal, select.remoteConfig.newOMSMigrationFlagEnabled(state)), EToastTypes.ERROR);

/** Gives the code that waits for the present customer. One that waits for another is forgotten. */
function takeWaitingCode(slices: Slices, { dispatch, getState }: ListenerApi): string | undefined {
  const { code, customerId } = select.bag.deferredPromoCode(getState());
  if (!customerId || customerId === select.user.customerId(getState())) return code;
  dispatch(slices.deferredPromoCode.actions.setDeferredPromoCode({}));
  return undefined;
}

async function applyWaitingCode(slices: Slices, { endpoints }: CoreApi, api: ListenerApi) {
  const { dispatch, getState } = api;
  const wait = createCustomerGuard(getState);
  // The order would leave without the code, and take it out of the bag. Once it is placed, no code waits any more.
  await wait(dispatch(waitForPaymentToEnd()));
  const code = takeWaitingCode(slices, api);
  if (!code) return;

  const request = await wait(createPromoCodeRequest(code, getState));
  const call = dispatch(endpoints.applyPromoCode.initiate(request, APPLY_PROMO_CODE_OPTIONS));
  const { data, error } = await wait(call);
  const refusal = asPromoRejection(error);
  // The bag's field names the refused code and says why, unless it holds another one.
  if (!refusal || select.bag.appliedPromoCode(getState()) || select.bag.hasAppliedOffer(getState())) call.reset();

  const [offer] = data?.offers ?? [];
  if (offer) dispatch(replaceDealsWithPromoCode(offer.id, slices));
  else if (refusal) {
    tellOfRefusal(refusal, getState());
    // One that the back end has kept for the customer had to wait for this answer.
    if (followsRewards(getState())) void dispatch(endpoints.getUserRewards.initiate(undefined, REFETCH_ONCE));
  }
}

/** A code that has waited for the customer goes into the bag with their sign-in, once it is known who they are. */
export const addDeferredPromoCodeListener: ListenerRegistrar = (startListening, _config, slices, queryApi) =>
  startListening({
    predicate: (_action, state, before) =>
      !!select.bag.deferredPromoCode(state).code && !!select.user.customerId(state) && !select.user.customerId(before),
    effect: (_action, api) => applyWaitingCode(slices, queryApi, api),
  });

export const addGuestPromoCodeRejectedListener: ListenerRegistrar = (startListening) =>
  startListening({
    actionCreator: guestPromoCodeRejected,
    effect: ({ payload }, { getState }) => tellOfRefusal(payload, getState()),
  });
