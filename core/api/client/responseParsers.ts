import { LogLevel } from '../../log/LogLevel';
import { logger } from '../../log/logger';
import { isRecord } from '../../rules/values/isRecord';
import {
  formSessionParser,
  giftCardBalanceParser,
  giftCardBalanceResponseParser,
  profileParser,
  savedCardsParser,
  savedGiftCardsParser,
} from './accountParsers';
import {
  alertBannerParser,
  assembledContentParser,
  guestRewardsPageParser,
  promoCardsParser,
  serviceDetailsParser,
  sodiumWarningsParser,
} from './contentParsers';
import { favoriteItemParser, favoriteItemsParser } from './favoriteParsers';
import { menuParser } from './menuParsers';
import {
  billParser,
  currencySign,
  discountParser,
  linesParser,
  orderParser,
  ordersParser,
  storeLocationParser,
  timeSlotsParser,
  tipFields,
} from './orderParsers';
import {
  anyOf,
  boolean,
  chainParsers,
  dateOrTime,
  displayString,
  emptyBody,
  fieldsOfType,
  listOf,
  mapOf,
  nonEmptyList,
  number,
  type Parser,
  positiveNumber,
  preprocess,
  recordOf,
  strictRecord,
  string,
  strings,
  wrapInField,
} from './parsers';
import type { ApiRequest } from './request';
import {
  catalogCertificatesParser,
  loyaltyProfileParser,
  offersParser,
  pointsActivityParser,
  rewardsParser,
} from './rewardParsers';
import { deliveryCheckParser, storeParser } from './storeParsers';
import { urlForLog } from './urls';

const FAVORITES = '/customer/account/preferences/favorite';
const REWARDS = '/customer/account/rewards';

/** By route. A response without a parser isn't checked, so add a parser if wrong data could do harm. */
const RESPONSE_PARSERS: Record<string, Parser> = {
  'GET /appVersion': recordOf({
    UPDATE_REQUIRED: boolean,
    appLink: string,
    config: chainParsers(
      // Some flags may come as the strings "true" and "false". Other settings stay unchanged.
      mapOf(anyOf(boolean, (value) => value)),
      recordOf({
        ...fieldsOfType(number, 'minReloadAmount', 'configurationRefreshFrequency'),
        ...fieldsOfType(number, 'unavailableMenuServiceFrequency', 'menuRefreshFrequency'),
        maxReloadAmount: positiveNumber,
        suggestReloadAmountOptions: mapOf(number),
        ...fieldsOfType(string, 'disablePromoCode', 'disableJoinNowBanner', 'deliveryMobileUrl'),
        // Don't use `displayString`, because orders must contain these instructions with their HTML.
        pickUpInstructions: listOf(
          recordOf({ ...fieldsOfType(string, 'instruction', 'type', 'serviceType'), isGo: boolean }, 'instruction'),
        ),
      }),
    ),
  }),
  'GET /contentful/get-mobile-content-data': assembledContentParser,
  'GET /contentful/location-promo-info': promoCardsParser,
  'GET /contentful/location-service-details': anyOf(emptyBody, serviceDetailsParser),
  'GET /contentful/alert-banner-data': alertBannerParser,
  'GET /contentful/get-promotion-banner': recordOf({ text: string }),
  'GET /contentful/get-sodium-warning': anyOf(emptyBody, sodiumWarningsParser),
  'GET /guestRewardsScreenContent': anyOf(emptyBody, guestRewardsPageParser),

  'GET /stores': preprocess(
    // Some servers omit `locations` if they find no restaurants.
    (page) => (page.metadata ? { ...page, locations: page.locations ?? [] } : page),
    recordOf(
      { locations: listOf(storeParser), metadata: recordOf(fieldsOfType(number, 'pageNumber', 'totalElements')) },
      'locations',
    ),
  ),
  'GET /stores/*/details': storeParser,
  'POST /stores/location/search': listOf(storeParser),
  ...fieldsOfType(deliveryCheckParser, 'GET /delivery-location', 'POST /delivery-location'),

  'GET /menu/products': menuParser,
  'POST /clearCache': anyOf(emptyBody, strictRecord({ cachesToClear: strings })),
  'GET /menu/beer/location/*': anyOf(
    emptyBody,
    strictRecord({ beersByType: mapOf(strictRecord({ items: listOf(strictRecord({ name: displayString })) })) }),
  ),
  'GET /menu/images': mapOf(recordOf({ image: string })),
  'GET /menu/unavailableMenuItems': anyOf(
    emptyBody,
    strictRecord({ itemUnavailabilityList: listOf(strictRecord({ itemId: string })) }),
  ),

  'GET /retrieveCustomerinfo': profileParser,
  'GET /customer/account/survey': strictRecord({
    id: string,
    questions: listOf(
      recordOf(
        { id: string, text: displayString, answers: listOf(recordOf({ id: string, text: displayString })) },
        'answers',
      ),
    ),
    replies: listOf(
      recordOf({ ...fieldsOfType(string, 'id', 'questionId'), ...fieldsOfType(displayString, 'text', 'questionText') }),
    ),
  }),
  'GET /wallet/cards': anyOf(
    strictRecord({ cards: savedCardsParser, giftCards: savedGiftCardsParser }),
    wrapInField('cards', savedCardsParser),
  ),
  ...fieldsOfType(giftCardBalanceResponseParser, 'POST /gift-card/prepaid', 'POST /gift-card/balance'),
  'POST /gift-card/reload': recordOf({ response: recordOf({ balance: giftCardBalanceParser }) }),
  ...fieldsOfType(formSessionParser, 'POST /payment', 'POST /wallet/init'),

  // The body can be empty if the customer has no favorites.
  [`GET ${FAVORITES}/items`]: anyOf(emptyBody, favoriteItemsParser),
  ...fieldsOfType(favoriteItemParser, `POST ${FAVORITES}/item`, `DELETE ${FAVORITES}/item`),
  [`GET ${FAVORITES}/locations`]: anyOf(emptyBody, strictRecord({ locations: listOf(strictRecord({ id: string })) })),
  'POST /recommendation': recordOf({
    ...fieldsOfType(string, 'correlationId', 'recommendationId'),
    recommendedItems: strings,
  }),

  [`GET ${REWARDS}`]: rewardsParser,
  [`GET ${REWARDS}/catalog`]: anyOf(
    emptyBody,
    strictRecord({
      certificatesByCategory: mapOf(
        recordOf({ description: displayString, certificates: catalogCertificatesParser }, 'certificates'),
      ),
    }),
  ),
  'POST /guest/rewards': strictRecord({ autoDiscounts: offersParser }),
  'POST /customer/rewards/apply': strictRecord({ offers: nonEmptyList(offersParser) }, 'offers'),
  [`POST ${REWARDS}/qrcode`]: strictRecord(
    { ...fieldsOfType(string, 'offerCode', 'offerCustomCode'), expirationDateTime: dateOrTime },
    'expirationDateTime',
  ),
  // Keep this route below the one with `qrcode`, because the first matching route is used.
  [`POST ${REWARDS}/*`]: recordOf(fieldsOfType(string, 'certificateNumber', 'rewardCode')),
  'POST /customer/activities/claimpoints': recordOf({ pointsInfo: recordOf({ balanceAmount: number }) }),
  'GET /customer/account/loyalty': loyaltyProfileParser,
  [`GET ${REWARDS}/loyaltyProfile`]: loyaltyProfileParser,
  'GET /customer/account/loyalty/pointsactivity': pointsActivityParser,

  'POST /customer/account/discount': discountParser,
  'POST /guest/discount': discountParser,
  'POST /bag/tally': chainParsers(
    billParser,
    recordOf(
      {
        tips: listOf(recordOf(tipFields, 'id')),
        preselectedTip: recordOf(tipFields),
        maxTip: recordOf({ amount: number, currency: currencySign }),
        fulfillment: recordOf({ pickupTime: dateOrTime, storeLocation: storeLocationParser }),
      },
      'total',
    ),
  ),
  'GET /order/*/timeslots': timeSlotsParser,
  'GET /order/next-available-timeslot': anyOf(emptyBody, strictRecord({ time: dateOrTime })),
  // If this response can't be parsed, the app asks the back end whether the order was placed.
  ...fieldsOfType(orderParser, 'POST /order/submit', 'POST /order/submit-v4'),
  'POST /order/cancel': strictRecord({ order: strictRecord({ status: string }) }),
  'POST /order/status': chainParsers(
    strictRecord({ isOrderExists: boolean, orderStatus: string }),
    recordOf(fieldsOfType(string, 'orderId', 'idempotentId')),
  ),
  'GET /order/history': anyOf(
    ordersParser,
    chainParsers(
      strictRecord({ orders: ordersParser }),
      recordOf(fieldsOfType(number, 'page', 'totalPages', 'totalElements')),
    ),
  ),
  'GET /orderinfo': strictRecord({ id: string, items: linesParser, orderStatus: string }),
};

