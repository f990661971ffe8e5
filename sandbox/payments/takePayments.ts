/*
 * Validates the payments of an order and takes the money from gift cards. `takePayments` first
 * settles whether the order is paid at the restaurant, then compares the total with the amount
 * due, checks the gift cards and has `authorizeCard` approve the rest. A failed step throws a
 * `Refusal`, and balances change only after all steps have passed. Amounts arrive in dollars and
 * are compared in cents. The reload route calls `authorizeCard` on its own.
 */
import { EPaymentErrorCode, EPaymentType, PaymentErrorTypes } from '@corvane/core/domain';
import { z } from 'zod';
import type { Brand } from '../brand';
import { Refusal } from '../http/Refusal';
import type { Account } from '../identity/accounts';
import { type Cents, sum, toCents, toPriceText } from '../money';
import type { World } from '../world';
import type { GiftCard } from './giftCards';

/**
 * At most two decimals: 12.34 passes, 12.345 doesn't. Zero is allowed.
 */
export const dollarsSchema = z.number().nonnegative().multipleOf(0.01);

const text = z.string().optional();

/** An order can have several payments, such as a gift card and a bank card. */
export const paymentSchema = z.strictObject({
  type: z.enum(EPaymentType),
  details: z
    .strictObject({
      amount: dollarsSchema,
      keys: z.array(z.string()).optional(),
      sessionKey: text,
      cardToken: text,
      cardIssuer: text,
      cardHolderName: text,
      maskedCardNumber: text,
      billingPostalCode: text,
      prepaidCardNumber: text,
      prepaidCardPin: text,
      applePayInfo: z.looseObject({}).optional(),
      googlePayInfo: z.looseObject({}).optional(),
    })
    .optional(),
});

type Payment = z.infer<typeof paymentSchema>;

type Payer = { brand: Brand; account?: Account };

/** If the order is cancelled, the amount goes back to the card. */
export type GiftCardCharge = { card: GiftCard; amount: Cents };

const invalidPayment = (message: string, code = EPaymentErrorCode.PAYMENT_NOT_VALID) =>
  new Refusal(400, code, message, { type: PaymentErrorTypes.UNABLE_TO_PROCESS_TRANSACTION });

type CardProof = { cardToken?: string; key?: string; isSignedByPhone?: boolean };

/** Throws if the payment is invalid or declined. */
export function authorizeCard(world: World, account: Account | undefined, type: EPaymentType, proof: CardProof): void {
  const { gateway, wallets } = world;
  // Without an account there is no wallet to search, so guests can't pay with `WALLET`.
  const isSaved = account && wallets.cardsOf(account).some(({ token }) => token === proof.cardToken);
  if (type === EPaymentType.WALLET && !isSaved) throw invalidPayment('This card is not in your wallet.');

  const card = gateway.bankCardOf(proof.cardToken || proof.key);
  // A signed Apple Pay or Google Pay payment passes without a card that the gateway knows. For
  // other types, the signature makes no difference.
  const isPhoneWallet = proof.isSignedByPhone && (type === EPaymentType.APPLE || type === EPaymentType.GOOGLE);
  if (!card && !isPhoneWallet) throw invalidPayment('The gateway does not know this card.');

  // `takeRefusal` clears the refusal as it reads it, so `declineNext` affects one payment, and it
  // wins over the card's own `refusal`. The checks above come first, so an invalid payment doesn't
  // use it up.
  const reason = gateway.takeRefusal() ?? card?.refusal;
  if (reason) {
    const message = 'Your card was declined. Please try another way to pay.';
    throw new Refusal(400, EPaymentErrorCode.PAYMENT_FAILED, message, { type: reason });
  }
}

function giftCardCharge(
  { gateway, giftCards }: World,
  { brand, account }: Payer,
  { details }: Payment,
): GiftCardCharge {
  const numberFromForm = gateway.numberOf(details?.keys?.[0]);
  const card = giftCards.find(brand, numberFromForm ?? details?.prepaidCardNumber);
  // Three proofs count: the number came through a payment key, the request has the right PIN, or
  // the signed-in customer owns the card. Without a card, a missing PIN would match too (both
  // undefined), so the next line must still test `card`.
  const isHolder = numberFromForm || card?.pin === details?.prepaidCardPin || (account && card?.ownerId === account.id);
  if (!card || card.isInactive || !isHolder) throw invalidPayment('This gift card is not valid.');
  return { card, amount: toCents(details?.amount) };
}

/** Throws if a payment is rejected. Charges only the gift cards, because bank cards have no balance here. */
export function takePayments(
  world: World,
  payer: Payer,
  payments: Payment[],
  bill: { due: Cents; mayPayAtLocation: boolean; mustPayAtLocation: boolean },
): GiftCardCharge[] {
  // Paying at the restaurant must be the sole payment, and then nothing is charged here.
  if (payments.some(({ type }) => type === EPaymentType.PAY_AT_LOCATION)) {
    if (!bill.mayPayAtLocation || payments.length > 1)
      throw invalidPayment('This order cannot be paid at the restaurant.');
    return [];
  }
  if (bill.mustPayAtLocation && bill.due > 0) throw invalidPayment('This restaurant takes payment only in person.');

  const charged = payments.filter(({ type }) => type !== EPaymentType.NO_PAYMENT);
  const paid = sum(charged, ({ details }) => toCents(details?.amount));
  // The total must match exactly: for 2500 cents due, 500 from a gift card and 2000 from a bank
  // card pass, while 500 and 1900 give `PAYMENT_AMOUNT_LOWER`.
  if (paid !== bill.due) {
    const code = paid < bill.due ? EPaymentErrorCode.PAYMENT_AMOUNT_LOWER : EPaymentErrorCode.PAYMENT_AMOUNT_HIGHER;
    throw invalidPayment(`The payments come to $${toPriceText(paid)}, the order to $${toPriceText(bill.due)}.`, code);
  }

  const isGiftCard = ({ type }: Payment) => type === EPaymentType.GIFT_CARD;
  const charges = charged.filter(isGiftCard).map((payment) => giftCardCharge(world, payer, payment));
  // Adds up the charges per card, since one card can appear twice: with a balance of 500 cents,
  // two charges of 300 would each pass alone, but come to 600. `===` works because `find` returns
  // the stored object itself.
  if (charges.some(({ card }) => card.balance < sum(charges, (other) => (other.card === card ? other.amount : 0)))) {
    throw new Refusal(400, EPaymentErrorCode.PAYMENT_FAILED, 'The balance of your gift card is too low.', {
      type: PaymentErrorTypes.INSUFFICIENT_FUNDS,
    });
  }
  for (const { type, details } of charged.filter((payment) => !isGiftCard(payment))) {
    const isSignedByPhone = Boolean(details?.applePayInfo ?? details?.googlePayInfo);
    authorizeCard(world, payer.account, type, {
      cardToken: details?.cardToken,
      key: details?.keys?.[0],
      isSignedByPhone,
    });
  }

  // Charge the gift cards last, so that a rejected payment changes no balance.
  for (const { card, amount } of charges) card.balance -= amount;
  return charges;
}
