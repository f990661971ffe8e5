import { randomUUID } from 'node:crypto';
import { PaymentErrorTypes } from '@corvane/core/domain';
import { Refusal } from '../http/Refusal';
import { BANK_CARDS, GIFT_CARDS, maskCardNumber, SAVED_CARDS, VISA } from './sampleCards';

/** Replaces card numbers by tokens (payment keys), and opens the sessions of the payment forms. */
export function createGateway() {
  const sessions = new Set<string>();
  const numbersByKey = new Map<string, string>(SAVED_CARDS.map(({ token, card }) => [token, card.number]));
  let nextRefusal: PaymentErrorTypes | undefined;

  function openSession(): string {
    const sessionKey = randomUUID();
    sessions.add(sessionKey);
    return sessionKey;
  }

  function keyFor(number: string): string {
    const key = randomUUID();
    numbersByKey.set(key, number);
    return key;
  }

  return {
    openSession,
    keyFor,
    hasSession: (sessionKey: string | undefined) => sessions.has(sessionKey ?? ''),
    numberOf: (key: string | undefined) => numbersByKey.get(key ?? ''),
    bankCardOf: (key: string | undefined) => BANK_CARDS.find(({ number }) => number === numbersByKey.get(key ?? '')),

    /** Returns the payment data of a sample card, for tests without a payment form. */
    enterCard(number = VISA.number) {
      const network = BANK_CARDS.find((card) => card.number === number)?.network;
      if (!network && !GIFT_CARDS.some((card) => card.number === number)) {
        throw new Refusal(400, 'UNKNOWN_CARD', 'The gateway knows only the sample cards');
      }
      return {
        sessionKey: openSession(),
        paymentKeys: [keyFor(number), keyFor(number)],
        cardToken: keyFor(number),
        cardIssuer: network ?? 'GIFT_CARD',
        maskedCardNumber: maskCardNumber(number),
      };
    },

    /** Declines the next payment by bank card, Apple Pay or Google Pay. */
    declineNext(reason = PaymentErrorTypes.CREDIT_CARD_DECLINED): void {
      nextRefusal = reason;
    },
    takeRefusal(): PaymentErrorTypes | undefined {
      const reason = nextRefusal;
      nextRefusal = undefined;
      return reason;
    },
  };
}
