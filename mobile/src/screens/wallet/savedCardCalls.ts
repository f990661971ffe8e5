import { AccountType } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { logEditWalletEvent, logRemoveWalletEvent } from '../../analytics/events/wallet';
import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { useBrandFlag } from '../../config/Flag';
import { SHOW_TOAST_WHEN_PAYMENT_CARD_CHANGED } from '../../config/features/payment';
import { showCardChangeError } from '../../hooks/payments/walletCalls';
import { t } from '../../locales/t';
import { queryApi } from '../../store/appStore';

const { useEditUserPaymentCardMutation, useRemoveUserPaymentCardMutation } = queryApi.hooks;

/** Only changes the name of a saved card or gift card. */
export function useEditPaymentCard() {
  const [editCard, call] = useEditUserPaymentCardMutation({ fixedCacheKey: 'shared-edit-card' });
  const confirmsChange = useBrandFlag(SHOW_TOAST_WHEN_PAYMENT_CARD_CHANGED);

  async function editCardHandler(request: Parameters<typeof editCard>[0]) {
    const isGiftCard = request.accountType === AccountType.GIFT_CARD;
    const { error } = await editCard(request);
    if (error) {
      showCardChangeError(
        error,
        isGiftCard ? 'paymentMethods.giftCardEditError' : 'paymentMethods.creditCardEditError',
      );
      return;
    }
    logEditWalletEvent(request.accountType, ERouteNames.ACCOUNT);
    if (!confirmsChange) return;
    showToast(
      t(isGiftCard ? 'toast.editGiftCard' : 'toast.changesApplied', { card: request.cardName }),
      EToastTypes.SUCCESS,
    );
  }

  return { ...call, editCardHandler };
}

export function useRemovePaymentCard() {
  const [removeCard, call] = useRemoveUserPaymentCardMutation({ fixedCacheKey: 'shared-remove-payment-card' });

  async function removePaymentCard(request: Parameters<typeof removeCard>[0]) {
    const isGiftCard = request.accountType === AccountType.GIFT_CARD;
    const { error } = await removeCard(request);
    if (error) {
      showCardChangeError(
        error,
        isGiftCard ? 'paymentMethods.giftCardRemoveError' : 'paymentMethods.creditCardRemoveError',
      );
      return;
    }
    logRemoveWalletEvent(isGiftCard ? AccountType.GIFT_CARD : AccountType.CARD);
    showToast(t(isGiftCard ? 'paymentMethods.giftCardRemoved' : 'paymentMethods.creditCardRemoved'));
  }

  return { ...call, removePaymentCard };
}
