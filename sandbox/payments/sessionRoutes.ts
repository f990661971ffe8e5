/*
 * Adds the endpoints that open payment sessions, for the card forms and for phone wallets.
 * `formSession` gets a key from the gateway, registers the form under it in `hostedForms` and
 * returns the URL that serves the form. For Apple Pay and Google Pay, the response is just a
 * session key. The last route accepts such a key as bearer token and returns a payment key, so a
 * session must be opened before.
 */
import {
  EExternalPaymentMethods,
  EOrderOption,
  EPaymentTypeInit,
  EWorkflow,
  OperationType,
} from '@corvane/core/domain';
import type { FastifyInstance } from 'fastify';
import { z } from 'zod';
import { type Brand, brandSchema } from '../brand';
import type { AddEndpoint } from '../http/backEnd';
import { checked } from '../http/checked';
import { escapeHtml } from '../http/htmlPage';
import { Refusal } from '../http/Refusal';
import type { World } from '../world';
import { maskCardNumber, VISA } from './sampleCards';
import { dollarsSchema } from './takePayments';

const text = z.string().optional();
const formField = z.strictObject({ labelType: z.string(), placeholderType: z.string() }).optional();

/**
 * Unknown settings are refused. The payment type, button, styles and operation type shape the
 * form, while the others are checked and then dropped.
 */
const formBody = z.strictObject({
  paymentType: z.enum(EPaymentTypeInit),
  workflow: z.enum(EWorkflow),
  operationType: z.enum(OperationType).optional(),
  fulfillmentType: z.enum(EOrderOption).optional(),
  customerId: text,
  idempotentId: text,
  cardNumber: formField,
  expirationDate: formField,
  postalCode: formField,
  securityCode: formField,
  buttonType: text,
  cardIconDisplayType: text,
  validationMessageType: text,
  styles: text,
});

/**
 * Checked for its shape only, since the endpoint reads none of it. The `is…Required` flags are
 * strings, but `isAutoFinalizePayment` is a real boolean.
 */
const phoneWalletBody = z.strictObject({
  idempotentId: z.string().min(1),
  sellingChannel: z.string(),
  totalAmount: dollarsSchema,
  fulfillmentType: z.enum(EOrderOption),
  buttonType: z.string(),
  buttonColor: z.string(),
  styles: z.string(),
  billingAddressFormat: z.string(),
  isPhoneNumberRequired: z.string(),
  isBillingAddressRequired: z.string(),
  isEmailRequired: z.string(),
  responseType: z.string(),
  isAutoFinalizePayment: z.boolean(),
});

/** For Apple Pay and Google Pay. The response repeats the request's `attributes`. */
const walletPayment = z.looseObject({ attributes: z.record(z.string(), z.unknown()).optional() });

export function addPaymentSessionRoutes(server: FastifyInstance, endpoint: AddEndpoint, world: World): void {
  const { gateway, hostedForms, url } = world;

  function formSession(brand: Brand, settings: z.infer<typeof formBody>, customerId = '') {
    const { paymentType, buttonType, styles, operationType } = settings;
    const sessionKey = gateway.openSession();
    // Only this operation gives the form its checkbox. Without an `operationType`, there is none.
    const offersToSave = operationType === OperationType.AUTH_CHECKOUT;
    hostedForms.open({ sessionKey, brand, paymentType, buttonType, styles, offersToSave });
    // Not localhost, because the app only finds a URL in `iframePayload` if the host contains a dot.
    const formUrl = `${url.replace('localhost', '127.0.0.1')}/gateway/forms/${paymentType}?lang=en&session=${sessionKey}`;
    // Escaped because the URL's query contains "&".
    const iframePayload = `<iframe src="${escapeHtml(formUrl)}"></iframe>`;
    const session = { sessionKey, iframeURL: formUrl, hostedPageUrl: formUrl, iframePayload };
    if (brand !== 'NOBIX') return session;
    // `accessToken` must equal the session key, because the form's script compares the two in
    // `init` before it shows the form.
    return {
      ...session,
      accessToken: sessionKey,
      apiKey: 'sandbox',
      encryptionKey: 'sandbox',
      pageId: 'card-form',
      redirectUrl: `${url}/gateway/forms/done`,
      fdCustomerId: customerId,
    };
  }

  endpoint(
    'POST /payment',
    { query: { brand: brandSchema, locationId: z.string().min(1) }, body: formBody },
    ({ brand, body, account }) => formSession(brand, body, account?.id),
  );

  // `body` comes after the default, so a `buttonType` from the app replaces `SAVE`.
  endpoint('POST /wallet/init', { body: formBody, signedIn: true }, ({ brand, body, account }) =>
    formSession(brand, { buttonType: 'SAVE', ...body }, account.id),
  );

  endpoint(
    'POST /payment/apple-google-pay/init',
    { query: { paymentMethod: z.enum(EExternalPaymentMethods), locationId: z.string().min(1) }, body: phoneWalletBody },
    () => ({ sessionKey: gateway.openSession() }),
  );

  server.post('/gateway/api/v1.5/payments/key', async ({ headers, body }) => {
    if (!gateway.hasSession(headers.authorization?.replace('Bearer ', ''))) {
      throw new Refusal(401, 'UNAUTHORIZED', 'The key of an open payment session is required');
    }
    const { attributes } = checked('body', walletPayment, body);
    // The request's attributes come last and so replace the defaults: a `cardIssuer` from the
    // request wins over the network of `VISA`.
    const described = { cardIssuer: VISA.network, maskedCardNumber: maskCardNumber(VISA.number), ...attributes };
    // The key stands for the `VISA` sample whichever wallet was used, so `bankCardOf` finds a card
    // for it at payment.
    return {
      PaymentKeys: [gateway.keyFor(VISA.number)],
      Attributes: Object.entries(described).map(([Key, Value]) => ({ Key, Value })),
    };
  });
}
