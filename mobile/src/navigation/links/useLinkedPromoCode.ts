import type { StoreState } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { usePromoCode } from '../../hooks/bag/usePromoCode';
import type { TextKey } from '../../locales/TextKey';
import { slices } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { openPage } from '../../store/openPage';
import { queueAnnouncement } from '../../store/queueAnnouncement';
import { canEnterPromoCodes } from '../../store/select/promoCodes';
import { select } from '../../store/select/select';
import { isRejectedForGuests, promoRejectionText } from '../../utils/offers/promoRejection';

export function useLinkedPromoCode() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const { applyPromoCode, resetErrorCache } = usePromoCode();

  /** For a promo code that needs an account. */
  function keepForSignIn(code: string) {
    dispatch(slices.deferredPromoCode.actions.setDeferredPromoCode({ code }));
    dispatch(
      queueAnnouncement((state) =>
        select.bag.deferredPromoCode(state).code ? ['AUTH_MODAL', { reason: 'promoCode' }] : undefined,
      ),
    );
  }

  async function redeem(code: string, toastMessage: TextKey) {
    const refusal = await applyPromoCode(code, { toastMessage });
    if (!refusal) return;

    // The bag's promo-code field would show this error, although nobody has typed the code there.
    resetErrorCache();
    if (isRejectedForGuests(refusal) && !select.user.isLoggedIn(getState())) return keepForSignIn(code);
    showToast(
      promoRejectionText(refusal, select.remoteConfig.newOMSMigrationFlagEnabled(getState())),
      EToastTypes.ERROR,
    );
  }

  const mayUseCodes = () => select.user.isLoggedIn(getState()) || canEnterPromoCodes(getState());

  return {
    keepForSignIn,
    /** Returns false if the customer must sign in before using promo codes. */
    mayUseCodes,
    putIntoBag(code: string) {
      const isUpdate = select.bag.isPromoCodeApplied(getState());
      dispatch(openPage({ tab: 'BAG_STACK' }));
      return redeem(code, isUpdate ? 'bag.promoCodeUpdated' : 'bag.promoCodeApplied');
    },
    redeemWithoutPage(code: string) {
      const isBagEmpty = select.bag.hasNoDish(getState());
      if (!mayUseCodes()) keepForSignIn(code);
      else void redeem(code, isBagEmpty ? 'bag.promoCodeForNextOrder' : 'bag.promoCodeApplied');
    },
  };
}
