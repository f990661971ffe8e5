import { numberOf } from './numberIds';

/** Gets the member's value and the record that holds it. `undefined` leaves the member out. */
type Write = (value: unknown, record: Record<string, unknown>) => unknown;

const asNumber = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(asNumber);
  return typeof value === 'string' ? numberOf(value) : value;
};
const inCapitals: Write = (value) => String(value).toUpperCase();
const inMilliseconds: Write = (value) => Date.parse(String(value));
const inTwoDigits: Write = (value) => String(value).slice(-2).padStart(2, '0');
const asPlainText: Write = (value) =>
  JSON.stringify(value)
    .match(/(?<="value":")[^"]+/g)
    ?.join('');

/**
 * What servers are likely to write otherwise than the sandbox does. A row has the start of the routes, the members' names,
 * and how these are written then. A member counts however deep it lies. '' is every route, and the answer itself.
 */
export const OTHER_FORMS: [routeStart: string, names: string, write: Write][] = [
  ['GET /customer/account/rewards', 'certificateNumber number', asNumber],
  ['GET /menu/products', 'caloriesLegal', asPlainText],
  ['', 'dayOfWeek', inCapitals],
  ['GET /retrieveCustomerinfo', 'createdDate', inMilliseconds],
  ['GET /wallet/cards', 'expiryMonth expiryYear', inTwoDigits],
  ['', 'instructions', String],
];
