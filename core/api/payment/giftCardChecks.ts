import { roundPriceToString } from '@corvane/format';
import type { CoreConfig } from '../../CoreConfig';
import { FIXED_ERROR_MESSAGES } from '../../domain/enums/errors';
import { EOrderOption } from '../../domain/enums/orders';
import type { AppliedGiftCard, GiftCardBalanceRequest, GiftCardWithNotice } from '../../domain/records/wallet';
import { failureKind } from '../../rules/errors/failureKind';
import { textAt } from '../../rules/values/isRecord';
import * as selectApplicationConfig from '../../select/applicationConfig';
import * as selectPayment from '../../select/payment';
import * as selectTally from '../../select/tally';
import * as selectUser from '../../select/user';
import type { RootState } from '../../store/RootState';
import { type Call, CallFailure, customError } from '../client/call';
import type { ApiRequest, CallError } from '../client/request';
import { readWallet } from './paymentRequests';

export type PrepaidCardArgs = { number: string; pin: string };

/** A card from the payment gateway's hosted form, and the data for loading its balance. */
export type HostedGiftCardArgs = Omit<AppliedGiftCard, 'balanceValue'> & {
  retrieveBalanceRequest: { body: GiftCardBalanceRequest; locationId: string | number };
};

type CheckedGiftCard = { balance: { value: number } };

const MESSAGE_KEYS = {
  insufficient: 'checkout.payWithGiftCardModal.insufficientGiftCardBalance',
  zeroBalance: 'checkout.payWithGiftCardModal.gitCardZeroBalance',
  notAdded: 'checkout.payWithGiftCardModal.giftCardAddError',
  inOwnWallet: 'checkout.payWithGiftCardModal.giftCardAlreadyBeenSaved',
  inOtherWallet: 'checkout.payWithGiftCardModal.giftCardAlreadyBeenSavedToAnotherAccount',
  alreadyApplied: 'checkout.payWithGiftCardModal.giftCardAlreadyBeenApplied',
  inactive: 'account.giftCardIsNotActive',
  mistyped: 'giftCard.checkNumberAndPin',
};

/** Adds a notice if the balance doesn't cover the order, and the customer can't top up. */
export function withBalanceNotice(card: AppliedGiftCard, state: RootState): GiftCardWithNotice {
  const isShort = card.balanceValue < selectTally.totalAmount(state);
  if (!isShort || !selectApplicationConfig.configSelector(state).disableReloadGiftCard) return { data: card };
  const payload = roundPriceToString(card.balanceValue);
  return {
    data: card,
    meta: { type: FIXED_ERROR_MESSAGES.INSUFFICIENT_BALANCE, message: MESSAGE_KEYS.insufficient, payload },
  };
}

const reasonOf = (error: unknown) => textAt(error, 'data', 'data', 'errors', '0', 'message');

function rejectionMessage(error: CallError, cardNumber: string, state: RootState): string {
  const reason = reasonOf(error);
  if (reason === FIXED_ERROR_MESSAGES.ZERO_BALANCE) return MESSAGE_KEYS.zeroBalance;
  if (reason === FIXED_ERROR_MESSAGES.INACTIVE) return MESSAGE_KEYS.inactive;
  if (reason !== FIXED_ERROR_MESSAGES.CARD_IN_USE) {
    return failureKind(error) === 'rejected' ? MESSAGE_KEYS.mistyped : MESSAGE_KEYS.notAdded;
  }
  const isOwn = selectUser.userDetails(state).giftCards?.some(({ number }) => number === cardNumber);
  return isOwn ? MESSAGE_KEYS.inOwnWallet : MESSAGE_KEYS.inOtherWallet;
}

/** For a card that was entered in the payment gateway's form, use `checkHostedGiftCard`. */
export async function checkPrepaidCard(
  { number, pin }: PrepaidCardArgs,
  call: Call,
  { brandId }: CoreConfig,
): Promise<GiftCardWithNotice> {
  const { data, error } = await call.send<CheckedGiftCard>({
    url: '/gift-card/prepaid',
    method: 'POST',
    params: { brandId },
    body: { number, pin },
  });
  if (error) {
    const message = rejectionMessage(error, number, call.state());
    throw new CallFailure({ ...error, data: { type: reasonOf(error), message } });
  }
  return withBalanceNotice({ balanceValue: data.balance.value, maskedCardNumber: number, pin }, call.state());
}

/** Adds a message for the customer to an unexpected exception of `checkPrepaidCard`. */
export const prepaidCheckError = (exception: unknown) =>
  customError({ type: reasonOf(exception), message: MESSAGE_KEYS.notAdded });

const hostedBalanceRequest = (body: GiftCardBalanceRequest, params: ApiRequest['params']): ApiRequest => ({
  url: '/gift-card/balance',
  method: 'POST',
  params,
  body,
});

/** Only works with the `sessionKey` from the payment gateway's hosted form. */
export async function readHostedCardBalance(
  card: AppliedGiftCard,
  call: Call,
  { brandId }: CoreConfig,
): Promise<number> {
  const { sessionKey, paymentKeys } = card;
  const body = { sessionKey, paymentKey: paymentKeys?.[0], fulfillmentType: EOrderOption.PICKUP };
  const params = { brandId, locationId: selectUser.storeId(call.state()) };
  const { balance } = await call.sendOrThrow<CheckedGiftCard>(hostedBalanceRequest(body, params));
  return balance.value;
}

/** For a card from the payment gateway's hosted form. Throws if the card can't be used. */
export async function checkHostedGiftCard(
  { retrieveBalanceRequest: { body, locationId }, ...card }: HostedGiftCardArgs,
  call: Call,
  { brandId }: CoreConfig,
): Promise<AppliedGiftCard> {
  if (
    selectPayment.giftCards(call.state()).some(({ maskedCardNumber }) => maskedCardNumber === card.maskedCardNumber)
  ) {
    throw new CallFailure(customError(MESSAGE_KEYS.alreadyApplied));
  }
  const { data } = await call.send<CheckedGiftCard>(hostedBalanceRequest(body, { brandId, locationId }));
  if (!data) throw new CallFailure(customError(MESSAGE_KEYS.notAdded));
  const balanceValue = data.balance.value;
  if (balanceValue <= 0) throw new CallFailure(customError(MESSAGE_KEYS.zeroBalance));
  return { balanceValue, ...card };
}

/** Only works if the app knows the card's PIN, or if the card is a saved one. */
export async function readGiftCardBalance(number: string, call: Call, config: CoreConfig): Promise<number> {
  const pin = selectPayment.giftCardByCardNumber(number)(call.state())?.pin;
  if (pin) return (await checkPrepaidCard({ number, pin }, call, config)).data.balanceValue;

  const { giftCards } = await readWallet(call, config);
  const value = giftCards?.find((card) => card.number === number)?.balance?.value;
  if (value === undefined) throw new Error('The wallet does not hold this card');
  return value;
}
