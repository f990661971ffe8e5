import { AccountType, type AddCardMeta, fieldAt, type ListenerRegistrar, textAt } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { logProfileErrorEvent } from '../../../analytics/events/errors';
import { logAddCreditCardEvent, logAddWalletEvent } from '../../../analytics/events/wallet';
import { ADD_GIFT_CARD_VALIDATION } from '../../../config/payment/giftCardRefusals';
import { addCreditCardError } from '../../../config/payment/walletLimits';
import type { TextKey } from '../../../locales/TextKey';
import { t } from '../../../locales/t';
import type { Fulfilled, Rejected } from '../callActions';

const TEXT_KEY_BY_REFUSAL = new Map<unknown, TextKey>([
  [ADD_GIFT_CARD_VALIDATION.GIFT_CARD_IN_USE, 'account.giftCardAlreadySaved'],
  [ADD_GIFT_CARD_VALIDATION.ZERO_BALANCE, 'account.giftCardZeroBalance'],
  [ADD_GIFT_CARD_VALIDATION.INACTIVE, 'account.giftCardIsNotActive'],
]);

function reportRefusal(textKey: TextKey, error: unknown, wishes: AddCardMeta = {}) {
  if (wishes.shouldHideToast || wishes.shouldHideErrorToast) return;
  const message = t(textKey);
  showToast(message, EToastTypes.ERROR);
  logProfileErrorEvent({ message, error: textAt(error, 'data', 'data', 'errorMessage') ?? '' });
}

function createAddCardEffect({ payload: card, meta }: Fulfilled<'addCard'>) {
  const { walletSectionName = '', shouldHideToast } = meta.arg.originalArgs.meta ?? {};
  logAddWalletEvent(AccountType.CARD, walletSectionName);
  logAddCreditCardEvent(card.cardType);
  if (!shouldHideToast) showToast(t('toast.cardAdded'));
}

function createAddFiServCardEffect({ payload: { account }, meta }: Fulfilled<'addCardFiServ'>) {
  const { walletSectionName = '', shouldHideToast } = meta.arg.originalArgs.meta ?? {};
  const accountType = account?.accountType ?? AccountType.CARD;
  logAddWalletEvent(accountType, walletSectionName);
  logAddCreditCardEvent(accountType);
  if (shouldHideToast) return;

  const { nickname, cardType = '', maskedCardNumber = '' } = account?.paymentCard ?? {};
  const name = nickname || `${cardType} ****${maskedCardNumber.slice(-4)}`;
  showToast(t(accountType === AccountType.GIFT_CARD ? 'toast.giftCardAdded' : 'toast.nameCardAdded', { name }));
}

function createAddCardRejectEffect({ payload: error, meta }: Rejected<'addCard'>) {
  const isLimitReached = textAt(error, 'data', 'code') === addCreditCardError.WALLET_LIMIT_REACHED;
  const textKey = isLimitReached ? 'paymentMethods.walletLimitReached' : 'common.networkError';
  reportRefusal(textKey, error, meta.arg.originalArgs.meta);
}

function createAddFiServCardRejectEffect({ payload: error, meta }: Rejected<'addCardFiServ'>) {
  const reasons = fieldAt(error, 'data', 'data', 'errors');
  const reason = Array.isArray(reasons) ? textAt(reasons[0], 'message') : undefined;
  reportRefusal(TEXT_KEY_BY_REFUSAL.get(reason) ?? 'account.saveCommonError', error, meta.arg.originalArgs.meta);
}

const addCardListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({ matcher: endpoints.addCard.matchFulfilled, effect: createAddCardEffect });

const addFiServCardListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({ matcher: endpoints.addCardFiServ.matchFulfilled, effect: createAddFiServCardEffect });

const addCardRejectListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({ matcher: endpoints.addCard.matchRejected, effect: createAddCardRejectEffect });

const addFiServCardRejectListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({ matcher: endpoints.addCardFiServ.matchRejected, effect: createAddFiServCardRejectEffect });

export const paymentListeners = [
  addCardListener,
  addFiServCardListener,
  addCardRejectListener,
  addFiServCardRejectListener,
];
