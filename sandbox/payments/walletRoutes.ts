/*
 * Adds the endpoints with which a signed-in customer lists, adds, changes and deletes saved bank
 * cards and gift cards. Adding tells the two kinds apart by the shape of the body, changing and
 * deleting by `accountType` in the query. The handlers edit the array from `wallets.cardsOf` in
 * place, so it must return the same array for an account each time. A gift card stays in
 * `giftCards`, and setting or clearing its `ownerId` moves it into or out of a wallet.
 */
import { AccountType, FIXED_ERROR_MESSAGES } from '@corvane/core/domain';
import { z } from 'zod';
import { isoOf } from '../durations';
import type { AddEndpoint } from '../http/backEnd';
import { Refusal } from '../http/Refusal';
import type { Account } from '../identity/accounts';
import { toDollars } from '../money';
import type { World } from '../world';
import { giftCardRefusal } from './giftCardRoutes';
import type { GiftCard } from './giftCards';
import { createSavedCard, type SavedCard } from './wallets';

const cardByKey = z.strictObject({
  nickname: z.string(),
  preferred: z.boolean(),
  paymentKey: z.string(),
  sessionKey: z.string(),
  cardType: z.string(),
  nameOnCard: z.string(),
  postalCode: z.string(),
});

const cardByToken = z.strictObject({
  sessionKey: z.string(),
  account: z.strictObject({
    accountType: z.literal(AccountType.CARD),
    // The app copies further fields, such as `cardType`, from the payment form's message.
    paymentCard: z.looseObject({
      cardToken: z.string(),
      nickname: z.string(),
      preferred: z.boolean(),
      nameOnCard: z.string().optional(),
    }),
  }),
  billingAddress: z.looseObject({ postalCode: z.string().optional() }).optional(),
  deviceInfo: z.strictObject({ deviceIdentifier: z.string(), ipAddress: z.string() }),
});

const giftCardByPin = z.strictObject({
  sessionKey: z.string().optional(),
  account: z.strictObject({
    accountType: z.literal(AccountType.GIFT_CARD),
    giftCard: z.strictObject({ number: z.string(), pin: z.string(), nickname: z.string().optional() }),
  }),
  deviceInfo: cardByToken.shape.deviceInfo,
});

/** The app sends the whole record, but only these two fields can change. */
const changedEntry = z.looseObject({ nickname: z.string().optional(), preferred: z.boolean().optional() });

/**
 * Tells whether `:key` is a bank card's token or a gift card's number. Without `accountType` in
 * the query, it is a token.
 */
const entryRules = { query: { accountType: z.enum(AccountType).default(AccountType.CARD) }, signedIn: true } as const;

