import { splitAtMidnight } from '../../rules/offers/offerTimes';
import { htmlToText } from '../../rules/values/htmlToText';
import {
  anyOf,
  chainParsers,
  dateOrTime,
  displayString,
  emptyBody,
  fieldsOfType,
  listOf,
  number,
  type Parser,
  positiveNumber,
  preprocess,
  recordOf,
  strictRecord,
  string,
} from './parsers';
import { timeOfDay } from './storeParsers';

const menuIds = listOf(strictRecord({ menuId: string }));
const applicability = chainParsers(
  strictRecord({ eligibleIds: menuIds, ...fieldsOfType(listOf(strictRecord({ menuIds })), 'buyIds', 'getIds') }),
  recordOf({
    ...fieldsOfType(positiveNumber, 'buyCount', 'getCount', 'maxRecurrence'),
    ...fieldsOfType(number, 'price', 'percent'),
  }),
);

/** A `redemptionDate` that means "not used yet", such as "N/A" or "1970-01-01". */
const NO_USE = /^\D*$|^(000[01]|1900|1969|1970)-|\/(000[01]|1900|1969|1970)\b/;

const timeOfUse: Parser = (value) => (Number(value) <= 0 || NO_USE.test(String(value)) ? null : value);

/** Keeps a name with HTML as `writtenName`, because price requests must contain the original. */
function withWrittenName(offer: Record<string, unknown>): Record<string, unknown> {
  const { name } = offer;
  return typeof name === 'string' && htmlToText(name) !== name ? { ...offer, writtenName: name } : offer;
}

const timeRange = strictRecord({ weekday: dateOrTime, ...fieldsOfType(timeOfDay, 'startTime', 'endTime') });
const timeRanges: Parser = (value, reportOmitted) => {
  const ranges = listOf(timeRange)(value, reportOmitted);
  return Array.isArray(ranges) ? ranges.flatMap(splitAtMidnight) : ranges;
};

const offer = preprocess(
  withWrittenName,
  chainParsers(
    strictRecord({
      userOfferId: string,
      endDateTime: dateOrTime,
      applicability,
      locationRestrictions: strictRecord({ locations: listOf(strictRecord({ id: string })) }),
      redemptionTimeRanges: timeRanges,
    }),
    recordOf({
      ...fieldsOfType(string, 'id', 'code', 'promoCode', 'posDiscountId', 'imageUrl'),
      ...fieldsOfType(displayString, 'name', 'description', 'terms'),
      ...fieldsOfType(dateOrTime, 'startDateTime', 'displayExpirationDate'),
      redemptionDate: timeOfUse,
      ...fieldsOfType(number, 'points', 'priceInPoints'),
      checkRestrictions: recordOf({ minimumCheckAmount: recordOf({ amount: number }) }),
    }),
  ),
);
export const offersParser = listOf(offer);

const tier = recordOf({
  code: string,
  name: displayString,
  expirationDate: dateOrTime,
  ...fieldsOfType(number, 'progressSpend', 'thresholdSpend'),
});
export const loyaltyProfileParser = chainParsers(
  strictRecord({ pointsBalance: number }),
  recordOf({
    pointsExpiringDate: dateOrTime,
    tierInformation: recordOf(fieldsOfType(tier, 'tierStatus', 'nextTier')),
    tierConfiguration: recordOf({ tiers: listOf(tier) }),
  }),
);

const certificate = recordOf({
  ...fieldsOfType(string, 'id', 'code', 'certificateNumber', 'number', 'userOfferId'),
  ...fieldsOfType(string, 'imageUrl', 'status'),
  ...fieldsOfType(displayString, 'title', 'name', 'terms'),
  ...fieldsOfType(dateOrTime, 'startDateTime', 'expirationDateTime', 'displayExpirationDate'),
  ...fieldsOfType(number, 'points', 'priceInPoints'),
});

/** Some servers send `number` and `priceInPoints` instead of `certificateNumber` and `points`. */
export const catalogCertificatesParser = listOf(
  preprocess(
    ({ number, priceInPoints, ...sent }) => ({
      ...sent,
      certificateNumber: sent.certificateNumber ?? number,
      points: sent.points ?? priceInPoints,
    }),
    certificate,
  ),
);
/** Some servers send `certificateNumber` and `points` instead of `number` and `priceInPoints`. */
const certificatesOfCustomer = listOf(
  preprocess(
    ({ certificateNumber, points, ...sent }) => ({
      ...sent,
      number: sent.number ?? certificateNumber,
      priceInPoints: sent.priceInPoints ?? points,
    }),
    certificate,
  ),
);

/** The body is empty if the customer has no rewards. */
export const rewardsParser = anyOf(
  emptyBody,
  strictRecord({ offers: offersParser, certificates: certificatesOfCustomer }),
);

const activityLine: Parser = (...args) => activityLineFields(...args);
const activityLineFields = recordOf({
  description: displayString,
  ...fieldsOfType(number, 'quantity', 'value'),
  childItems: listOf(activityLine),
});
export const pointsActivityParser = listOf(
  recordOf({
    createdDate: dateOrTime,
    ...fieldsOfType(string, 'type', 'tierCode'),
    ...fieldsOfType(displayString, 'description', 'storeLocation'),
    points: number,
    pointsDetails: listOf(strictRecord({ type: string, amount: number })),
    transaction: recordOf({
      number: string,
      ...fieldsOfType(number, 'total', 'tax', 'pointsEligibleTotal'),
      details: listOf(activityLine),
    }),
    ...fieldsOfType(listOf(recordOf({ title: displayString })), 'offers', 'certificates'),
  }),
);
