/*
 * Announces the state of the gift card payment by toast, once the page is focused and no longer
 * busy. The effect reads the cards and the error from the store, while two refs carry the
 * permission and the last announced count between renders.
 */
import { EToastTypes, hideToast, showToast } from '@corvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { LIMIT_NUMBER_OF_GIFT_CARDS } from '../../../../config/payment/walletLimits';
import { t, tUnchecked } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';

export function useGiftCardToasts(isBusy: boolean) {
  const isFocused = useIsFocused();
  const { giftCards, error } = useAppSelector(select.payment.giftCardData);
  const { isBalanceCovered } = useAppSelector(select.payment.calculatedGiftCardData);
  const isAllowed = useRef(true);
  // Starting at 0 means that cards already present at the first run are announced, but an empty
  // list is not.
  const announcedCount = useRef(0);

  useEffect(() => {
    if (!isFocused || isBusy || !isAllowed.current) return;
    if (typeof error === 'string') return showToast(tUnchecked(error), EToastTypes.ERROR);
    if (giftCards.length === announcedCount.current) return;
    announcedCount.current = giftCards.length;
    if (isBalanceCovered) showToast(t('checkout.payWithGiftCardModal.giftCardAppliedToast'));
    else if (giftCards.length < LIMIT_NUMBER_OF_GIFT_CARDS) {
      showToast(t('checkout.payWithGiftCardModal.giftCardAppliedNeedAdditionalToast'));
    }
  }, [isFocused, isBusy, error, giftCards, isBalanceCovered]);

  return function allowToasts(areAllowed: boolean) {
    hideToast();
    // Changing a ref doesn't run the effect again, so a toast held back until now appears only
    // after one of the dependencies changes.
    isAllowed.current = areAllowed;
  };
}
