import { byId, each, type FieldFilter, keepIfTrue, omitIf, only } from './forms';

const none = omitIf(0);

const hours = each(only('dayOfWeek openTime closeTime', keepIfTrue('isTwentyFourHourService')));
const store = only(
  'storeId displayName facilityStatus storeTimezone orderLimits isTippingAccepted locationServices legalSodiumWarning',
  keepIfTrue('orderAheadAvailable isDeliveryEnabled payInStore isPayInStoreOnlyAvailable'),
  {
    contactDetails: only('addressLine1 addressLine2 city state zip phone latitude longitude referencePoint distance'),
    locationHours: hours,
    services: each(only('serviceType effectiveDateRange isTippingEnabled isFulFillment isActive', { hours })),
    exceptions: each(only('temporaryCloseDate reOpenDate')),
    features: only(keepIfTrue('hasStall hasPatioSeats hasDriveThrough hasMobileExpress hasCarryout')),
    deliveryProviders: each(only('name url')),
    additionalFeatures: only('MaxOrderTotalAmount storeService', keepIfTrue('isOffline isGoLocation'), {
      prepTime: none,
    }),
    metadata: only(keepIfTrue('locationDiscountDown')),
  },
);

// `eachItem` and `eachGroup` need each other, so call them inside functions, which run after both are defined.
const modifierGroups: FieldFilter = (value) => eachGroup(value);
const modifierItems: FieldFilter = (value) => eachItem(value);
const eachItem = each(
  only('modifierProductId price defaultQuantity minQuantity maxQuantity actionCodes', {
    modifierItems,
    modifiers: modifierGroups,
  }),
);
const eachGroup = each(
  only('productGroupId modifierGroupType minQuantity maxQuantity', { freeQuantity: none, modifierItems }),
);

const choice = only('id price isSelectedByDefault metadata');

/** A combo's choice is a product, or a group with the product's sizes. */
const choiceOrGroup: FieldFilter = (value, at = 0) => {
  const { id, products, comboSection } = Object(value);
  if (!products) return choice(value);
  // Real servers may send a group's id as `groupId` or as `id`, so alternate between the two.
  return { [at % 2 ? 'id' : 'groupId']: id, comboSection, products: each(choice)(products) };
};

const product = only(
  'id displayName defaultPrice size metadata validityIntervals',
  'categoryIds upgradeProducts relatedProducts optionProducts condiments heatIndex heatIndexName',
  keepIfTrue('isAvailable hasChildItems makeItAMeal withoutAnything'),
  {
    promoPrice: none,
    isSaleable: omitIf(true),
    childProducts: each(only('defaultProductId displayName', { products: each(choiceOrGroup) })),
    modifiers: modifierGroups,
    nutritionData: only('calories nutritionalFacts allergicInformation ingredientStatement'),
    tags: only('PRODUCT ITEM_TYPE'),
    relatedItems: only('reg onSide extra'),
  },
);

const products = each(only('id', { isVisible: omitIf(true) }));
const categories = each(
  only(
    'id categoryName categoryIdList parentCategoryId isAvailable validityIntervals',
    keepIfTrue('hasNestedCategories isNestedCategory'),
    { products, subcategories: each(only('name', { products })), metadata: only('DEFAULT_REASON') },
  ),
);

const offers = each(
  only(
    'id userOfferId code name type status redemptionType posDiscountId priceInPoints endDateTime redemptionDate',
    'promoCode points excludeEligSpend checkRestrictions',
    keepIfTrue('isLocked autoDiscount isCheckLevel isRedeemableInStore isRedeemableOnline'),
    keepIfTrue('isRedeemableInstoreLocation isRedeemableInStoreOnly isRedeemableOnlineOnly'),
    {
      applicability: only(
        'eligibleIds buyIds getIds buyCount getCount price percent maxRecurrence isIncludesAll getRestrictions',
      ),
      locationRestrictions: only('isAllLocations locations exclusion'),
      redemptionTimeRanges: each(only('weekday startTime endTime')),
    },
  ),
);

const names = byId(only('name'));
const menu = {
  products: byId(product),
  categories,
  topPicks: categories,
  productGroups: names,
  itemGroups: names,
  sizeGroups: byId(only('name sequence')),
  productSizeIcons: byId(only('iconUrl')),
  badges: each(only('itemIds itemType startDate endDate textColor backgroundColor')),
  autoDiscounts: offers,
};

