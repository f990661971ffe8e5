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
  both,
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
  unified,
  wholeListOf,
} from './shape';

// What nobody reads is not checked. A field of another form costs only itself (`partial`), unless price, quantity or choices
// depend on it, or the rest would say something untrue without it (`record`).

const records = listOf(record());
const texts = listOf(text);

// A weekday may come in any letter case. Hours are read by "Monday", and validity by "MONDAY".
const inCapitals = (name: unknown) => (typeof name === 'string' ? name.toUpperCase() : name);
const capitalized = (name: unknown) =>
  typeof name === 'string' ? name.slice(0, 1).toUpperCase() + name.slice(1).toLowerCase() : name;

const hours = listOf(
  unified(
    (day) => {
      day.dayOfWeek = capitalized(day.dayOfWeek);
    },
    record(all(text, 'dayOfWeek', 'openTime', 'closeTime'), 'dayOfWeek'),
  ),
);

const storeFields = {
  storeId: textOrNumber,
  ...all(text, 'displayName', 'facilityStatus', 'storeTimezone'),
  contactDetails: partial({
    ...all(text, 'addressLine1', 'addressLine2', 'city', 'state', 'phone', 'referencePoint'),
    ...all(number, 'latitude', 'longitude', 'distance'),
  }),
  locationHours: hours,
  services: listOf(
    partial({ serviceType: text, hours, effectiveDateRange: partial(all(text, 'from', 'to')) }, 'serviceType'),
  ),
  exceptions: listOf(record(all(text, 'temporaryCloseDate', 'reOpenDate'))),
  locationServices: texts,
  deliveryProviders: listOf(partial(all(text, 'name', 'url'), 'name')),
  additionalFeatures: partial({ prepTime: textOrNumber }),
  ...all(record(), 'orderLimits', 'features', 'metadata', 'legalSodiumWarning'),
};
const store = partial(storeFields, 'storeId');

const validityEntries = listOf(
  unified(
    (entry) => {
      if (Array.isArray(entry.dayOfTheWeek)) entry.dayOfTheWeek = entry.dayOfTheWeek.map(inCapitals);
    },
    record({ dayOfTheWeek: texts, value: text }, 'dayOfTheWeek', 'value'),
  ),
);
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

/** Some servers name an id by one of these, and some by both. */
function underBothNames(fields: Record<string, unknown>, one: string, other: string): void {
  fields[one] ??= fields[other];
  fields[other] ??= fields[one];
}

/** A group of choices. Any other choice is a product. */
const comboChoice = unified(
  (choice) => {
    if (choice.products) underBothNames(choice, 'id', 'groupId');
  },
  record({ id: text, products: records }, 'id'),
);

const product = both(
  record(
    {
      id: text,
      ...all(number, 'defaultPrice', 'promoPrice', 'happyHourPrice'),
      ...all(modifierGroups, 'modifiers', 'condiments'),
      childProducts: wholeListOf(record({ products: wholeListOf(comboChoice) }, 'products')),
    },
    'id',
  ),
  partial({
    ...all(text, 'displayName', 'parentName', 'description', 'size'),
    ...all(texts, 'upgradeProducts', 'categoryIds', 'relatedProducts', 'optionProducts'),
    nutritionData: partial({ nutritionalFacts: records }),
    validityIntervals,
  }),
);

const categoryProducts = listOf(
  unified(
    (entry) => {
      // Only a false hides it.
      entry.isVisible ??= true;
    },
    partial(all(text, 'id', 'displayName'), 'id'),
  ),
);
const categories = listOf(
  unified(
    (category) => underBothNames(category, 'id', 'categoryId'),
    partial({
      ...all(text, 'categoryName', 'nameInUrl'),
      categoryIdList: texts,
      products: categoryProducts,
      subcategories: listOf(partial({ products: categoryProducts })),
      topSections: records,
      validityIntervals,
    }),
  ),
);

