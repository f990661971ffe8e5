import {
  AccountType,
  type AddCardMeta,
  fieldAt,
  type ListenerRegistrar,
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

const TEXT_KEY_BY_REFUSAL = new Map<unknown, TextKey>([
  [ADD_GIFT_CARD_VALIDATION.GIFT_CARD_IN_USE, 'account.giftCardAlreadySaved'],
  [ADD_GIFT_CARD_VALIDATION.ZERO_BALANCE, 'account.giftCardZeroBalance'],
  [ADD_GIFT_CARD_VALIDATION.INACTIVE, 'account.giftCardIsNotActive'],
]);

function reportRefusal(textKey: TextKey, error: unknown, wishes: AddCardMeta = {}) {
  if (wishes.shouldHideToast || wishes.shouldHideErrorToast) return;
  const message = unknownOutcomeMessage(error) ?? t(textKey);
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

const addCardRejectListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    matcher: matchFailed(endpoints.addCard),
    effect({ payload: error, meta }) {
      const isLimitReached = textAt(error, 'data', 'code') === addCreditCardError.WALLET_LIMIT_REACHED;
      const textKey = isLimitReached ? 'paymentMethods.walletLimitReached' : 'common.networkError';
      reportRefusal(textKey, error, meta.arg.originalArgs.meta);
    },
  });

const addFiServCardRejectListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    matcher: matchFailed(endpoints.addCardFiServ),
    effect({ payload: error, meta }) {
      const reasons = fieldAt(error, 'data', 'data', 'errors');
      const reason = Array.isArray(reasons) ? textAt(reasons[0], 'message') : undefined;
      reportRefusal(TEXT_KEY_BY_REFUSAL.get(reason) ?? 'account.saveCommonError', error, meta.arg.originalArgs.meta);
    },
  });

export const paymentListeners = [
  addCardListener,
  addFiServCardListener,
  addCardRejectListener,
  addFiServCardRejectListener,
];