const ERROR_PARSERS: Record<string, Parser> = {
  'POST /bag/tally': recordOf({
    data: recordOf({
      errors: listOf(
        recordOf({
          ...fieldsOfType(string, 'reasonCode', 'productId', 'message'),
          products: listOf(
            recordOf({ productId: string, ...fieldsOfType(number, 'actualPrice', 'requestedPrice') }, 'productId'),
          ),
        }),
      ),
    }),
  }),
};

/** In a route, "*" stands for one part of the path, such as an id. */
function findParser({ method = 'GET', url }: ApiRequest, parsers: Record<string, Parser>): Parser | undefined {
  const requested = `${method} ${url}`.split('/');
  const route = Object.keys(parsers).find((name) => {
    const segments = name.split('/');
    return (
      segments.length === requested.length &&
      segments.every((segment, at) => segment === '*' || segment === requested[at])
    );
  });
  return route === undefined ? undefined : parsers[route];
}

/** Returns `undefined` if the body can't be parsed. */
export function parseResponseBody(request: ApiRequest, body: unknown): unknown {
  const parse = findParser(request, RESPONSE_PARSERS);
  if (!parse) return body;
  const omitted: (string | number)[] = [];
  const parsed = parse(body, (entry) => omitted.push(entry));
  if (parsed !== undefined && omitted.length > 0) {
    const params = { url: urlForLog(request.url), entries: omitted.join() };
    void logger({ level: LogLevel.WARN, eventName: 'unreadable_entries', params });
  }
  return parsed;
}

/** Returns the body unchanged if it can't be parsed. */
export function parseErrorBody(request: ApiRequest, body: unknown): unknown {
  const parsed = findParser(request, ERROR_PARSERS)?.(body, () => undefined) ?? body;
  // With this code, the message is for developers. Without it, customers read the app's own text.
  return isRecord(parsed) && parsed.code === 'INVALID_REQUEST' ? { ...parsed, message: undefined } : parsed;
}
