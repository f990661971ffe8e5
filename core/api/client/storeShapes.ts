import { milligramsIn } from '../../rules/menu/nutrition';
import {
  all,
  both,
  either,
  flag,
  listOf,
  nothing,
  number,
  partial,
  record,
  type Shape,
  shownText,
  text,
  texts,
  time,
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
    record({ dayOfWeek: weekday, ...all(timeOfDay, 'openTime', 'closeTime') }, 'dayOfWeek'),
    partial({ isTwentyFourHourService: flag }),
  ),
);

/** "2,300 mg" is 2300. */
const milligrams: Shape = (value) => {
  const amount = milligramsIn(String(value));
  return Number.isNaN(amount) ? undefined : amount;
};

export const storeFields = {
  displayName: shownText,
  ...all(text, 'storeId', 'facilityStatus', 'storeTimezone'),
  contactDetails: partial({
    ...all(shownText, 'addressLine1', 'addressLine2', 'city', 'referencePoint'),
    ...all(text, 'state', 'zip', 'phone'),
    ...all(number, 'latitude', 'longitude', 'distance'),
  }),
  locationHours: hours,
  services: listOf(
    partial({ serviceType: text, hours, effectiveDateRange: partial(all(time, 'from', 'to')) }, 'serviceType'),
  ),
  exceptions: listOf(record(all(time, 'temporaryCloseDate', 'reOpenDate'))),
  locationServices: texts,
  deliveryProviders: listOf(partial(all(text, 'name', 'url'), 'name')),
  additionalFeatures: partial({ prepTime: number, MaxOrderTotalAmount: partial({ value: number }) }),
  orderLimits: partial(all(number, 'maxAllowedPerProduct', 'maxAllowedItems')),
  ...all(record(), 'features', 'metadata'),
  legalSodiumWarning: partial({ sodiumThreshold: milligrams }),
};
export const store = partial(storeFields, 'storeId');

export const deliveryCheck = either(nothing, partial({ storePickUpLocation: partial({ id: text }) }));
