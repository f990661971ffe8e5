import { PaymentErrorTypes } from '@corvane/core/domain';

/** If the card has a `refusal`, payments are declined for this reason. */
export type BankCard = { number: string; network: string; refusal?: PaymentErrorTypes };

/** Never declined, unless a test calls `gateway.declineNext`. */
export const VISA: BankCard = { number: '4111111111111111', network: 'VISA' };
const MASTERCARD: BankCard = { number: '5555555555554444', network: 'MASTERCARD' };
const DECLINED: BankCard = {
  number: '4000000000000002',
  network: 'VISA',
  refusal: PaymentErrorTypes.CREDIT_CARD_DECLINED,
};

/** The gateway knows no other cards. */
export const BANK_CARDS: BankCard[] = [
  VISA,
  MASTERCARD,
  DECLINED,
  { number: '378282246310005', network: 'AMERICANEXPRESS' },
  { number: '6011111111111117', network: 'DISCOVER' },
  { number: '4000000000009995', network: 'VISA', refusal: PaymentErrorTypes.INSUFFICIENT_FUNDS },
];

/** These cards belong to the sample customer. The first one is the default. */
export const SAVED_CARDS = [
  { token: 'card-everyday', nickname: 'Everyday', card: VISA },
  { token: 'card-work', nickname: 'Work', card: MASTERCARD },
  { token: 'card-declined', nickname: 'Always declined', card: DECLINED },
];

/** Each brand has these cards. ZAQ's PINs have eight digits: "1234" becomes "12341234" there. */
export const GIFT_CARDS = [
  { number: '6006490000000005', pin: '1234', dollars: 5 },
  { number: '6006490000000100', pin: '1234', dollars: 100 },
  { number: '6006490000000000', pin: '1234', dollars: 0 },
  { number: '6006490000000025', pin: '1234', dollars: 25, nickname: 'Birthday', owner: 'alex@example.com' },
  { number: '6006490000000010', pin: '1234', dollars: 10 },
  { number: '6006490000000015', pin: '1234', dollars: 15 },
  { number: '6006490000000020', pin: '1234', dollars: 20 },
  { number: '6006490000000030', pin: '1234', dollars: 30, nickname: 'Thank You', owner: 'jo@example.com' },
  { number: '6006490000000040', pin: '1234', dollars: 40, isInactive: true },
];

export const maskCardNumber = (number: string): string => number.slice(-4).padStart(number.length, 'X');
