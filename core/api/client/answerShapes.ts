import { decode } from 'html-entities';
import { URL_REG_EXPRESSION } from '../../domain/constants/requests';
import { LogLevel } from '../../log/LogLevel';
import { logger } from '../../log/logger';
import { milligramsIn } from '../../rules/menu/nutrition';
import { splitAtMidnight } from '../../rules/offers/offerTimes';
import { htmlToText } from '../../rules/values/htmlToText';
import { fieldAt } from '../../rules/values/isRecord';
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
  alone,
  boolean,
  both,
  either,
  filled,
  flag,
  listOf,
  mapOf,
  nothing,
  number,
  partial,
  record,
  type Shape,
  shownText,
  text,
  time,
  unified,
  wholeListOf,
} from './shape';

// What nobody reads is not checked. A field of another form costs only itself (`partial`), unless price, quantity or choices
// depend on it, or the rest would say something untrue without it (`record`). Ids are texts, and amounts are numbers, however
// a server sends them.

const records = listOf(record());
const texts = listOf(text);
const times = listOf(time);

// A weekday may come in any letter case. Hours are read by "Monday", and validity by "MONDAY".
const weekday: Shape = (name) =>
  typeof name === 'string' ? name.slice(0, 1).toUpperCase() + name.slice(1).toLowerCase() : undefined;
const weekdayInCapitals: Shape = (name) => (typeof name === 'string' ? name.toUpperCase() : undefined);

