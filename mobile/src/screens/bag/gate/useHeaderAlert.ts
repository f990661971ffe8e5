import { ELoginOptions } from '@corvane/core';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { useAuthorization } from '../../../hooks/account/useAuthorization';
import { usePromoCode } from '../../../hooks/bag/usePromoCode';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { openPromoAlert } from '../alerts/openPromoAlert';

type Continuations = { startCheckout: () => void; signInFromBag: () => void };

/** Turns a text about the promo code, which checkout or the code's field leaves for the bag, into an alert. */
export function useHeaderAlert({ startCheckout, signInFromBag }: Continuations) {
  const dispatch = useAppDispatch();
  const { getAuth } = useAuthorization();
  const { removePromoCode } = usePromoCode();
  const promoCodeId = useAppSelector((state) => select.bag.appliedPromoCode(state)?.id);

  const signUpFromBag = () =>
    void getAuth({ loginOption: ELoginOptions.SIGNUP, originalRoute: ERouteNames.ORDER_DETAILS });

  /** The alert has taken the code out of the bag by now, so this works on the one that it was opened for. */
  function removePromoAndCheckout() {
    if (!promoCodeId) return;
    void removePromoCode(promoCodeId);
    startCheckout();
  }

  function showHeaderAlert(description: string) {
    dispatch(slices.headerAlertBanner.actions.setHeaderAlertBannerText(''));

    if (description === t('bag.promoCodeMembersOnly')) {
      openPromoAlert({
        dealSubTitle: t('bag.promoCodeMembers'),
        dealTitle: t('bag.getMore'),
        description,
        cancelButtonText: t('bag.signIn'),
        confirmButtonText: t('bag.signUpNow'),
        handleAddMore: signInFromBag,
        handleCheckout: signUpFromBag,
      });
      return;
    }

    const hasBetterOffer = description === t('bag.proceedToCheckoutNewDeal');
    openPromoAlert({
      dealSubTitle: hasBetterOffer ? t('bag.greatNews') : t('bag.areYouSureYouWant'),
      dealTitle: hasBetterOffer ? t('bag.promoCodeBetterOfferMessage') : t('bag.continue'),
      description,
      cancelButtonText: t('bag.backToBag'),
      confirmButtonText: t('bag.checkout'),
      handleCheckout: removePromoAndCheckout,
    });
  }

  return showHeaderAlert;
}
