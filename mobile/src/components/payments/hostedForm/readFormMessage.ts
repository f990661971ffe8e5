import { z } from 'zod';

/** A value of the wrong type becomes `undefined`. */
const optional = <Schema extends z.ZodType>(schema: Schema) => schema.optional().catch(undefined);

const text = optional(z.string());

/** Keeps unknown fields, because the app sends them to the back end when it saves the card. */
const creditSchema = z.looseObject({
  cardType: text,
  alias: text,
  nameOnCard: text,
  billingAddress: optional(z.looseObject({ postalCode: text, country: text })),
});

const messageSchema = z.object({
  height: optional(z.union([z.number(), z.string()])),
  paymentKeys: optional(z.array(z.string()).nonempty()),
  attributes: optional(z.array(z.object({ Key: text, Value: text }))),
  paymentType: text,
  type: optional(z.number()),
  emittedBy: text,
  isValid: optional(z.boolean()),
  response: optional(z.strictObject({})),
  credit: optional(creditSchema),
  token: optional(z.object({ tokenId: z.string().min(1) })),
  isSaveCard: optional(z.boolean()),
  unheardOrigin: text,
});

type HostedCardFormMessage = z.infer<typeof messageSchema>;

export type FreedomPayCard = {
  paymentKeys: string[];
  paymentType?: string;
  cardIssuer: string;
  maskedCardNumber: string;
  postalCode: string;
  /** For a gift card, `[number]` or `[cardholderName, number]`. The fields above may be empty then. */
  attributeValues: string[];
};

export type FiservCard = { tokenId: string; credit?: z.infer<typeof creditSchema>; isSaveCard: boolean };

/** One message can set several of these properties. */
export type FormMessage = {
  height?: number;
  keys?: FreedomPayCard;
  token?: FiservCard;
  validity?: { field: string; isValid: boolean };
  hasNetworkFailed: boolean;
  /** The origin of an untrusted page that has sent a message to the form. The app only logs this origin. */
  unheardOrigin?: string;
};

const VALIDITY_REPORT = 3;

function readHeight({ height }: HostedCardFormMessage): number | undefined {
  if (!height) return undefined;
  return typeof height === 'number' ? height : Number(/\d+(\.\d+)?/.exec(height)?.[0] ?? 0);
}

function readKeys({ paymentKeys, paymentType, attributes = [] }: HostedCardFormMessage): FreedomPayCard | undefined {
  if (!paymentKeys) return undefined;
  const attribute = (name: string) => attributes.find(({ Key }) => Key === name)?.Value ?? '';
  return {
    paymentKeys,
    paymentType,
    cardIssuer: attribute('CardIssuer'),
    maskedCardNumber: attribute('MaskedCardNumber'),
    postalCode: attribute('PostalCode'),
    attributeValues: attributes.map(({ Value }) => Value ?? ''),
  };
}

/** Throws if the string isn't a JSON object. */
export function readFormMessage(json: string): FormMessage {
  const message = messageSchema.parse(JSON.parse(json));
  const { type, emittedBy, isValid = false, token, credit, isSaveCard = false, response, unheardOrigin } = message;
  return {
    height: readHeight(message),
    keys: readKeys(message),
    token: token && { tokenId: token.tokenId, credit, isSaveCard },
    validity: type === VALIDITY_REPORT && emittedBy ? { field: emittedBy, isValid } : undefined,
    hasNetworkFailed: response !== undefined,
    unheardOrigin,
  };
}
