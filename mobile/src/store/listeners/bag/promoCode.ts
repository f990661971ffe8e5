import {
  addOfferToBagAction,
  type CoreApi,
  getFormattedUniqueDeviceId,
  type ListenerApi,
  type ListenerRegistrar,
  type Offer,
  type RootState,
  removeAppliedPromoCode,
  type Slices,
  toAppliedOffer,
} from '@corvane/core';
import { deviceInfo } from '@corvane/platform';
import { showToast } from '@corvane/ui-kit';
import { kountBridge } from '../../../../libs/fraud-session/kountBridge';
import { isBrandIn } from '../../../config/brand';
import { ENABLE_PROMO_UI_BRANDS } from '../../../config/features/offers';
import { t } from '../../../locales/t';
import { select } from '../../select/select';

const hasPromoUi = isBrandIn(ENABLE_PROMO_UI_BRANDS);

const heldPromoOffer = (state: RootState) =>
  select.user
    .getRedeemableOffersByStoreId(select.user.storeId(state))(state)
    .find(({ promoCode }) => promoCode);

/** The newer order system keeps a customer's promo code among their rewards, and the bag follows that. */
const followsRewards = (state: RootState) =>
  select.remoteConfig.newOMSMigrationFlagEnabled(state) &&
  select.user.isLoggedIn(state) &&
  !!select.user.storeId(state);

const predicateAutoApplyPromoCode = (state: RootState) =>
  followsRewards(state) && !!heldPromoOffer(state) && !select.bag.isPromoCodeApplied(state);

const predicateAutoRemovePromoCode = (state: RootState) =>
  followsRewards(state) && !heldPromoOffer(state) && !!select.bag.appliedPromoCode(state);

/** The offer that the back end grants for the code; nothing when it refuses. */
async function applyAtServer({ promoCode }: Offer, { endpoints }: CoreApi, { dispatch, getState }: ListenerApi) {
  const deviceId = hasPromoUi ? deviceInfo.uniqueId() : getFormattedUniqueDeviceId(await kountBridge.getSessionId());
  const state = getState();
  const { data } = await dispatch(
    endpoints.applyPromoCode.initiate({
      customerTimezone: select.user.storeTimezone(state),
      deviceInfo: { deviceId },
      location: { id: select.user.storeId(state) },
      promocode: promoCode,
      disablePromoUiBrands: hasPromoUi,
      newOMSMigrationFlagEnabled: select.remoteConfig.newOMSMigrationFlagEnabled(state),
    }),
  );
  return data?.offers?.[0];
}

const createAutoApplyPromoCodeEffect =
  ({ bag }: Slices, queryApi: CoreApi) =>
  async (_action: unknown, api: ListenerApi) => {
    const { dispatch, getState } = api;
    const held = heldPromoOffer(getState());
    if (!held) return;

    const needsServer = held.applicability?.maxRecurrence !== 1;
    const offer = needsServer ? await applyAtServer(held, queryApi, api) : held;
    if (!offer) return;

    // Only now does the deal in the bag give way: a refused code must not cost the customer that deal.
    for (const { id } of select.bag.appliedDiscounts(getState())) {
      if (id !== offer.id) dispatch(bag.actions.removeOfferFromBagAction(id));
    }
    if (!needsServer) {
      dispatch(addOfferToBagAction(toAppliedOffer(offer)));
      dispatch(bag.actions.addPromoCodeToBag(offer));
    }
    showToast(t('bag.promoCodeApplied'));
  };

function autoRemovePromoCode(_action: unknown, { dispatch }: ListenerApi) {
  dispatch(removeAppliedPromoCode());
  showToast(t('bag.promoRemoved'));
}

export const autoApplyAndRemovePromoCodeListener: ListenerRegistrar = (startListening, _config, slices, queryApi) => {
  const { matchFulfilled: haveRewardsCome } = queryApi.endpoints.getUserRewards;
  const autoApplyPromoCode = createAutoApplyPromoCodeEffect(slices, queryApi);

  startListening({
    predicate: (action, state) => haveRewardsCome(action) && predicateAutoApplyPromoCode(state),
    effect(action, api) {
      // Rewards that come meanwhile must not apply the code a second time.
      api.unsubscribe();
      return autoApplyPromoCode(action, api).finally(api.subscribe);
    },
  });
  startListening({
    predicate: (action, state) => haveRewardsCome(action) && predicateAutoRemovePromoCode(state),
    effect: autoRemovePromoCode,
  });
};
