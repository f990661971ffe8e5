import { milligramsIn } from '../../rules/menu/nutrition';
import { fieldAt } from '../../rules/values/isRecord';
import {
  anyOf,
  boolean,
  chainParsers,
  dateOrTime,
  displayString,
  emptyBody,
  fieldsOfType,
  listOf,
  number,
  type Parser,
  positiveNumber,
  recordOf,
  strictRecord,
  string,
  strings,
} from './parsers';

/** The app looks up a day's opening hours by this form, such as "Monday". */
const weekday: Parser = (name) =>
  typeof name === 'string' ? name.slice(0, 1).toUpperCase() + name.slice(1).toLowerCase() : undefined;

/** "6:30 PM" becomes "18:30". */
export const timeOfDay: Parser = (value, reportOmitted) => {
  const [, hour, minute = '00', half = ''] =
    /^(\d{1,2})(?::(\d\d))?\s*([ap])\.?m\.?$/i.exec(String(value).trim()) ?? [];
  if (!hour) return dateOrTime(value, reportOmitted);
  const hourOfDay = (Number(hour) % 12) + (half.toLowerCase() === 'p' ? 12 : 0);
  return `${String(hourOfDay).padStart(2, '0')}:${minute}`;
};

const hours = listOf(
  chainParsers(
    strictRecord({ dayOfWeek: weekday, ...fieldsOfType(timeOfDay, 'openTime', 'closeTime') }, 'dayOfWeek'),
    recordOf({ isTwentyFourHourService: boolean }),
  ),
);

/** "2,300 mg" becomes 2300. */
const milligrams: Parser = (value) => {
  const amount = milligramsIn(String(value));
  return Number.isNaN(amount) ? undefined : amount;
};

/** Returns `null` if both dates are the same, because the restaurant isn't closed then. */
const closure: Parser = (value, reportOmitted) => {
  const begin = fieldAt(value, 'temporaryCloseDate');
  if (begin && begin === fieldAt(value, 'reOpenDate')) return null;
  // Don't use `dateOrTime`, which removes dates in the year 1. Here, they mean "already closed".
  return strictRecord({ temporaryCloseDate: string, reOpenDate: dateOrTime })(value, reportOmitted);
};

/** `storeParser` also requires a `storeId`. */
export const storeFields = {
  displayName: displayString,
  ...fieldsOfType(string, 'storeId', 'facilityStatus', 'storeTimezone'),
  contactDetails: recordOf({
    ...fieldsOfType(displayString, 'addressLine1', 'addressLine2', 'city', 'referencePoint'),
    ...fieldsOfType(string, 'state', 'zip', 'phone'),
    ...fieldsOfType(number, 'latitude', 'longitude', 'distance'),
  }),
  locationHours: hours,
  services: listOf(
    recordOf(
      { serviceType: string, hours, effectiveDateRange: recordOf({ from: string, to: dateOrTime }) },
      'serviceType',
    ),
  ),
  exceptions: listOf(closure),
  locationServices: strings,
  deliveryProviders: listOf(recordOf(fieldsOfType(string, 'name', 'url'), 'name')),
  additionalFeatures: recordOf({ prepTime: number, MaxOrderTotalAmount: recordOf({ value: positiveNumber }) }),
  orderLimits: recordOf(fieldsOfType(positiveNumber, 'maxAllowedPerProduct', 'maxAllowedItems')),
  ...fieldsOfType(recordOf(), 'features', 'metadata'),
  legalSodiumWarning: recordOf({ sodiumThreshold: milligrams }),
};
export const storeParser = recordOf(storeFields, 'storeId');

/** The restaurant that delivers to an address. */
export const deliveryCheckParser = anyOf(emptyBody, recordOf({ storePickUpLocation: recordOf({ id: string }) }));