const menuIds = listOf(record({ menuId: textOrNumber }));
const offers = listOf(
  both(
    record({
      ...all(text, 'userOfferId', 'endDateTime'),
      applicability: record({ eligibleIds: menuIds, ...all(listOf(record({ menuIds })), 'buyIds', 'getIds') }),
      locationRestrictions: record({ locations: records }),
      redemptionTimeRanges: listOf(record(all(text, 'weekday', 'startTime', 'endTime'))),
    }),
    partial(all(text, 'name', 'description', 'terms', 'imageUrl', 'startDateTime', 'displayExpirationDate')),
  ),
);

const menuFields = {
  products: mapOf(product),
  ...all(categories, 'categories', 'topPicks'),
  ...all(mapOf(record()), 'productGroups', 'itemGroups', 'sizeGroups', 'productSizeIcons'),
  badges: listOf(record({ itemIds: texts }, 'itemIds')),
  autoDiscounts: offers,
};

/** The calorie statement may be a plain text. */
function withRichText(menu: Record<string, unknown>): void {
  const { caloriesLegal: value } = menu;
  if (typeof value !== 'string') return;
  const content = [{ nodeType: 'paragraph', content: [{ nodeType: 'text', value }] }];
  menu.caloriesLegal = { nodeType: 'document', content };
}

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
const order = unified(
  (order) => {
    // As after a submission. The pages find an order by it, and ask the back end for what they have found.
    order.confirmationNumber = order.orderId ?? order.confirmationNumber;
  },
  both(
    record(billFields),
    partial({
      ...all(text, 'orderStatus', 'displayStatus', 'created', 'pickupTime'),
      storeData: partial(storeFields),
      fulfillment: partial({ pickupTime: text, ...all(texts, 'instructions', 'pickupInstructions') }),
      instructions: texts,
      multiplePayments: records,
    }),
  ),
);
const orders = listOf(order);

/** A save sends the profile back whole, so none of what the customer has entered may get lost here. */
const profile = both(
  record(
    {
      ...all(text, 'customerId', 'firstName', 'lastName', 'email'),
      phones: listOf(record({ number: text })),
      preferences: record({ postalCode: text, marketing: records }),
      termsAndConditions: record(),
    },
    'customerId',
  ),
  partial({ profileAvatarUrl: text, references: records, segments: records }),
);

const tier = partial({
  ...all(text, 'code', 'name', 'expirationDate'),
  ...all(number, 'progressSpend', 'thresholdSpend'),
});
const loyaltyProfile = both(
  record({ pointsBalance: number }),
  partial({
    pointsExpiringDate: text,
    tierInformation: partial(all(tier, 'tierStatus', 'nextTier')),
    tierConfiguration: partial({ tiers: listOf(tier) }),
  }),
);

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
const timeSlots = partial(all(record({ times: texts }), 'PICKUP', 'DELIVERY'));
const FAVORITES = 'GET /customer/account/preferences/favorite';

/** The answers that get stored or that a start depends on, as far as their readers rely on them. "*" is an id. */
const SHAPES: Record<string, Shape> = {
  'GET /appVersion': partial({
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
  'GET /contentful/get-promotion-banner': partial({ text }),
  'GET /contentful/get-sodium-warning': either(nothing, sodiumWarnings),
  'GET /guestRewardsScreenContent': either(nothing, guestRewards),

  'GET /stores': unified(
    (page) => {
      // Some servers leave out an empty list.
      if (page.metadata) page.locations ??= [];
    },
    partial({ locations: listOf(store), metadata: record() }, 'locations'),
  ),
  'GET /stores/*/details': store,
  'POST /stores/location/search': either(nothing, listOf(store)),

  'GET /menu/products': unified(
    withRichText,
    partial({ ...menuFields, mappedCategories: unified(withRichText, partial(menuFields)) }, 'products'),
  ),
  'POST /clearCache': either(nothing, record({ cachesToClear: texts })),
  'GET /menu/beer/location/*': either(
    nothing,
    record({ beersByType: mapOf(record({ items: listOf(record({ name: text })) })) }),
  ),
  'GET /menu/images': mapOf(partial({ image: text })),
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
      fulfillment: partial({ pickupTime: text }),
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
