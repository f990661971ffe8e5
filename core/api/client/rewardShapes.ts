import { splitAtMidnight } from '../../rules/offers/offerTimes';
import { htmlToText } from '../../rules/values/htmlToText';
import { all, both, listOf, number, partial, record, type Shape, shownText, text, time, unified } from './shape';
import { timeOfDay } from './storeShapes';

const menuIds = listOf(record({ menuId: text }));
const applicability = both(
  record({ eligibleIds: menuIds, ...all(listOf(record({ menuIds })), 'buyIds', 'getIds') }),
  partial(all(number, 'buyCount', 'getCount', 'price', 'percent', 'maxRecurrence')),
);

/** Pricing gets the names of offers back as they were written. */
function withWrittenName(offer: Record<string, unknown>): Record<string, unknown> {
  const { name } = offer;
  return typeof name === 'string' && htmlToText(name) !== name ? { ...offer, writtenName: name } : offer;
}

const timeRange = record({ weekday: time, ...all(timeOfDay, 'startTime', 'endTime') });
const timeRanges: Shape = (value, reportLeftOut) => {
  const ranges = listOf(timeRange)(value, reportLeftOut);
  return Array.isArray(ranges) ? ranges.flatMap(splitAtMidnight) : ranges;
};

const offer = unified(
  withWrittenName,
  both(
    record({
      userOfferId: text,
      endDateTime: time,
      applicability,
      locationRestrictions: record({ locations: listOf(record({ id: text })) }),
      redemptionTimeRanges: timeRanges,
    }),
    partial({
      ...all(text, 'id', 'code', 'promoCode', 'posDiscountId', 'imageUrl'),
      ...all(shownText, 'name', 'description', 'terms'),
      ...all(time, 'startDateTime', 'displayExpirationDate'),
      ...all(number, 'points', 'priceInPoints'),
      checkRestrictions: partial({ minimumCheckAmount: partial({ amount: number }) }),
    }),
  ),
);
export const offers = listOf(offer);

const tier = partial({
  code: text,
  name: shownText,
  expirationDate: time,
  ...all(number, 'progressSpend', 'thresholdSpend'),
});
export const loyaltyProfile = both(
  record({ pointsBalance: number }),
  partial({
    pointsExpiringDate: time,
    tierInformation: partial(all(tier, 'tierStatus', 'nextTier')),
    tierConfiguration: partial({ tiers: listOf(tier) }),
  }),
);

const certificate = partial({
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
export const certificatesOfCustomer = listOf(
  unified(
    ({ certificateNumber, points, ...sent }) => ({
      ...sent,
      number: sent.number ?? certificateNumber,
      priceInPoints: sent.priceInPoints ?? points,
    }),
    certificate,
  ),
);

const activityLine: Shape = (...args) => activityLineFields(...args);
const activityLineFields = partial({
  description: shownText,
  ...all(number, 'quantity', 'value'),
  childItems: listOf(activityLine),
});
export const pointsActivity = listOf(
  partial({
    createdDate: time,
    ...all(text, 'type', 'tierCode'),
    ...all(shownText, 'description', 'storeLocation'),
    points: number,
    pointsDetails: listOf(record({ type: text, amount: number })),
    transaction: partial({
      number: text,
      ...all(number, 'total', 'tax', 'pointsEligibleTotal'),
      details: listOf(activityLine),
    }),
    ...all(listOf(partial({ title: shownText })), 'offers', 'certificates'),
  }),
);
