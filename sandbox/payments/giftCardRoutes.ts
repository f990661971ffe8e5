/*
 * Adds the endpoints that check a gift card, read its balance and reload it. Each one looks for
 * the card within the caller's brand and refuses with `giftCardRefusal`, which repeats the message
 * in `data.errors`. The first identifies the card by number and PIN, the second by a payment key
 * along with an open session, and the third by number. A reload changes the shared card object, so
 * later balance checks and payments see the new amount.
 */
import { EOrderOption, EPaymentType, FIXED_ERROR_MESSAGES } from '@corvane/core/domain';
import { z } from 'zod';
import { isoOf } from '../durations';
import type { AddEndpoint } from '../http/backEnd';
import { Refusal } from '../http/Refusal';
import { toCents, toDollars } from '../money';
import type { World } from '../world';
import { authorizeCard, dollarsSchema } from './takePayments';

const MAX_BALANCE = toCents(500);

/** `message` is the reason, such as "Card inactive". */
export const giftCardRefusal = (message: string) =>
  new Refusal(400, 'GIFT_CARD_ERROR', message, { data: { errors: [{ message }] } });

const text = z.string().optional();

/**
 * The tuple allows exactly one payment, and `positive` refuses a reload of $0, which
 * `dollarsSchema` alone would accept.
 */
const reloadBody = z.strictObject({
  customerId: z.string(),
  'corv-channel': z.enum(['MOBIOS', 'MOBAND']),
  deviceInfo: z.strictObject({ deviceIdentifier: z.string(), ipAddress: z.string().min(1) }),
  payments: z.tuple([
    z.strictObject({
      paymentType: z.enum([EPaymentType.WALLET, EPaymentType.APPLE, EPaymentType.GOOGLE]),
      amount: dollarsSchema.positive(),
      paymentKeys: z.array(z.string()).optional(),
      sessionKey: text,
      cardHolderName: text,
      cardIssuer: text,
      maskedCardNumber: text,
      cardToken: text,
      description: text,
      billingPostalCode: text,
      data: text,
      signature: text,
      header: z.strictObject({ transactionId: text, publicKeyHash: text, ephemeralPublicKey: text }).optional(),
      version: text,
      decryptAlias: text,
    }),
  ]),
  giftCard: z.strictObject({ number: z.string() }),
  purchaseInfo: z.strictObject({ name: text, email: text, phoneNumber: text, postalCode: text }),
});

const balanceBody = z.strictObject({
  sessionKey: z.string(),
  paymentKey: z.string(),
  fulfillmentType: z.enum(EOrderOption),
});

export function addGiftCardRoutes(endpoint: AddEndpoint, world: World): void {
  const { clock, gateway, giftCards, hostedForms } = world;
  const balance = (cents: number) => ({ value: toDollars(cents), timestamp: isoOf(clock.now()) });

  endpoint(
    'POST /gift-card/prepaid',
    { body: z.strictObject({ number: z.string(), pin: z.string() }) },
    ({ brand, body }) => {
      const card = giftCards.find(brand, body.number);
      // An unknown number fails here too, since undefined never equals the PIN. The checks below
      // come later, so this endpoint tells the state of a card only to someone who has its PIN.
      if (card?.pin !== body.pin) throw giftCardRefusal('Invalid card number or PIN');
      if (card.isInactive) throw giftCardRefusal('Card inactive');
      if (card.ownerId) throw giftCardRefusal(FIXED_ERROR_MESSAGES.CARD_IN_USE);
      if (card.balance === 0) throw giftCardRefusal(FIXED_ERROR_MESSAGES.ZERO_BALANCE);
      return { balance: balance(card.balance) };
    },
  );

  endpoint('POST /gift-card/balance', { query: { locationId: z.string() }, body: balanceBody }, ({ brand, body }) => {
    // The gateway translates the key back to the card number. An unknown key gives no number, and
    // so no card.
    const card = giftCards.find(brand, gateway.numberOf(body.paymentKey));
    if (!card || !gateway.hasSession(body.sessionKey)) throw giftCardRefusal('Unknown gift card or session');
    if (card.isInactive) throw giftCardRefusal('Card inactive');
    // A plain number of dollars, without the timestamp that the other two endpoints add.
    return { balance: toDollars(card.balance) };
  });

  endpoint('POST /gift-card/reload', { body: reloadBody }, ({ brand, account, body }) => {
    const card = giftCards.find(brand, body.giftCard.number);
    if (!card) throw giftCardRefusal('Unknown gift card');
    const [{ paymentType, amount, cardToken, sessionKey, signature }] = body.payments;
    // Compared in cents: with $480 on the card, $20 is accepted and $25 refused. This comes before
    // the authorization, so a reload over the limit doesn't use up a refusal set by `declineNext`.
    if (card.balance + toCents(amount) > MAX_BALANCE) throw giftCardRefusal('A gift card holds at most $500');
    // The app also sends `WALLET` for new bank cards, but `authorizeCard` accepts `WALLET` only for saved ones.
    const type = hostedForms.wasEnteredIn(sessionKey, cardToken) ? EPaymentType.CREDIT_CARD : paymentType;
    // Throws if the payment is declined, so the balance grows only after approval.
    authorizeCard(world, account, type, { cardToken, isSignedByPhone: Boolean(signature) });
    card.balance += toCents(amount);
    return { response: { cardNumber: card.number, balance: balance(card.balance) } };
  });
}
