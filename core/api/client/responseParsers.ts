import { LogLevel } from '../../log/LogLevel';
import { logger } from '../../log/logger';
import {
  formSessionParser,
  giftCardBalanceParser,
  giftCardCheckParser,
  profileParser,
  savedCardsParser,
  savedGiftCardsParser,
} from './accountParsers';
import {
  alertBannerParser,
  assembledContentParser,
  guestRewardsParser,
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
  allOf,
  anyOf,
  boolean,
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

/**
 * The answers that get stored, that a start depends on, or of which something is compared or added up, as far as their readers
 * rely on them. "*" is an id. The first route that fits counts.
 */
const SHAPES: Record<string, Parser> = {
  'GET /appVersion': recordOf({
    UPDATE_REQUIRED: boolean,
    appLink: string,
    config: allOf(
      // Most are switches.
      mapOf(anyOf(boolean, (value) => value)),
      recordOf({
        ...fieldsOfType(number, 'minReloadAmount', 'configurationRefreshFrequency'),
        ...fieldsOfType(number, 'unavailableMenuServiceFrequency', 'menuRefreshFrequency'),
        maxReloadAmount: positiveNumber,
        suggestReloadAmountOptions: mapOf(number),
        ...fieldsOfType(string, 'disablePromoCode', 'disableJoinNowBanner', 'deliveryMobileUrl'),
        // An order carries them back, so they stay as they are.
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
  'GET /guestRewardsScreenContent': anyOf(emptyBody, guestRewardsParser),

  'GET /stores': preprocess(
    // Some servers leave out an empty list.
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
  ...fieldsOfType(giftCardCheckParser, 'POST /gift-card/prepaid', 'POST /gift-card/balance'),
  'POST /gift-card/reload': recordOf({ response: recordOf({ balance: giftCardBalanceParser }) }),
  ...fieldsOfType(formSessionParser, 'POST /payment', 'POST /wallet/init'),

  // Without a body, the last favorite has been removed.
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
  [`POST ${REWARDS}/*`]: recordOf(fieldsOfType(string, 'certificateNumber', 'rewardCode')),
  'POST /customer/activities/claimpoints': recordOf({ pointsInfo: recordOf({ balanceAmount: number }) }),
  'GET /customer/account/loyalty': loyaltyProfileParser,
  [`GET ${REWARDS}/loyaltyProfile`]: loyaltyProfileParser,
  'GET /customer/account/loyalty/pointsactivity': pointsActivityParser,

  'POST /customer/account/discount': discountParser,
  'POST /guest/discount': discountParser,
  'POST /bag/tally': allOf(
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
  // The order's status settles what an unreadable answer leaves open.
  ...fieldsOfType(orderParser, 'POST /order/submit', 'POST /order/submit-v4'),
  'POST /order/cancel': strictRecord({ order: strictRecord({ status: string }) }),
  'POST /order/status': allOf(
    strictRecord({ isOrderExists: boolean, orderStatus: string }),
    recordOf(fieldsOfType(string, 'orderId', 'idempotentId')),
  ),
  'GET /order/history': anyOf(
    ordersParser,
    allOf(
      strictRecord({ orders: ordersParser }),
      recordOf(fieldsOfType(number, 'page', 'totalPages', 'totalElements')),
    ),
  ),
  'GET /orderinfo': strictRecord({ id: string, items: linesParser, orderStatus: string }),
};

/** Why a call was refused, as far as something is looked up by it. */
const REFUSALS: Record<string, Parser> = {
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

function shapeFor({ method = 'GET', url }: ApiRequest, shapes: Record<string, Parser>): Parser | undefined {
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
export function parseResponseBody(request: ApiRequest, answer: unknown): unknown {
  const shape = shapeFor(request, SHAPES);
  if (!shape) return answer;
  const leftOut: (string | number)[] = [];
  const read = shape(answer, (entry) => leftOut.push(entry));
  if (read !== undefined && leftOut.length > 0) {
    const params = { url: urlForLog(request.url), entries: leftOut.join() };
    void logger({ level: LogLevel.WARN, eventName: 'unreadable_entries', params });
  }
  return read;
}

/** Gives a refusal's body in the app's form, as far as it can be read. */
export const parseErrorBody = (request: ApiRequest, body: unknown): unknown =>
  shapeFor(request, REFUSALS)?.(body, () => undefined) ?? body;
