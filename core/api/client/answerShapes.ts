import { LogLevel } from '../../log/LogLevel';
import { logger } from '../../log/logger';
import { checkedGiftCard, formSession, giftCardBalance, profile, savedCards, savedGiftCards } from './accountShapes';
import { loggedAddress } from './address';
import {
  alertBanner,
  assembledContent,
  guestRewards,
  promoCards,
  serviceDetails,
  sodiumWarnings,
} from './contentShapes';
import { favoriteItem, favoriteItems } from './favoriteShapes';
import { menu } from './menuShapes';
import { bill, currencySign, discount, lines, order, orders, storeLocation, timeSlots, tipFields } from './orderShapes';
import type { ApiRequest } from './request';
import { certificatesOfCatalog, loyaltyProfile, offers, pointsActivity, rewards } from './rewardShapes';
import {
  all,
  alone,
  both,
  either,
  filled,
  flag,
  listOf,
  mapOf,
  nothing,
  number,
  positive,
  recordOf,
  type Shape,
  shownText,
  text,
  texts,
  time,
  unified,
  wholeRecord,
} from './shape';
import { deliveryCheck, store } from './storeShapes';

const FAVORITES = '/customer/account/preferences/favorite';
const REWARDS = '/customer/account/rewards';

/**
 * The answers that get stored, that a start depends on, or of which something is compared or added up, as far as their readers
 * rely on them. "*" is an id. The first route that fits counts.
 */