export function addWalletRoutes(endpoint: AddEndpoint, { clock, gateway, giftCards, wallets }: World): void {
  // Picks the fields to send, so the PIN and the owner stay out of the response. The timestamp is
  // the time of this response.
  const shown = ({ number, nickname = '', balance }: GiftCard) => ({
    number,
    nickname,
    balance: { value: toDollars(balance), timestamp: isoOf(clock.now()) },
  });

  // Compares by identity, so `chosen` must be the object from the wallet's array. A copy would
  // leave the wallet without a preferred card.
  function makeDefault(account: Account, chosen: SavedCard) {
    for (const card of wallets.cardsOf(account)) card.preferred = card === chosen;
  }

  function saveCard(account: Account, sessionKey: string, details: Parameters<typeof createSavedCard>[1]) {
    const bankCard = gateway.bankCardOf(details.token);
    if (!bankCard || !gateway.hasSession(sessionKey)) {
      throw new Refusal(400, 'INVALID_CARD', 'The card or its session is not known to the gateway');
    }
    const cards = wallets.cardsOf(account);
    // Compares the gateway's card records and not the tokens, so another token for the same bank
    // card would count as a duplicate, too.
    if (cards.some(({ token }) => gateway.bankCardOf(token) === bankCard)) {
      throw new Refusal(400, 'DUPLICATE_CARD', 'This card is already in your wallet.');
    }
    const card = createSavedCard(bankCard, details, clock.now());
    cards.push(card);
    if (card.preferred) makeDefault(account, card);
    return card;
  }

  function saveGiftCard(
    account: Account,
    { number, pin, nickname }: { number: string; pin: string; nickname?: string },
  ) {
    const card = giftCards.find(account.brand, number);
    // For an unknown number, `card?.pin` is `undefined` and differs from any PIN sent, so both
    // mistakes get the same refusal.
    if (card?.pin !== pin) throw giftCardRefusal('Invalid card number or PIN');
    if (card.isInactive) throw giftCardRefusal('Card inactive');
    if (card.ownerId) throw giftCardRefusal('Card is already assigned to customer wallet');
    if (card.balance === 0) throw giftCardRefusal(FIXED_ERROR_MESSAGES.ZERO_BALANCE);
    // Changes the stored gift card itself. Without a new nickname, this also clears one that
    // remained from an earlier owner.
    return shown(Object.assign(card, { ownerId: account.id, nickname }));
  }

  function held<Entry>(entry: Entry | undefined): Entry {
    if (!entry) throw new Refusal(404, 'NOT_FOUND', 'This card is not in your wallet.');
    return entry;
  }
  const cardOf = (account: Account, key?: string) => held(wallets.cardsOf(account).find(({ token }) => token === key));
  const giftCardOf = (account: Account, key?: string) =>
    held(giftCards.savedBy(account).find(({ number }) => number === key));

  endpoint('GET /wallet/cards', { signedIn: true }, ({ account }) => ({
    cards: wallets.cardsOf(account),
    giftCards: giftCards.savedBy(account).map(shown),
  }));

  const newEntry = z.union([cardByKey, cardByToken, giftCardByPin]);
  endpoint('POST /wallet/cards', { body: newEntry, signedIn: true }, ({ account, body }) => {
    if ('paymentKey' in body) {
      // Leaves out `cardType`, because `createSavedCard` takes the type from the bank card's
      // network.
      const { paymentKey, sessionKey, nickname, preferred, nameOnCard, postalCode } = body;
      const token = gateway.keyFor(gateway.numberOf(paymentKey) ?? '');
      return saveCard(account, sessionKey, { token, nickname, preferred, nameOnCard, postalCode });
    }
    if ('giftCard' in body.account) {
      return {
        account: { accountType: AccountType.GIFT_CARD, giftCard: saveGiftCard(account, body.account.giftCard) },
      };
    }
    // Picks the fields one by one, because `createSavedCard` copies all details, and the loose
    // schema lets unknown fields through.
    const { cardToken: token, nickname, preferred, nameOnCard = '' } = body.account.paymentCard;
    // The check of `body.account` above doesn't narrow the type of `body` itself, hence the `in`
    // check here and the fallback for `sessionKey` below.
    const postalCode = ('billingAddress' in body && body.billingAddress?.postalCode) || '';
    const paymentCard = saveCard(account, body.sessionKey ?? '', {
      token,
      nickname,
      preferred,
      nameOnCard,
      postalCode,
    });
    return { account: { accountType: AccountType.CARD, paymentCard } };
  });

  endpoint('PUT /wallet/cards/:key', { ...entryRules, body: changedEntry }, ({ account, params, query, body }) => {
    if (query.accountType === AccountType.GIFT_CARD) {
      const giftCard = giftCardOf(account, params.key);
      giftCard.nickname = body.nickname ?? giftCard.nickname;
      return shown(giftCard);
    }
    const card = cardOf(account, params.key);
    card.nickname = body.nickname ?? card.nickname;
    // A missing or false `preferred` changes nothing. A card loses the flag when another one is
    // chosen.
    if (body.preferred) makeDefault(account, card);
    return card;
  });

  endpoint('DELETE /wallet/cards/:key', entryRules, ({ account, params, query }) => {
    if (query.accountType === AccountType.GIFT_CARD) {
      // The gift card keeps its balance, and without an owner it can be saved to a wallet again.
      giftCardOf(account, params.key).ownerId = undefined;
    } else {
      const cards = wallets.cardsOf(account);
      // For an unknown key, `cardOf` throws before `splice` runs. Otherwise, an index of -1 would
      // remove the last card.
      cards.splice(cards.indexOf(cardOf(account, params.key)), 1);
    }
  });
}
