import { LogLevel } from '../../log/LogLevel';
import { logger } from '../../log/logger';
import { loggedAddress } from './address';
import {
  alertBanner,
  assembledContent,
  guestRewards,
  promoCards,
  serviceDetails,
  sodiumWarnings,
} from './contentShapes';
import type { ApiRequest } from './request';
import {
  all,
  boolean,
  either,
  filled,
  listOf,
  mapOf,
  nothing,
  number,
  partial,
  record,
  type Shape,
  text,
  textOrNumber,
  wholeListOf,
} from './shape';

const records = listOf(record());
const texts = listOf(text);

const hours = listOf(record(all(text, 'dayOfWeek', 'openTime', 'closeTime', 'orderCutOffTime'), 'dayOfWeek'));

const storeFields = {
  storeId: textOrNumber,
  ...all(text, 'displayName', 'facilityStatus', 'storeTimezone'),
  contactDetails: partial({
    ...all(text, 'addressLine1', 'addressLine2', 'city', 'state', 'phone', 'referencePoint'),
    ...all(number, 'latitude', 'longitude', 'distance'),
  }),
  locationHours: hours,
  services: listOf(record({ serviceType: text, hours, effectiveDateRange: partial(all(text, 'from', 'to')) })),
  exceptions: listOf(record(all(text, 'temporaryCloseDate', 'reOpenDate'))),
  locationServices: texts,
  deliveryProviders: listOf(record(all(text, 'name', 'url'))),
  additionalFeatures: partial({ prepTime: textOrNumber }),
  ...all(record(), 'orderLimits', 'features', 'metadata', 'legalSodiumWarning'),
};
const store = record(storeFields, 'storeId');

const validityEntries = listOf(record({ dayOfTheWeek: texts, value: text }, 'dayOfTheWeek', 'value'));
const validityIntervals = listOf(record(all(validityEntries, 'Date', 'Time')));

// Modifiers, combo places and priced lines nest, so their shapes are functions that can name each other.
const modifierItem: Shape = (...args) => modifierItemFields(...args);
const modifierItems = wholeListOf(modifierItem);
const modifierGroups = wholeListOf(record({ productGroupId: text, modifierItems }));
const modifierItemFields = record({
  modifierProductId: text,
  ...all(number, 'price', 'defaultQuantity'),
  actionCodes: texts,
  modifierItems,
  modifiers: modifierGroups,
});

const product = record(
  {
    ...all(text, 'id', 'displayName', 'parentName', 'description', 'size'),
    ...all(number, 'defaultPrice', 'promoPrice', 'happyHourPrice'),
    ...all(texts, 'upgradeProducts', 'categoryIds', 'relatedProducts', 'optionProducts'),
    ...all(modifierGroups, 'modifiers', 'condiments'),
    childProducts: wholeListOf(
      record({ products: wholeListOf(record({ id: text, products: records }, 'id')) }, 'products'),
    ),
    nutritionData: record({ nutritionalFacts: records }),
    validityIntervals,
  },
  'id',
);

const categoryProducts = listOf(record(all(text, 'id', 'displayName'), 'id'));
const categories = listOf(
  record({
    ...all(text, 'categoryName', 'nameInUrl'),
    categoryIdList: texts,
    products: categoryProducts,
    subcategories: listOf(record({ products: categoryProducts })),
    topSections: records,
    validityIntervals,
  }),
);

const menuIds = listOf(record({ menuId: textOrNumber }));
const offers = listOf(
  record({
    ...all(text, 'name', 'description', 'terms', 'imageUrl', 'userOfferId'),
    ...all(text, 'startDateTime', 'endDateTime', 'displayExpirationDate', 'redemptionDate'),
    applicability: record({ eligibleIds: menuIds, ...all(listOf(record({ menuIds })), 'buyIds', 'getIds') }),
    locationRestrictions: record({ locations: records }),
    redemptionTimeRanges: listOf(record(all(text, 'weekday', 'startTime', 'endTime'))),
  }),
);

