import { splitAtMidnight } from '../../rules/offers/offerTimes';
import { htmlToText } from '../../rules/values/htmlToText';
import {
  all,
  both,
  either,
  listOf,
  nothing,
  number,
  positive,
  recordOf,
  type Shape,
  shownText,
  text,
  time,
  unified,
  wholeRecord,
} from './shape';
import { timeOfDay } from './storeShapes';

const menuIds = listOf(wholeRecord({ menuId: text }));
const applicability = both(
  wholeRecord({ eligibleIds: menuIds, ...all(listOf(wholeRecord({ menuIds })), 'buyIds', 'getIds') }),
  recordOf({ ...all(positive, 'buyCount', 'getCount', 'maxRecurrence'), ...all(number, 'price', 'percent') }),
);

/** What servers write as the time when an offer was used, if it wasn't: words, or the first year that they know. */
const NO_USE = /^\D*$|^(000[01]|1900|1969|1970)-|\/(000[01]|1900|1969|1970)\b/;

const timeOfUse: Shape = (value) => (Number(value) <= 0 || NO_USE.test(String(value)) ? null : value);

/** Pricing gets the names of offers back as they were written. */
function withWrittenName(offer: Record<string, unknown>): Record<string, unknown> {
  const { name } = offer;
  return typeof name === 'string' && htmlToText(name) !== name ? { ...offer, writtenName: name } : offer;
}

const timeRange = wholeRecord({ weekday: time, ...all(timeOfDay, 'startTime', 'endTime') });
const timeRanges: Shape = (value, reportLeftOut) => {
  const ranges = listOf(timeRange)(value, reportLeftOut);
  return Array.isArray(ranges) ? ranges.flatMap(splitAtMidnight) : ranges;
};

const offer = unified(
  withWrittenName,
  both(
    wholeRecord({
      userOfferId: text,
      endDateTime: time,
      applicability,
      locationRestrictions: wholeRecord({ locations: listOf(wholeRecord({ id: text })) }),
      redemptionTimeRanges: timeRanges,
    }),
    recordOf({
      ...all(text, 'id', 'code', 'promoCode', 'posDiscountId', 'imageUrl'),
      ...all(shownText, 'name', 'description', 'terms'),
      ...all(time, 'startDateTime', 'displayExpirationDate'),
      redemptionDate: timeOfUse,
      ...all(number, 'points', 'priceInPoints'),
      checkRestrictions: recordOf({ minimumCheckAmount: recordOf({ amount: number }) }),
    }),
  ),
);
export const offers = listOf(offer);

const tier = recordOf({
  code: text,
  name: shownText,
  expirationDate: time,
  ...all(number, 'progressSpend', 'thresholdSpend'),
});
export const loyaltyProfile = both(
  wholeRecord({ pointsBalance: number }),
  recordOf({
    pointsExpiringDate: time,
    tierInformation: recordOf(all(tier, 'tierStatus', 'nextTier')),
    tierConfiguration: recordOf({ tiers: listOf(tier) }),
  }),
);

const certificate = recordOf({
  ...all(text, 'id', 'code', 'certificateNumber', 'number', 'userOfferId'),
  ...all(text, 'imageUrl', 'status'),
  ...all(shownText, 'title', 'name', 'terms'),
  ...all(time, 'startDateTime', 'expirationDateTime', 'displayExpirationDate'),
  ...all(number, 'points', 'priceInPoints'),
});

// The catalog has one name for a certificate's number and price, and the customer's list another. Some servers mix them.
export const certificatesOfCatalog = listOf(
  unified(
    ({ number, priceInPoints, ...sent }) => ({
      ...sent,
      certificateNumber: sent.certificateNumber ?? number,
      points: sent.points ?? priceInPoints,
    }),
    certificate,
  ),
);
const certificatesOfCustomer = listOf(
  unified(
    ({ certificateNumber, points, ...sent }) => ({
      ...sent,
      number: sent.number ?? certificateNumber,
      priceInPoints: sent.priceInPoints ?? points,
    }),
    certificate,
  ),
);

// A purchase reads them without `canBeNone`, since a 404 would not tell what the customer had before.
export const rewards = either(nothing, wholeRecord({ offers, certificates: certificatesOfCustomer }));

const activityLine: Shape = (...args) => activityLineFields(...args);
const activityLineFields = recordOf({
  description: shownText,
  ...all(number, 'quantity', 'value'),
  childItems: listOf(activityLine),
});
export const pointsActivity = listOf(
  recordOf({
    createdDate: time,
    ...all(text, 'type', 'tierCode'),
    ...all(shownText, 'description', 'storeLocation'),
    points: number,
    pointsDetails: listOf(wholeRecord({ type: text, amount: number })),
    transaction: recordOf({
      number: text,
      ...all(number, 'total', 'tax', 'pointsEligibleTotal'),
      details: listOf(activityLine),
    }),
    ...all(listOf(recordOf({ title: shownText })), 'offers', 'certificates'),
  }),
);
