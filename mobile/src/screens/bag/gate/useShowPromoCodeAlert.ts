/*
 * Builds and opens the alert for a promo code that the bag can't use. The hook returns a function
 * that takes the reason, picks the matching texts and handlers, clears the stored reason and opens
 * the alert. From there, the buttons lead to signing in, signing up, or checkout after the code is
 * removed.
 */
import { clearOffersFromBagAction, ELoginOptions, getPromoCodeText, type PromoCodeAlert } from '@corvane/core';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { useAuthorization } from '../../../hooks/account/useAuthorization';
import { usePromoCode } from '../../../hooks/bag/usePromoCode';
import { useUnusedPromoCodeReason } from '../../../hooks/bag/useUnusedPromoCodeReason';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { openPromoAlert } from '../alerts/openPromoAlert';

type Continuations = { startCheckout: () => void; signInFromBag: () => void };

/** The alert says why the promo code doesn't apply, and offers a next step, such as signing in. */
export function useShowPromoCodeAlert({ startCheckout, signInFromBag }: Continuations) {
  const dispatch = useAppDispatch();
  const { getAuth } = useAuthorization();
  const { removePromoCode } = usePromoCode();
  const unusedCodeReason = useUnusedPromoCodeReason();
  const promoCode = useAppSelector((state) => getPromoCodeText(select.bag.appliedPromoCode(state)));

  const signUpFromBag = () =>
    void getAuth({ loginOption: ELoginOptions.SIGNUP, originalRoute: ERouteNames.ORDER_DETAILS });

  /** Continues to checkout without waiting for the back end. */
  function removePromoAndCheckout() {
    // `promoCode` belongs to the render in which the alert was opened, so the handler still knows
    // the code if the bag has lost it since. Without a code, neither the removal nor checkout
    // starts.
    if (!promoCode) return;
    void removePromoCode(promoCode);
    startCheckout();
  }

  /** Also removes the bag's deal, because the app would request this deal instead of the better offer. */
  function takeBetterOffer() {
    // This can't empty `promoCode` before the next call checks it, because that value is fixed for
    // the render.
    dispatch(clearOffersFromBagAction());
    removePromoAndCheckout();
  }

  return (reason: PromoCodeAlert) => {
    const backOrCheckout = {
      cancelButtonText: t('bag.backToBag'),
      confirmButtonText: t('bag.checkout'),
      handleCheckout: removePromoAndCheckout,
    };
    // The `Record` type demands an entry for each reason. In `betterOffer`, `handleCheckout` must
    // come after the spread, or the shared handler would win and the bag's deal would stay.
    const alerts: Record<PromoCodeAlert, Parameters<typeof openPromoAlert>[0]> = {
      membersOnly: {
        dealSubTitle: t('bag.promoCodeMembers'),
        dealTitle: t('bag.getMore'),
        description: t('bag.promoCodeMembersOnly'),
        cancelButtonText: t('bag.signIn'),
        confirmButtonText: t('bag.signUpNow'),
        handleAddMore: signInFromBag,
        handleCheckout: signUpFromBag,
      },
      betterOffer: {
        dealSubTitle: t('bag.greatNews'),
        dealTitle: t('bag.promoCodeBetterOfferMessage'),
        description: t('bag.proceedToCheckoutNewDeal'),
        ...backOrCheckout,
        handleCheckout: takeBetterOffer,
      },
      expired: {
        dealSubTitle: t('bag.areYouSureYouWant'),
        dealTitle: t('bag.continue'),
        description: unusedCodeReason,
        ...backOrCheckout,
      },
    };
    dispatch(slices.headerAlertBanner.actions.setHeaderAlertReason(undefined));
    openPromoAlert(alerts[reason]);
  };
}
