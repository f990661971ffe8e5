/*
 * Serves the hosted forms and turns a submitted form into messages for the app. A GET finds the
 * session, chooses its samples and renders the page. The page's script then sends the entry to the
 * submit route, where `resultOf` checks it against the sample cards and puts gateway keys in place
 * of the full card number. The script posts the returned `messages` one by one. Both routes ask
 * `hostedForms` for mishaps, which apply once each.
 */
import { EPaymentTypeInit } from '@corvane/core/domain';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { z } from 'zod';
import { checked } from '../../http/checked';
import { Refusal } from '../../http/Refusal';
import { toPriceText } from '../../money';
import type { World } from '../../world';
import { BANK_CARDS, GIFT_CARDS, maskCardNumber, VISA } from '../sampleCards';
import { isNobixForm } from './formFields';
import { foreignFrame, formErrorPage, formPage, PROXY_PAGE, type SampleCard } from './formPages';
import type { FormSession } from './hostedForms';

const HTML = 'text/html; charset=utf-8';

const text = z.string().default('');

/**
 * Fields that a form doesn't have become empty strings. The expiry and the security code are
 * submitted too, but parsing drops them, because the schema has no such keys.
 */
const entryBody = z.object({
  number: text.transform((number) => number.replaceAll(' ', '')),
  name: text,
  postalCode: text,
  pin: text,
  isSaveCard: text,
});

type Entry = z.infer<typeof entryBody>;

const pairs = (attributes: Record<string, string>) =>
  Object.entries(attributes).map(([Key, Value]) => ({ Key, Value }));

const unknownCard = () => new Refusal(400, 'UNKNOWN_CARD', 'The gateway knows only the sample cards.');

/**
 * The keys are the fields' names, so a sample fills the inputs directly.
 */
const HOLDER = { name: 'Alex Sample', expiry: '12/35', securityCode: '123', postalCode: '60614' };

/** The gateway hosts the forms, so that the app never gets the entered card number. */
export function addFormRoutes(server: FastifyInstance, { gateway, giftCards, hostedForms }: World): void {
  const sessionOf = ({ query }: FastifyRequest) =>
    hostedForms.find(checked('query', z.object({ session: text }), query).session);

  function samplesFor({ brand, paymentType }: FormSession): SampleCard[] {
    if (paymentType === EPaymentTypeInit.CARD_ON_FILE) return [];
    if (paymentType === EPaymentTypeInit.GIFT_CARD) {
      // Looks up each card for its current balance and its brand's PIN. A card that isn't found is
      // left out.
      return GIFT_CARDS.flatMap(({ number }) => giftCards.find(brand, number) ?? []).map(
        ({ number, pin, balance }) => ({
          label: `${number} ($${toPriceText(balance)})`,
          number,
          pin,
        }),
      );
    }
    return BANK_CARDS.map(({ number, network, refusal }) => ({
      label: `${network} ${number}${refusal ? ' (declined)' : ''}`,
      number,
      ...HOLDER,
    }));
  }

  function bankCardMessage(session: FormSession, { number, name, postalCode, isSaveCard }: Entry) {
    const card = BANK_CARDS.find((known) => known.number === number);
    if (!card) throw unknownCard();
    const key = gateway.keyFor(number);
    if (!isNobixForm(session)) {
      const attributes = pairs({
        CardIssuer: card.network,
        MaskedCardNumber: maskCardNumber(number),
        PostalCode: postalCode,
      });
      return { paymentKeys: [key], paymentType: session.paymentType, attributes };
    }
    // The reload route needs this note: the app sends new bank cards as `WALLET`, and
    // `wasEnteredIn` tells them from saved ones.
    hostedForms.noteToken(key, session.sessionKey);
    const billingAddress = { postalCode, country: 'US' };
    const credit = { cardType: card.network, alias: number.slice(-4), nameOnCard: name, billingAddress };
    return { credit, token: { tokenId: key }, isSaveCard: Boolean(isSaveCard) };
  }

  function resultOf(session: FormSession, entry: Entry): object {
    const { brand, paymentType } = session;
    if (paymentType === EPaymentTypeInit.CARD) return bankCardMessage(session, entry);
    // For a saved card, the form only asks for the security code, so there is no card number.
    if (paymentType === EPaymentTypeInit.CARD_ON_FILE) return { paymentKeys: [gateway.keyFor('')], paymentType };

    const { number, pin } = entry;
    // For an unknown number, the left side is undefined, which never equals the PIN string, so a
    // wrong number and a wrong PIN get the same refusal.
    if (giftCards.find(brand, number)?.pin !== pin) throw unknownCard();
    return {
      paymentKeys: [gateway.keyFor(number), gateway.keyFor(number)],
      paymentType,
      attributes: pairs({ NameOnCard: 'Gift Card', MaskedCardNumber: maskCardNumber(number) }),
    };
  }

  server.get('/api/proxy', async ({ headers }, reply) => {
    checked('headers', z.object({ 'corv-api-key': z.literal('sandbox') }), headers);
    return reply.type(HTML).send(PROXY_PAGE);
  });

  server.get('/gateway/forms/:paymentType', {
    async handler(request, reply) {
      const session = sessionOf(request);
      // Taken after the session is found, so a request with an unknown session leaves the mishap
      // for the next form. `parse` adds the fields that `HOLDER` lacks.
      const intruder = hostedForms.takeMishap('foreignFrame')
        ? foreignFrame(bankCardMessage(session, { ...entryBody.parse(HOLDER), number: VISA.number }))
        : '';
      return reply.type(HTML).send(formPage(session, samplesFor(session), intruder));
    },
    // A web view shows the response as a page, so errors come as HTML, whatever their cause.
    errorHandler: (error, _request, reply) => reply.code(404).type(HTML).send(formErrorPage(error.message)),
  });

  server.post('/gateway/forms/submit', async (request) => {
    // Runs before the mishaps are taken, so a refused entry uses up none of them. If both are set,
    // `networkFailure` goes first and `doubledResult` waits for the next submit.
    const result = resultOf(sessionOf(request), checked('body', entryBody, request.body));
    if (hostedForms.takeMishap('networkFailure')) return { messages: [{ response: {} }] };
    return { messages: hostedForms.takeMishap('doubledResult') ? [result, result] : [result] };
  });
}
