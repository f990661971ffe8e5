import { decode } from 'html-entities';
import { URL_REG_EXPRESSION } from '../../domain/constants/requests';
import {
  all,
  alone,
  both,
  either,
  listOf,
  number,
  recordOf,
  records,
  type Shape,
  text,
  unified,
  wholeRecord,
} from './shape';

/** The one that counts is marked. Without any mark, it is the first. */
const phones: Shape = (value, reportLeftOut) => {
  const read = listOf(either(wholeRecord({ number: text }), alone('number', text)))(value, reportLeftOut);
  if (!Array.isArray(read) || read.some(({ isPreferred }) => isPreferred)) return read;
  return read.map((phone, at) => (at === 0 ? { ...phone, isPreferred: true } : phone));
};

/** A save sends the profile back whole, so none of what the customer has entered may get lost here. */
export const profile = both(
  wholeRecord(
    {
      ...all(text, 'customerId', 'firstName', 'lastName', 'email'),
      phones,
      preferences: wholeRecord({ postalCode: text }),
      termsAndConditions: recordOf(),
    },
    'customerId',
  ),
  recordOf({ profileAvatarUrl: text, references: listOf(recordOf({ id: text })), segments: records }),
);

export const savedCards = listOf(
  recordOf(all(text, 'token', 'nickname', 'cardType', 'maskedCardNumber', 'postalCode', 'nameOnCard')),
);
export const giftCardBalance = either(wholeRecord({ value: number }, 'value'), alone('value', number));
export const savedGiftCards = listOf(
  recordOf({ ...all(text, 'number', 'nickname'), balance: giftCardBalance }, 'number'),
);
export const checkedGiftCard = wholeRecord({ balance: giftCardBalance }, 'balance');

/** The address may also stand there as it is: "&copy=1" is no sign without its semicolon. */
const addressIn = (markup: unknown) =>
  typeof markup === 'string' ? decode(markup, { scope: 'strict' }).match(URL_REG_EXPRESSION)?.[0] : undefined;

/** Servers call the address of a card form by one of two names, or send only the markup that frames it. */
export const formSession = unified(
  (session) => {
    const address = session.hostedPageUrl || session.iframeURL || addressIn(session.iframePayload);
    return { ...session, hostedPageUrl: address, iframeURL: session.iframeURL || address };
  },
  recordOf(all(text, 'sessionKey', 'hostedPageUrl', 'iframeURL')),
);