const menuFields = {
  products: mapOf(product),
  ...all(categories, 'categories', 'topPicks'),
  ...all(mapOf(record()), 'productGroups', 'itemGroups', 'sizeGroups', 'productSizeIcons'),
  badges: listOf(record({ itemIds: texts }, 'itemIds')),
  autoDiscounts: offers,
};

const line: Shape = (...args) => lineFields(...args);
const lines = listOf(line);
const lineFields = record({
  productId: text,
  quantity: number,
  childItems: lines,
  modifierGroups: listOf(record({ modifiers: lines })),
  offers: records,
});

const billFields = { ...all(number, 'total', 'subTotal', 'tax'), items: lines, ...all(records, 'fees', 'discounts') };
const order = record({
  ...billFields,
  ...all(text, 'orderStatus', 'displayStatus', 'created', 'pickupTime'),
  storeData: record(storeFields),
  fulfillment: record({ pickupTime: text, ...all(texts, 'instructions', 'pickupInstructions') }),
  instructions: texts,
  multiplePayments: records,
});
const orders = listOf(order);

const profile = record(
  {
    ...all(text, 'customerId', 'firstName', 'lastName', 'email', 'birthDate', 'createdDate', 'profileAvatarUrl'),
    phones: listOf(record({ number: text })),
    preferences: record({ postalCode: text, marketing: records }),
    references: records,
    segments: listOf(record({ name: text })),
    termsAndConditions: record(),
  },
  'customerId',
);

const tier = partial({
  ...all(text, 'code', 'name', 'expirationDate'),
  ...all(number, 'progressSpend', 'thresholdSpend'),
});
const loyaltyProfile = record({
  pointsBalance: number,
  pointsExpiringDate: text,
  tierInformation: partial(all(tier, 'tierStatus', 'nextTier')),
  tierConfiguration: partial({ tiers: listOf(tier) }),
});

const certificates = listOf(
  partial({
    ...all(text, 'title', 'name', 'imageUrl', 'terms', 'status', 'userOfferId'),
    ...all(text, 'startDateTime', 'expirationDateTime', 'displayExpirationDate'),
    ...all(number, 'points', 'priceInPoints'),
    ...all(textOrNumber, 'id', 'code', 'certificateNumber', 'number'),
  }),
);

const activityLine: Shape = (...args) => activityLineFields(...args);
const activityLineFields = partial({
  description: text,
  quantity: number,
  value: textOrNumber,
  childItems: listOf(activityLine),
});
const pointsActivity = listOf(
  partial({
    ...all(text, 'createdDate', 'type', 'description', 'storeLocation', 'tierCode'),
    points: number,
    pointsDetails: listOf(record({ type: text, amount: number })),
    transaction: partial({
      ...all(textOrNumber, 'number', 'total', 'tax', 'pointsEligibleTotal'),
      details: listOf(activityLine),
    }),
    ...all(listOf(partial({ title: text })), 'offers', 'certificates'),
  }),
);

const discount = record({ items: lines, ...all(textOrNumber, 'discountedPrice', 'subTotal') });
const timeSlots = record(all(record({ times: texts }), 'PICKUP', 'DELIVERY'));
const FAVORITES = 'GET /customer/account/preferences/favorite';

