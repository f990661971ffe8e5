import type { StoreState } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { usePromoCode } from '../../hooks/bag/usePromoCode';
import type { TextKey } from '../../locales/TextKey';
import { slices } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { openInTurn } from '../../store/openInTurn';
import { openPage } from '../../store/openPage';
import { canEnterPromoCodes } from '../../store/select/promoCodes';
import { select } from '../../store/select/select';
import { isRefusedToGuests, refusalText } from '../../utils/offers/promoRefusal';

/** What becomes of a promo code that a link names. */
export function useLinkedPromoCode() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const { applyPromoCode, resetErrorCache } = usePromoCode();

  /** For a code that only members may use. */
  function keepForSignIn(code: string) {
    dispatch(slices.deferredPromoCode.actions.setDeferredPromoCode({ code }));
    dispatch(
      openInTurn((state) =>
        select.bag.deferredPromoCode(state).code ? ['AUTH_MODAL', { reason: 'promoCode' }] : undefined,
      ),
    );
  }

  async function redeem(code: string, toastMessage: TextKey) {
    const refusal = await applyPromoCode(code, { toastMessage });
    if (!refusal) return;

    // The bag's field would otherwise name the refused code.
    resetErrorCache();
    if (isRefusedToGuests(refusal) && !select.user.isLoggedIn(getState())) return keepForSignIn(code);
    showToast(refusalText(refusal, select.remoteConfig.newOMSMigrationFlagEnabled(getState())), EToastTypes.ERROR);
  }

  const mayUseCodes = () => select.user.isLoggedIn(getState()) || canEnterPromoCodes(getState());

  return {
    keepForSignIn,
    /** Whether this customer can use a code now. Others have to sign in first. */
    mayUseCodes,
    putIntoBag(code: string) {
      const isUpdate = select.bag.isPromoCodeApplied(getState());
      dispatch(openPage({ tab: 'BAG_STACK' }));
      return redeem(code, isUpdate ? 'bag.promoCodeUpdated' : 'bag.promoCodeApplied');
    },
    /** For a code that came while an order was being paid, and whose page has been dropped. */
    redeemWithoutPage(code: string) {
      const isOrderPlaced = select.bag.hasNoDish(getState());
      if (!mayUseCodes()) keepForSignIn(code);
      else void redeem(code, isOrderPlaced ? 'bag.promoCodeForNextOrder' : 'bag.promoCodeApplied');
    },
  };
}
