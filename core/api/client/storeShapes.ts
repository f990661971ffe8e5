import { milligramsIn } from '../../rules/menu/nutrition';
import { fieldAt } from '../../rules/values/isRecord';
import {
  all,
  both,
  either,
  flag,
  listOf,
  nothing,
  number,
  positive,
  recordOf,
  type Shape,
  shownText,
  text,
  texts,
  time,
  wholeRecord,
} from './shape';

/** Hours are read by "Monday". The name may come in any letter case, as in the menu. */
const weekday: Shape = (name) =>
  typeof name === 'string' ? name.slice(0, 1).toUpperCase() + name.slice(1).toLowerCase() : undefined;

/** "6:30 PM" is "18:30". */
export const timeOfDay: Shape = (value, reportLeftOut) => {
  const [, hour, minute = '00', half = ''] =
    /^(\d{1,2})(?::(\d\d))?\s*([ap])\.?m\.?$/i.exec(String(value).trim()) ?? [];
  if (!hour) return time(value, reportLeftOut);
  const hourOfDay = (Number(hour) % 12) + (half.toLowerCase() === 'p' ? 12 : 0);
  return `${String(hourOfDay).padStart(2, '0')}:${minute}`;
};

const hours = listOf(
  both(
    wholeRecord({ dayOfWeek: weekday, ...all(timeOfDay, 'openTime', 'closeTime') }, 'dayOfWeek'),
    recordOf({ isTwentyFourHourService: flag }),
  ),
);

/** "2,300 mg" is 2300. */
const milligrams: Shape = (value) => {
  const amount = milligramsIn(String(value));
  return Number.isNaN(amount) ? undefined : amount;
};

/** A restaurant that has been closed since the year 1 is closed, unless it opened again at once: then the year 1 is no date. */
const closure: Shape = (value, reportLeftOut) => {
  const begin = fieldAt(value, 'temporaryCloseDate');
  if (begin && begin === fieldAt(value, 'reOpenDate')) return null;
  return wholeRecord({ temporaryCloseDate: text, reOpenDate: time })(value, reportLeftOut);
};

export const storeFields = {
  displayName: shownText,
  ...all(text, 'storeId', 'facilityStatus', 'storeTimezone'),
  contactDetails: recordOf({
    ...all(shownText, 'addressLine1', 'addressLine2', 'city', 'referencePoint'),
    ...all(text, 'state', 'zip', 'phone'),
    ...all(number, 'latitude', 'longitude', 'distance'),
  }),
  locationHours: hours,
  services: listOf(
    recordOf({ serviceType: text, hours, effectiveDateRange: recordOf({ from: text, to: time }) }, 'serviceType'),
  ),
  exceptions: listOf(closure),
  locationServices: texts,
  deliveryProviders: listOf(recordOf(all(text, 'name', 'url'), 'name')),
  additionalFeatures: recordOf({ prepTime: number, MaxOrderTotalAmount: recordOf({ value: positive }) }),
  orderLimits: recordOf(all(positive, 'maxAllowedPerProduct', 'maxAllowedItems')),
  ...all(recordOf(), 'features', 'metadata'),
  legalSodiumWarning: recordOf({ sodiumThreshold: milligrams }),
};
export const store = recordOf(storeFields, 'storeId');

export const deliveryCheck = either(nothing, recordOf({ storePickUpLocation: recordOf({ id: text }) }));