const lines: FieldFilter = (value) => eachLine(value);
const eachLine = each(
  only('lineItemId productId description price quantity priceType modifierGroups', { childItems: lines }),
);
const fees = each(only('type amount'));
const tip = only('id amount currency text type');
const storeLocation = only('locationId');

const order = only(
  'orderId customerId orderStatus displayStatus created total subTotal tax currencyCode sellingChannel',
  'deliveryAddress pickupTimeType instructions',
  keepIfTrue('isMBDP'),
  {
    items: lines,
    fees,
    fulfillment: only('fulfillmentType pickupTime deliveryTrackingURL', {
      timeRange: only('startTime'),
      pickup: only('pickupTime locationId'),
      storeLocation,
    }),
    appliedTips: only('driverTip serverTip'),
  },
);
const orders = each(order);

const certificates = each(
  only(
    'id code certificateNumber number userOfferId status points priceInPoints title name imageUrl terms',
    'expirationDateTime displayExpirationDate',
  ),
);
const loyaltyProfile = only('pointsBalance', {
  tierInformation: only({
    tierStatus: only('code name progressSpend thresholdSpend'),
    nextTier: only('name thresholdSpend'),
  }),
  tierConfiguration: only({ tiers: each(only('code name')) }),
});

/** These filters remove the fields that real servers may omit. In a route, "*" matches one part of the path. */
export const RESPONSE_FILTERS: Record<string, FieldFilter> = {
  'GET /appVersion': only('UPDATE_REQUIRED'),
  // The home screen needs the banner for its sign-in button, and checkout needs the pickup options.
  'GET /contentful/get-mobile-content-data': only('homeMainBanner pickupOptions'),

  'GET /stores': only({ locations: each(store), metadata: only('pageNumber isLastPage totalElements') }),
  'GET /stores/*/details': store,
  'POST /stores/location/search': each(store),

  'GET /menu/products': only('modifierGroups infoBanner caloriesLegal externalId', menu, {
    mappedCategories: only(menu),
  }),
  'GET /menu/images': byId(only('image')),
  'GET /menu/unavailableMenuItems': only({ itemUnavailabilityList: each(only('itemId')) }),

  'GET /retrieveCustomerinfo': only('customerId firstName lastName email createdDate', {
    phones: each(only('number isPreferred')),
  }),
  'GET /wallet/cards': only({
    cards: each(
      only(
        'token nickname cardType maskedCardNumber expiryMonth expiryYear postalCode nameOnCard',
        keepIfTrue('preferred'),
      ),
    ),
    giftCards: each(only('number nickname balance')),
  }),

  'GET /customer/account/rewards': only('totalCount', { offers, certificates }),
  'POST /guest/rewards': only('totalCount', { autoDiscounts: offers }),
  'POST /customer/rewards/apply': only({ offers }),
  'GET /customer/account/loyalty': loyaltyProfile,
  'GET /customer/account/rewards/loyaltyProfile': loyaltyProfile,

  'POST /bag/tally': only('idempotentId total subTotal tax sellingChannel currencyCode driverTip serverTip', {
    items: lines,
    fees,
    discounts: each(
      only('code type amount name', { applied: only('success'), appliedItems: each(only('menuItemId')) }),
    ),
    tips: each(tip),
    preselectedTip: tip,
    maxTip: only('amount currency'),
    fulfillment: only('fulfillmentType pickupTime', { storeLocation }),
  }),
  'GET /order/*/timeslots': byId(only('times')),
  'GET /order/next-available-timeslot': only('time'),

  'POST /order/submit': order,
  // Omit the amounts and dishes, because the app uses those from `POST /bag/tally`.
  'POST /order/submit-v4': only('orderId orderStatus', { fulfillment: only({ timeRange: only('startTime') }) }),
  'POST /order/status': only('orderStatus orderId idempotentId', keepIfTrue('isOrderExists')),
  'GET /order/history': (value) => orders(value) ?? only('page totalPages totalElements', { orders })(value),
  'GET /orderinfo': only('id orderStatus', { items: lines }),
  'POST /order/cancel': only(),
  'POST /visit/checkin': only(),
};