/** The answers that get stored or that a start depends on, as far as their readers rely on them. "*" is an id. */
const SHAPES: Record<string, Shape> = {
  'GET /appVersion': record({
    UPDATE_REQUIRED: boolean,
    appLink: text,
    config: partial({
      ...all(textOrNumber, 'minReloadAmount', 'maxReloadAmount'),
      suggestReloadAmountOptions: mapOf(textOrNumber),
      ...all(text, 'disablePromoCode', 'disableJoinNowBanner', 'deliveryMobileUrl'),
      pickUpInstructions: listOf(partial(all(text, 'instruction', 'type', 'serviceType'), 'instruction')),
    }),
  }),
  'GET /contentful/get-mobile-content-data': assembledContent,
  'GET /contentful/location-promo-info': promoCards,
  'GET /contentful/location-service-details': either(nothing, serviceDetails),
  'GET /contentful/alert-banner-data': alertBanner,
  'GET /contentful/get-promotion-banner': record({ text }),
  'GET /contentful/get-sodium-warning': either(nothing, sodiumWarnings),
  'GET /guestRewardsScreenContent': either(nothing, guestRewards),

  'GET /stores': record({ locations: listOf(store), metadata: record() }, 'locations'),
  'GET /stores/*/details': store,
  'POST /stores/location/search': either(nothing, listOf(store)),

  'GET /menu/products': record({ ...menuFields, mappedCategories: record(menuFields) }, 'products'),
  'POST /clearCache': either(nothing, record({ cachesToClear: texts })),
  'GET /menu/beer/location/*': either(
    nothing,
    record({ beersByType: mapOf(record({ items: listOf(record({ name: text })) })) }),
  ),
  'GET /menu/images': mapOf(record({ image: text })),
  'GET /menu/unavailableMenuItems': either(nothing, record({ itemUnavailabilityList: records })),

  'GET /retrieveCustomerinfo': profile,
  'GET /customer/account/survey': record({
    questions: listOf(partial({ text, answers: listOf(partial({ text })) }, 'answers')),
    replies: listOf(partial(all(text, 'text', 'questionText'))),
  }),
  'GET /wallet/cards': record({
    cards: listOf(partial(all(text, 'nickname', 'cardType', 'maskedCardNumber', 'nameOnCard'))),
    giftCards: records,
  }),
  [`${FAVORITES}/items`]: either(nothing, lines),
  [`${FAVORITES}/locations`]: record({ locations: records }),

  'GET /customer/account/rewards': either(nothing, record({ offers, certificates })),
  'GET /customer/account/rewards/catalog': either(
    nothing,
    record({ certificatesByCategory: mapOf(partial({ description: text, certificates }, 'certificates')) }),
  ),
  'POST /guest/rewards': either(nothing, record({ autoDiscounts: offers })),
  'POST /customer/rewards/apply': record({ offers: filled(offers) }, 'offers'),
  'POST /customer/account/rewards/qrcode': record(
    all(text, 'offerCode', 'offerCustomCode', 'expirationDateTime'),
    'expirationDateTime',
  ),
  'GET /customer/account/loyalty': loyaltyProfile,
  'GET /customer/account/rewards/loyaltyProfile': loyaltyProfile,
  'GET /customer/account/loyalty/pointsactivity': pointsActivity,

  'POST /customer/account/discount': discount,
  'POST /guest/discount': discount,
  'POST /bag/tally': record(
    {
      ...billFields,
      tips: listOf(partial({ id: textOrNumber, text }, 'id')),
      fulfillment: record({ pickupTime: text }),
    },
    'total',
  ),
  'GET /order/*/timeslots': timeSlots,
  'GET /order/next-available-timeslot': either(nothing, record({ time: text })),
  // The order's status settles what an unreadable answer leaves open.
  ...all(order, 'POST /order/submit', 'POST /order/submit-v4'),
  'POST /order/cancel': record({ order: record({ status: text }) }),
  'POST /order/status': record({ isOrderExists: boolean, orderStatus: text }),
  'GET /order/history': either(orders, record({ orders })),
  'GET /orderinfo': record({ items: lines, orderStatus: text }),
};

/** True also for an answer that nothing is known of. Entries that cannot be read are taken out of the answer. */
export function hasExpectedShape({ method = 'GET', url }: ApiRequest, answer: unknown): boolean {
  const asked = `${method} ${url}`.split('/');
  const isAsked = (route: string) => {
    const segments = route.split('/');
    return (
      segments.length === asked.length && segments.every((segment, at) => segment === '*' || segment === asked[at])
    );
  };
  const leftOut: (string | number)[] = [];
  const isReadable = Object.entries(SHAPES).every(
    ([route, shape]) => !isAsked(route) || shape(answer, (entry) => leftOut.push(entry)),
  );
  if (isReadable && leftOut.length > 0) {
    const params = { url: loggedAddress(url), entries: leftOut.join() };
    void logger({ level: LogLevel.WARN, eventName: 'unreadable_entries', params });
  }
  return isReadable;
}
