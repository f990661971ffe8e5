import { decode } from 'html-entities';
import { URL_REG_EXPRESSION } from '../../domain/constants/requests';
import {
  allOf,
  anyOf,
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

/** The one that counts is marked. Without any mark, it is the first. */
const phones: Parser = (value, reportLeftOut) => {
  const read = listOf(anyOf(strictRecord({ number: string }), wrapInField('number', string)))(value, reportLeftOut);
  if (!Array.isArray(read) || read.some(({ isPreferred }) => isPreferred)) return read;
  return read.map((phone, at) => (at === 0 ? { ...phone, isPreferred: true } : phone));
};

/** A save sends the profile back whole, so none of what the customer has entered may get lost here. */
export const profileParser = allOf(
  strictRecord(
    {
      ...fieldsOfType(string, 'customerId', 'firstName', 'lastName', 'email'),
      phones,
      preferences: strictRecord({ postalCode: string }),
      termsAndConditions: recordOf(),
    },
    'customerId',
  ),
  recordOf({ profileAvatarUrl: string, references: listOf(recordOf({ id: string })), segments: records }),
);

export const savedCardsParser = listOf(
  recordOf(fieldsOfType(string, 'token', 'nickname', 'cardType', 'maskedCardNumber', 'postalCode', 'nameOnCard')),
);
export const giftCardBalanceParser = anyOf(strictRecord({ value: number }, 'value'), wrapInField('value', number));
export const savedGiftCardsParser = listOf(
  recordOf({ ...fieldsOfType(string, 'number', 'nickname'), balance: giftCardBalanceParser }, 'number'),
);
export const giftCardCheckParser = strictRecord({ balance: giftCardBalanceParser }, 'balance');

/** The address may also stand there as it is: "&copy=1" is no sign without its semicolon. */
const addressIn = (markup: unknown) =>
  typeof markup === 'string' ? decode(markup, { scope: 'strict' }).match(URL_REG_EXPRESSION)?.[0] : undefined;

/** Servers call the address of a card form by one of two names, or send only the markup that frames it. */
export const formSessionParser = preprocess(
  (session) => {
    const address = session.hostedPageUrl || session.iframeURL || addressIn(session.iframePayload);
    return { ...session, hostedPageUrl: address, iframeURL: session.iframeURL || address };
  },
  recordOf(fieldsOfType(string, 'sessionKey', 'hostedPageUrl', 'iframeURL')),
);