const SHAPES: Record<string, Shape> = {
  'GET /appVersion': recordOf({
    UPDATE_REQUIRED: flag,
    appLink: text,
    config: both(
      // Most are switches.
      mapOf(either(flag, (value) => value)),
      recordOf({
        ...all(number, 'minReloadAmount', 'configurationRefreshFrequency'),
        ...all(number, 'unavailableMenuServiceFrequency', 'menuRefreshFrequency'),
        maxReloadAmount: positive,
        suggestReloadAmountOptions: mapOf(number),
        ...all(text, 'disablePromoCode', 'disableJoinNowBanner', 'deliveryMobileUrl'),
        // An order carries them back, so they stay as they are.
        pickUpInstructions: listOf(
          recordOf({ ...all(text, 'instruction', 'type', 'serviceType'), isGo: flag }, 'instruction'),
        ),
      }),
    ),
  }),
  'GET /contentful/get-mobile-content-data': assembledContent,
  'GET /contentful/location-promo-info': promoCards,
  'GET /contentful/location-service-details': either(nothing, serviceDetails),
  'GET /contentful/alert-banner-data': alertBanner,
  'GET /contentful/get-promotion-banner': recordOf({ text }),
  'GET /contentful/get-sodium-warning': either(nothing, sodiumWarnings),
  'GET /guestRewardsScreenContent': either(nothing, guestRewards),

  'GET /stores': unified(
    // Some servers leave out an empty list.
    (page) => (page.metadata ? { ...page, locations: page.locations ?? [] } : page),
    recordOf({ locations: listOf(store), metadata: recordOf(all(number, 'pageNumber', 'totalElements')) }, 'locations'),
  ),
  'GET /stores/*/details': store,
  'POST /stores/location/search': listOf(store),
  ...all(deliveryCheck, 'GET /delivery-location', 'POST /delivery-location'),

  'GET /menu/products': menu,
  'POST /clearCache': either(nothing, wholeRecord({ cachesToClear: texts })),
  'GET /menu/beer/location/*': either(
    nothing,
    wholeRecord({ beersByType: mapOf(wholeRecord({ items: listOf(wholeRecord({ name: shownText })) })) }),
  ),
  'GET /menu/images': mapOf(recordOf({ image: text })),
  'GET /menu/unavailableMenuItems': either(
    nothing,
    wholeRecord({ itemUnavailabilityList: listOf(wholeRecord({ itemId: text })) }),
  ),

  'GET /retrieveCustomerinfo': profile,
  'GET /customer/account/survey': wholeRecord({
    id: text,
    questions: listOf(
      recordOf({ id: text, text: shownText, answers: listOf(recordOf({ id: text, text: shownText })) }, 'answers'),
    ),
    replies: listOf(recordOf({ ...all(text, 'id', 'questionId'), ...all(shownText, 'text', 'questionText') })),
  }),
  'GET /wallet/cards': either(
    wholeRecord({ cards: savedCards, giftCards: savedGiftCards }),
    alone('cards', savedCards),
  ),
  ...all(checkedGiftCard, 'POST /gift-card/prepaid', 'POST /gift-card/balance'),
  'POST /gift-card/reload': recordOf({ response: recordOf({ balance: giftCardBalance }) }),
  ...all(formSession, 'POST /payment', 'POST /wallet/init'),

  // Without a body, the last favorite has been removed.
  [`GET ${FAVORITES}/items`]: either(nothing, favoriteItems),
  ...all(favoriteItem, `POST ${FAVORITES}/item`, `DELETE ${FAVORITES}/item`),
  [`GET ${FAVORITES}/locations`]: either(nothing, wholeRecord({ locations: listOf(wholeRecord({ id: text })) })),
  'POST /recommendation': recordOf({ ...all(text, 'correlationId', 'recommendationId'), recommendedItems: texts }),

  [`GET ${REWARDS}`]: rewards,
  [`GET ${REWARDS}/catalog`]: either(
    nothing,
    wholeRecord({
      certificatesByCategory: mapOf(
        recordOf({ description: shownText, certificates: certificatesOfCatalog }, 'certificates'),
      ),
    }),
  ),
  'POST /guest/rewards': wholeRecord({ autoDiscounts: offers }),
  'POST /customer/rewards/apply': wholeRecord({ offers: filled(offers) }, 'offers'),
  [`POST ${REWARDS}/qrcode`]: wholeRecord(
    { ...all(text, 'offerCode', 'offerCustomCode'), expirationDateTime: time },
    'expirationDateTime',
  ),
  [`POST ${REWARDS}/*`]: recordOf(all(text, 'certificateNumber', 'rewardCode')),
  'POST /customer/activities/claimpoints': recordOf({ pointsInfo: recordOf({ balanceAmount: number }) }),
  'GET /customer/account/loyalty': loyaltyProfile,
  [`GET ${REWARDS}/loyaltyProfile`]: loyaltyProfile,
  'GET /customer/account/loyalty/pointsactivity': pointsActivity,

  'POST /customer/account/discount': discount,
  'POST /guest/discount': discount,
  'POST /bag/tally': both(
    bill,
    recordOf(
      {
        tips: listOf(recordOf(tipFields, 'id')),
        preselectedTip: recordOf(tipFields),
        maxTip: recordOf({ amount: number, currency: currencySign }),
        fulfillment: recordOf({ pickupTime: time, storeLocation }),
      },
      'total',
    ),
  ),
  'GET /order/*/timeslots': timeSlots,
  'GET /order/next-available-timeslot': either(nothing, wholeRecord({ time })),
  // The order's status settles what an unreadable answer leaves open.
  ...all(order, 'POST /order/submit', 'POST /order/submit-v4'),
  'POST /order/cancel': wholeRecord({ order: wholeRecord({ status: text }) }),
  'POST /order/status': both(
    wholeRecord({ isOrderExists: flag, orderStatus: text }),
    recordOf(all(text, 'orderId', 'idempotentId')),
  ),
  'GET /order/history': either(
    orders,
    both(wholeRecord({ orders }), recordOf(all(number, 'page', 'totalPages', 'totalElements'))),
  ),
  'GET /orderinfo': wholeRecord({ id: text, items: lines, orderStatus: text }),
};

/** Why a call was refused, as far as something is looked up by it. */
const REFUSALS: Record<string, Shape> = {
  'POST /bag/tally': recordOf({
    data: recordOf({
      errors: listOf(
        recordOf({
          ...all(text, 'reasonCode', 'productId', 'message'),
          products: listOf(recordOf({ productId: text, ...all(number, 'actualPrice', 'requestedPrice') }, 'productId')),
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