/** "6:30 PM" is "18:30". */
const timeOfDay: Shape = (value, leaveOut) => {
  const [, hour, minute = '00', half = ''] =
    /^(\d{1,2})(?::(\d\d))?\s*([ap])\.?m\.?$/i.exec(String(value).trim()) ?? [];
  if (!hour) return time(value, leaveOut);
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

const storeFields = {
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
const store = partial(storeFields, 'storeId');

const validityEntries = listOf(
  record({ dayOfTheWeek: listOf(weekdayInCapitals), value: time }, 'dayOfTheWeek', 'value'),
);
const validityIntervals = listOf(record(all(validityEntries, 'Date', 'Time')));

// Modifiers, combo places and priced lines nest, so their shapes are functions that can name each other.
const modifierItem: Shape = (...args) => modifierItemFields(...args);
const modifierItems = wholeListOf(modifierItem);
const modifierGroups = wholeListOf(
  both(
    record({ productGroupId: text, modifierItems }),
    partial(all(number, 'minQuantity', 'maxQuantity', 'freeQuantity')),
  ),
);
const modifierItemFields = both(
  record({
    modifierProductId: text,
    ...all(number, 'price', 'defaultQuantity'),
    actionCodes: texts,
    modifierItems,
    modifiers: modifierGroups,
  }),
  partial(all(number, 'minQuantity', 'maxQuantity', 'sequence')),
);

/** Some servers send a value under one of these names, and some under both. */
const underBothNames = (fields: Record<string, unknown>, one: string, other: string) => ({
  ...fields,
  [one]: fields[one] ?? fields[other],
  [other]: fields[other] ?? fields[one],
});

const comboProduct = both(record({ id: text }), partial({ price: number }));

/** A product, or a group of them. */
const comboChoice = unified(
  (choice) => (choice.products ? underBothNames(choice, 'id', 'groupId') : choice),
  both(record({ ...all(text, 'id', 'groupId'), products: listOf(comboProduct) }, 'id'), partial({ price: number })),
);
const comboPlaces = wholeListOf(
  both(
    record({ products: wholeListOf(comboChoice) }, 'products'),
    partial({ defaultProductId: text, displayName: shownText }),
  ),
);

/** Some servers name a dish among its own sizes. */
function withOtherSizes(product: Record<string, unknown>) {
  const { id, relatedProducts } = product;
  if (!Array.isArray(relatedProducts)) return product;
  return { ...product, relatedProducts: relatedProducts.filter((size) => String(size) !== String(id)) };
}

/** "1,250 Cal" is "1250". */
const calories: Shape = (value, leaveOut) => {
  const written = text(value, leaveOut);
  return typeof written === 'string' ? written.replace(/,|\s*(cal|kcal|calories)\.?$/gi, '') : undefined;
};

const productFields = both(
  record(
    {
      id: text,
      defaultPrice: number,
      ...all(modifierGroups, 'modifiers', 'condiments'),
      childProducts: comboPlaces,
    },
    'id',
  ),
  partial({
    ...all(shownText, 'displayName', 'parentName', 'description', 'heatIndexName'),
    size: text,
    ...all(texts, 'upgradeProducts', 'categoryIds', 'relatedProducts', 'optionProducts'),
    relatedItems: partial(all(text, 'reg', 'onSide', 'extra')),
    ...all(number, 'promoPrice', 'happyHourPrice', 'heatIndex'),
    nutritionData: partial({
      calories,
      calorieRange: partial(all(number, 'min', 'max')),
      nutritionalFacts: records,
      ...all(shownText, 'allergicInformation', 'ingredientStatement'),
    }),
    validityIntervals,
  }),
);
const product = unified(withOtherSizes, productFields);

const categoryProducts = listOf(
  // Only a false hides it.
  unified((entry) => ({ isVisible: true, ...entry }), partial({ id: text, displayName: shownText }, 'id')),
);
const categories = listOf(
  unified(
    // The top picks may have a title in place of a category's name.
    (category) => underBothNames(underBothNames(category, 'id', 'categoryId'), 'categoryName', 'title'),
    partial({
      ...all(text, 'id', 'categoryId', 'parentCategoryId', 'nameInUrl'),
      ...all(shownText, 'categoryName', 'title', 'taglineHeading', 'taglineDescription'),
      categoryIdList: texts,
      products: categoryProducts,
      subcategories: listOf(partial({ name: shownText, products: categoryProducts })),
      topSections: listOf(partial(all(shownText, 'title', 'description', 'viewDetailsTitle', 'legalMessage'))),
      validityIntervals,
      metadata: partial({ DEFAULT_REASON: number }),
    }),
  ),
);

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
const timeRanges: Shape = (value, leaveOut) => {
  const ranges = listOf(timeRange)(value, leaveOut);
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
const offers = listOf(offer);

/** The calorie statement of the menu may be a plain text. */
const calorieStatement: Shape = (value) => {
  if (typeof value !== 'string') return value;
  const content = [{ nodeType: 'paragraph', content: [{ nodeType: 'text', value: htmlToText(value) }] }];
  return { nodeType: 'document', content };
};

const menuFields = {
  products: mapOf(product),
  ...all(categories, 'categories', 'topPicks'),
  ...all(mapOf(partial({ name: shownText })), 'productGroups', 'itemGroups'),
  sizeGroups: mapOf(partial({ name: shownText, sequence: number })),
  productSizeIcons: mapOf(record()),
  badges: listOf(both(record({ itemIds: texts }, 'itemIds'), partial({ displayText: shownText }))),
  infoBanner: partial(all(shownText, 'title', 'header', 'description')),
  caloriesLegal: calorieStatement,
  autoDiscounts: offers,
};

const line: Shape = (...args) => lineFields(...args);
const lines = listOf(line);
const lineFields = both(
  record({
    productId: text,
    quantity: number,
    childItems: lines,
    modifierGroups: listOf(record({ productId: text, modifiers: lines })),
    offers: listOf(partial(all(text, 'id', 'userOfferId', 'code'))),
  }),
  partial({
    ...all(number, 'lineItemId', 'price', 'discountableQuantity', 'discountedPrice'),
    menuId: text,
    ...all(shownText, 'displayName', 'description'),
  }),
);

/** Some servers send what a discount takes off as a negative amount. */
const saving: Shape = (value, leaveOut) => {
  const amount = number(value, leaveOut);
  return typeof amount === 'number' ? Math.abs(amount) : undefined;
};

/** A refused discount may still say what it would have been worth. Nothing of that is taken off. */
const withoutRefusedSaving = (discount: Record<string, unknown>) =>
  fieldAt(discount, 'applied', 'success') === false ? { ...discount, amount: 0, appliedItems: [] } : discount;

const bill = both(
  record({
    ...all(number, 'total', 'subTotal', 'tax'),
    items: lines,
    fees: listOf(partial({ amount: number, ...all(shownText, 'name', 'legalDisclaimer') })),
    discounts: listOf(
      unified(
        withoutRefusedSaving,
        partial({
          ...all(text, 'code', 'promocode'),
          name: shownText,
          amount: saving,
          appliedItems: listOf(partial({ menuItemId: text, amount: saving, ...all(number, 'lineItemId', 'quantity') })),
        }),
      ),
    ),
  }),
  partial({ idempotentId: text, ...all(number, 'driverTip', 'serverTip') }),
);

/** Some servers send a single text in place of a list. */
const notes: Shape = (value, leaveOut) => texts(typeof value === 'string' ? [value].filter(Boolean) : value, leaveOut);

const storeLocation = partial({ locationId: text });
const order = unified(
  // As after a submission. The pages find an order by it, and ask the back end for what they have found.
  (order) => ({ ...order, confirmationNumber: order.orderId ?? order.confirmationNumber }),
  both(
    bill,
    partial({
      ...all(text, 'orderId', 'confirmationNumber', 'customerId', 'orderStatus', 'displayStatus'),
      ...all(time, 'created', 'pickupTime'),
      storeData: partial(storeFields),
      fulfillment: partial({
        pickupTime: time,
        storeLocation,
        locationId: text,
        ...all(notes, 'instructions', 'pickupInstructions'),
      }),
      instructions: notes,
      appliedTips: partial(all(number, 'driverTip', 'serverTip')),
      multiplePayments: records,
    }),
  ),
);
const orders = listOf(order);

/** The one that counts is marked. Without any mark, it is the first. */
const phones: Shape = (value, leaveOut) => {
  const read = listOf(record({ number: text }))(value, leaveOut);
  if (!Array.isArray(read) || read.some(({ isPreferred }) => isPreferred)) return read;
  return read.map((phone, at) => (at === 0 ? { ...phone, isPreferred: true } : phone));
};

/** A save sends the profile back whole, so none of what the customer has entered may get lost here. */
const profile = both(
  record(
    {
      ...all(text, 'customerId', 'firstName', 'lastName', 'email'),
      phones,
      preferences: record({ postalCode: text, marketing: records }),
      termsAndConditions: record(),
    },
    'customerId',
  ),
  partial({ profileAvatarUrl: text, references: listOf(partial({ id: text })), segments: records }),
);

const savedCards = listOf(
  partial(all(text, 'token', 'nickname', 'cardType', 'maskedCardNumber', 'postalCode', 'nameOnCard')),
);
const giftCardBalance = either(record({ value: number }, 'value'), alone('value', number));
const savedGiftCards = listOf(partial({ ...all(text, 'number', 'nickname'), balance: giftCardBalance }, 'number'));
const checkedGiftCard = record({ balance: giftCardBalance }, 'balance');

const tier = partial({
  code: text,
  name: shownText,
  expirationDate: time,
  ...all(number, 'progressSpend', 'thresholdSpend'),
});
const loyaltyProfile = both(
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
const certificatesOfCatalog = listOf(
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

const activityLine: Shape = (...args) => activityLineFields(...args);
const activityLineFields = partial({
  description: shownText,
  ...all(number, 'quantity', 'value'),
  childItems: listOf(activityLine),
});
const pointsActivity = listOf(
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

/** The address may also stand there as it is: "&copy=1" is no sign without its semicolon. */
const addressIn = (markup: unknown) =>
  typeof markup === 'string' ? decode(markup, { scope: 'strict' }).match(URL_REG_EXPRESSION)?.[0] : undefined;

/** Servers call the address of a card form by one of two names, or send only the markup that frames it. */
const formSession = unified(
  (session) => {
    const address = session.hostedPageUrl || session.iframeURL || addressIn(session.iframePayload);
    return { ...session, hostedPageUrl: address, iframeURL: session.iframeURL || address };
  },
  partial(all(text, 'sessionKey', 'hostedPageUrl', 'iframeURL')),
);

const discount = both(record({ items: lines }), partial(all(number, 'discountedPrice', 'subTotal')));
const timeSlots = partial(all(record({ times }), 'PICKUP', 'DELIVERY'));
/** It stands before the amount: "$1". */
const currencySign: Shape = (value) => (value === 'USD' ? '$' : value);
const tipFields = { id: text, text: shownText, ...all(number, 'amount', 'percent'), currency: currencySign };
const deliveryCheck = either(nothing, partial({ storePickUpLocation: partial({ id: text }) }));
const favoriteItem = partial({ favItemUuid: text });
const FAVORITES = '/customer/account/preferences/favorite';
const REWARDS = '/customer/account/rewards';

/**
 * The answers that get stored, that a start depends on, or of which something is compared or added up, as far as their readers
 * rely on them. "*" is an id. The first route that fits counts.
 */
const SHAPES: Record<string, Shape> = {
  'GET /appVersion': partial({
    UPDATE_REQUIRED: boolean,
    appLink: text,
    config: partial({
      ...all(number, 'minReloadAmount', 'maxReloadAmount', 'configurationRefreshFrequency'),
      ...all(number, 'unavailableMenuServiceFrequency', 'menuRefreshFrequency'),
      suggestReloadAmountOptions: mapOf(number),
      ...all(text, 'disablePromoCode', 'disableJoinNowBanner', 'deliveryMobileUrl'),
      // An order carries them back, so they stay as they are.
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
    // Some servers leave out an empty list.
    (page) => (page.metadata ? { ...page, locations: page.locations ?? [] } : page),
    partial({ locations: listOf(store), metadata: partial(all(number, 'pageNumber', 'totalElements')) }, 'locations'),
  ),
  'GET /stores/*/details': store,
  'POST /stores/location/search': either(nothing, listOf(store)),
  ...all(deliveryCheck, 'GET /delivery-location', 'POST /delivery-location'),

  'GET /menu/products': partial({ ...menuFields, mappedCategories: partial(menuFields) }, 'products'),
  'POST /clearCache': either(nothing, record({ cachesToClear: texts })),
  'GET /menu/beer/location/*': either(
    nothing,
    record({ beersByType: mapOf(record({ items: listOf(record({ name: shownText })) })) }),
  ),
  'GET /menu/images': mapOf(partial({ image: text })),
  'GET /menu/unavailableMenuItems': either(
    nothing,
    record({ itemUnavailabilityList: listOf(record({ itemId: text })) }),
  ),

  'GET /retrieveCustomerinfo': profile,
  'GET /customer/account/survey': record({
    id: text,
    questions: listOf(
      partial({ id: text, text: shownText, answers: listOf(partial({ id: text, text: shownText })) }, 'answers'),
    ),
    replies: listOf(partial({ ...all(text, 'id', 'questionId'), ...all(shownText, 'text', 'questionText') })),
  }),
  'GET /wallet/cards': either(
    nothing,
    record({ cards: savedCards, giftCards: savedGiftCards }),
    alone('cards', savedCards),
  ),
  ...all(checkedGiftCard, 'POST /gift-card/prepaid', 'POST /gift-card/balance'),
  'POST /gift-card/reload': partial({ response: partial({ balance: giftCardBalance }) }),
  ...all(formSession, 'POST /payment', 'POST /wallet/init'),

  [`GET ${FAVORITES}/items`]: either(nothing, listOf(both(lineFields, favoriteItem))),
  ...all(favoriteItem, `POST ${FAVORITES}/item`, `DELETE ${FAVORITES}/item`),
  [`GET ${FAVORITES}/locations`]: record({ locations: listOf(record({ id: text })) }),
  'POST /recommendation': partial({ ...all(text, 'correlationId', 'recommendationId'), recommendedItems: texts }),

  [`GET ${REWARDS}`]: either(nothing, record({ offers, certificates: certificatesOfCustomer })),
  [`GET ${REWARDS}/catalog`]: either(
    nothing,
    record({
      certificatesByCategory: mapOf(
        partial({ description: shownText, certificates: certificatesOfCatalog }, 'certificates'),
      ),
    }),
  ),
  'POST /guest/rewards': either(nothing, record({ autoDiscounts: offers })),
  'POST /customer/rewards/apply': record({ offers: filled(offers) }, 'offers'),
  [`POST ${REWARDS}/qrcode`]: record(
    { ...all(text, 'offerCode', 'offerCustomCode'), expirationDateTime: time },
    'expirationDateTime',
  ),
  [`POST ${REWARDS}/*`]: partial(all(text, 'certificateNumber', 'rewardCode')),
  'POST /customer/activities/claimpoints': partial({ pointsInfo: partial({ balanceAmount: number }) }),
  'GET /customer/account/loyalty': loyaltyProfile,
  [`GET ${REWARDS}/loyaltyProfile`]: loyaltyProfile,
  'GET /customer/account/loyalty/pointsactivity': pointsActivity,

  'POST /customer/account/discount': discount,
  'POST /guest/discount': discount,
  'POST /bag/tally': both(
    bill,
    partial(
      {
        tips: listOf(partial(tipFields, 'id')),
        preselectedTip: partial(tipFields),
        maxTip: partial({ amount: number, currency: currencySign }),
        fulfillment: partial({ pickupTime: time, storeLocation }),
      },
      'total',
    ),
  ),
  'GET /order/*/timeslots': timeSlots,
  'GET /order/next-available-timeslot': either(nothing, record({ time })),
  // The order's status settles what an unreadable answer leaves open.
  ...all(order, 'POST /order/submit', 'POST /order/submit-v4'),
  'POST /order/cancel': record({ order: record({ status: text }) }),
  'POST /order/status': both(
    record({ isOrderExists: flag, orderStatus: text }),
    partial(all(text, 'orderId', 'idempotentId')),
  ),
  'GET /order/history': either(
    orders,
    both(record({ orders }), partial(all(number, 'page', 'totalPages', 'totalElements'))),
  ),
  'GET /orderinfo': record({ id: text, items: lines, orderStatus: text }),
};

/** Why a call was refused, as far as something is looked up by it. */
const REFUSALS: Record<string, Shape> = {
  'POST /bag/tally': partial({
    data: partial({
      errors: listOf(
        partial({
          ...all(text, 'reasonCode', 'productId', 'message'),
          products: listOf(partial({ productId: text, ...all(number, 'actualPrice', 'requestedPrice') }, 'productId')),
        }),
      ),
    }),
  }),
};

function shapeFor({ method = 'GET', url }: ApiRequest, shapes: Record<string, Shape>): Shape | undefined {
  const asked = `${method} ${url}`.split('/');
  const route = Object.keys(shapes).find((name) => {
    const segments = name.split('/');
    return (
      segments.length === asked.length && segments.every((segment, at) => segment === '*' || segment === asked[at])
    );
  });
  return route === undefined ? undefined : shapes[route];
}

/** Gives an answer in the app's form, or `undefined` if it can't be read. One that has no shape is given as it is. */
export function inExpectedShape(request: ApiRequest, answer: unknown): unknown {
  const shape = shapeFor(request, SHAPES);
  if (!shape) return answer;
  const leftOut: (string | number)[] = [];
  const read = shape(answer, (entry) => leftOut.push(entry));
  if (read !== undefined && leftOut.length > 0) {
    const params = { url: loggedAddress(request.url), entries: leftOut.join() };
    void logger({ level: LogLevel.WARN, eventName: 'unreadable_entries', params });
  }
  return read;
}

/** Gives a refusal's body in the app's form, as far as it can be read. */
export const refusalInExpectedShape = (request: ApiRequest, body: unknown): unknown =>
  shapeFor(request, REFUSALS)?.(body, () => undefined) ?? body;
