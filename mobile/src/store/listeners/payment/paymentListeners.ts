import {
  AccountType,
  type AddCardMeta,
  failureKind,
  fieldAt,
  isRejectedOrBlocked,
  type ListenerRegistrar,
  mapToErrorMessage,
  matchFailed,
  textAt,
  unknownOutcomeMessage,
} from '@corvane/core';
import { showToast } from '@corvane/ui-kit';
import { logProfileErrorEvent } from '../../../analytics/events/errors';
import { logAddCreditCardEvent, logAddWalletEvent } from '../../../analytics/events/wallet';
import { ADD_GIFT_CARD_VALIDATION } from '../../../config/payment/giftCardRefusals';
import { addCreditCardError } from '../../../config/payment/walletLimits';
import type { TextKey } from '../../../locales/TextKey';
import { t } from '../../../locales/t';
import { showCallFailure } from '../../../utils/texts/showCallFailure';
import { REFETCH_ONCE } from '../refetchOptions';

const TEXT_KEY_BY_REASON = new Map<unknown, TextKey>([
  [ADD_GIFT_CARD_VALIDATION.ZERO_BALANCE, 'account.giftCardZeroBalance'],
  [ADD_GIFT_CARD_VALIDATION.INACTIVE, 'account.giftCardIsNotActive'],
]);

const IN_OTHER_WALLET = 'checkout.payWithGiftCardModal.giftCardAlreadyBeenSavedToAnotherAccount';

function reportRejection(text: string, error: unknown, options: AddCardMeta = {}) {
  if (options.shouldHideToast || options.shouldHideErrorToast) return;
  const message = unknownOutcomeMessage(error) ?? text;
  showCallFailure(error, message);
  logProfileErrorEvent({ message, error: textAt(error, 'data', 'data', 'errorMessage') ?? '' });
}

const addCardListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    matcher: endpoints.addCard.matchFulfilled,
    effect({ payload: card, meta }) {
      const { walletSectionName = '', shouldHideToast } = meta.arg.originalArgs.meta ?? {};
      logAddWalletEvent(AccountType.CARD, walletSectionName);
      logAddCreditCardEvent(card.cardType);
      if (!shouldHideToast) showToast(t('toast.cardAdded'));
    },
  });

const addFiServCardListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    matcher: endpoints.addCardFiServ.matchFulfilled,
    effect({ payload: { account }, meta }) {
      const { walletSectionName = '', shouldHideToast } = meta.arg.originalArgs.meta ?? {};
      const accountType = account?.accountType ?? AccountType.CARD;
      logAddWalletEvent(accountType, walletSectionName);
      logAddCreditCardEvent(accountType);
      if (shouldHideToast) return;

      const { nickname, cardType = '', maskedCardNumber = '' } = account?.paymentCard ?? {};
      const name = nickname || `${cardType} ****${maskedCardNumber.slice(-4)}`;
      showToast(t(accountType === AccountType.GIFT_CARD ? 'toast.giftCardAdded' : 'toast.nameCardAdded', { name }));
    },
  });

function rejectedCardMessage(error: unknown): string {
  if (textAt(error, 'data', 'code') === addCreditCardError.WALLET_LIMIT_REACHED) {
    return t('paymentMethods.walletLimitReached');
  }
  return isRejectedOrBlocked(error) ? mapToErrorMessage(error) : t('common.networkError');
}

const addCardRejectListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    matcher: matchFailed(endpoints.addCard),
    effect({ payload: error, meta }) {
      reportRejection(rejectedCardMessage(error), error, meta.arg.originalArgs.meta);
    },
  });

const addFiServCardRejectListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    matcher: matchFailed(endpoints.addCardFiServ),
    async effect({ payload: error, meta }, { dispatch }) {
      const { payload, meta: options } = meta.arg.originalArgs;
      const reasons = fieldAt(error, 'data', 'data', 'errors');
      const reason = Array.isArray(reasons) ? textAt(reasons[0], 'message') : undefined;
      if (reason !== ADD_GIFT_CARD_VALIDATION.GIFT_CARD_IN_USE) {
        const otherKey = failureKind(error) === 'rejected' ? 'giftCard.checkNumberAndPin' : 'account.saveCommonError';
        return reportRejection(t(TEXT_KEY_BY_REASON.get(reason) ?? otherKey), error, options);
      }
      const { data: wallet } = await dispatch(endpoints.getUserPaymentCards.initiate(undefined, REFETCH_ONCE));
      if (!wallet) return reportRejection(t('account.saveCommonError'), error, options);
      const isOwn = wallet.giftCards?.some(({ number }) => number === payload.account.giftCard?.number);
      reportRejection(t(isOwn ? 'account.giftCardAlreadySaved' : IN_OTHER_WALLET), error, options);
    },
  });

export const paymentListeners = [
  addCardListener,
  addFiServCardListener,
  addCardRejectListener,
  addFiServCardRejectListener,
];
