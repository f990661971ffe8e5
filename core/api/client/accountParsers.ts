import { decode } from 'html-entities';
import { URL_REG_EXPRESSION } from '../../domain/constants/requests';
import {
  anyOf,
  chainParsers,
  dateOrTime,
  fieldsOfType,
  listOf,
  number,
  type Parser,
  preprocess,
  recordOf,
  records,
  strictRecord,
  string,
  wrapInField,
} from './parsers';

/** If no phone number is marked as the preferred one, marks the first. */
const phones: Parser = (value, reportOmitted) => {
  const read = listOf(anyOf(strictRecord({ number: string }), wrapInField('number', string)))(value, reportOmitted);
  if (!Array.isArray(read) || read.some(({ isPreferred }) => isPreferred)) return read;
  return read.map((phone, at) => (at === 0 ? { ...phone, isPreferred: true } : phone));
};

export const profileParser = chainParsers(
  // Reject an incomplete profile, because saving it could delete data in the back end.
  strictRecord(
    {
      ...fieldsOfType(string, 'customerId', 'firstName', 'lastName', 'email'),
      phones,
      preferences: strictRecord({ postalCode: string }),
      termsAndConditions: recordOf(),
    },
    'customerId',
  ),
  recordOf({
    // Keep other forms, because each save sends the date back.
    birthDate: anyOf(dateOrTime, (value) => value),
    profileAvatarUrl: string,
    references: listOf(recordOf({ id: string })),
    segments: records,
  }),
);

export const savedCardsParser = listOf(
  recordOf(fieldsOfType(string, 'token', 'nickname', 'cardType', 'maskedCardNumber', 'postalCode', 'nameOnCard')),
);
/** Also accepts a plain number instead of `{ value: 5 }`. */
export const giftCardBalanceParser = anyOf(strictRecord({ value: number }, 'value'), wrapInField('value', number));
export const savedGiftCardsParser = listOf(
  recordOf({ ...fieldsOfType(string, 'number', 'nickname'), balance: giftCardBalanceParser }, 'number'),
);
export const giftCardBalanceResponseParser = strictRecord({ balance: giftCardBalanceParser }, 'balance');

/** Strict mode only decodes entities that end in ";". Otherwise, "&copy=1" in the URL would become "©=1". */
const findUrl = (markup: unknown) =>
  typeof markup === 'string' ? decode(markup, { scope: 'strict' }).match(URL_REG_EXPRESSION)?.[0] : undefined;

/** Fills both `hostedPageUrl` and `iframeURL`, because servers send the card form's URL in either field. */
export const formSessionParser = preprocess(
  (session) => {
    const url = session.hostedPageUrl || session.iframeURL || findUrl(session.iframePayload);
    return { ...session, hostedPageUrl: url, iframeURL: session.iframeURL || url };
  },
  recordOf(fieldsOfType(string, 'sessionKey', 'hostedPageUrl', 'iframeURL')),
);
