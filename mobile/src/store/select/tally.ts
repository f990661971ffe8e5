import {
  type AppliedOffer,
  coreSelect,
  derive,
  ECurrencyCodes,
  ETallyDiscountType,
  getDecisionsKey,
  getPriceInputs,
  isDeepEqual,
  type RootState,
  rememberSeenPrice,
  roundPriceToString,
  type TallyRequest,
  type TallyRequestDiscounts,
} from '@corvane/core';
import { deviceInfo } from '@corvane/platform';
import { BuildConfig } from '../../config/BuildConfig';
import { isBrandIn } from '../../config/brand';
import {
  BRANDS_WITH_CUSTOMER_ID_TALLY_BODY,
  BRANDS_WITH_EXTENDED_DISCOUNT_PAYLOAD_FOR_TALLY,
} from '../../config/features/requests';
import { isPointsOrCertificateCode } from '../../utils/offers/isPointsOrCertificateCode';
import { productIdsNotServedAtOrderTime } from './bagAvailability';
import { requestsBestOffer } from './bagOffers';
import { extendedAppliedDiscountsForTally } from './extendedDiscounts';
import { chosenDateTime, commonRequestFields, customerIdForRequest, deliveryAddressForRequest } from './requestParts';
import { soldOutExtraNames, tallyProducts, unorderableProductIds } from './tallyProducts';

const { bag, checkout, tally, user } = coreSelect;
const { correlationId } = coreSelect.suggestedSell;

const BEST_OFFER: TallyRequestDiscounts = { discountType: ETallyDiscountType.BEST_OFFER };

function discounts(state: RootState): TallyRequestDiscounts | undefined {
  if (requestsBestOffer(state)) return BEST_OFFER;
  if (isBrandIn(BRANDS_WITH_EXTENDED_DISCOUNT_PAYLOAD_FOR_TALLY)) return extendedAppliedDiscountsForTally(state);
  return bag.appliedDiscountsForTally(state);
}

const sender = derive([user.isLoggedIn, customerIdForRequest], (isLoggedIn, customerId) => ({
  ...(!isLoggedIn && { deviceInfo: { deviceId: deviceInfo.uniqueId() } }),
  ...(customerId && isBrandIn(BRANDS_WITH_CUSTOMER_ID_TALLY_BODY) && { customerId }),
}));

/** The body of the price request. */
export const postBody = derive(
  [
    commonRequestFields,
    correlationId,
    tallyProducts,
    bag.instructions,
    discounts,
    chosenDateTime,
    sender,
    deliveryAddressForRequest,
  ],
  (head, udpCorrelationId, products, instructions, discounts, chosen, sender, deliveryAddress): TallyRequest => ({
    ...head,
    udpCorrelationId,
    products,
    instructions,
    ...(discounts && { discounts }),
    ...(!head.isAsap && { requestedDateTime: chosen }),
    ...sender,
    ...(deliveryAddress && { deliveryAddress }),
  }),
);

/** True if the latest price request was about the order as it is now. */
const isAboutPresentOrder = derive(
  [(state) => tally.data(state).priceInputs, postBody, user.customerId, checkout.pricingTime],
  (asked, body, customerId, earliest) => isDeepEqual(asked, getPriceInputs(body, customerId, earliest)),
);

/**
 * True if the back end has sent a price for exactly this order, and everything in it is available. Only then can the
 * customer pay.
 */
export const hasCurrentPrice = (state: RootState) =>
  !!tally.data(state).isSettled &&
  !tally.data(state).error &&
  tally.hasTotal(state) &&
  isAboutPresentOrder(state) &&
  unorderableProductIds(state).length === 0 &&
  productIdsNotServedAtOrderTime(state).length === 0;

/**
 * True if the customer can pay the price that they see. If the total has changed, the app must first tell them the new
 * one.
 */
export const isPayable = (state: RootState) => hasCurrentPrice(state) && !tally.hasUnannouncedTotal(state);

/**
 * A string of what the customer has decided about the order, and of the extras that have sold out. While it stays the
 * same, a new price needs no decision by the customer.
 */
export const decisionsKey = derive([postBody, user.customerId, soldOutExtraNames], (body, customerId, leftOut) =>
  [customerId, getDecisionsKey(body), ...leftOut].join(),
);

/**
 * True if the customer has already seen a price, and hasn't changed the order's restaurant, time, delivery address or
 * number of items since. The price may have expired.
 */
export const hasSeenPrice = (state: RootState) =>
  rememberSeenPrice(tally.data(state)).seenPrice?.decisions === getDecisionsKey(postBody(state));

/** Returns the deal in the bag for which the back end grants no discount. The order is then placed without the deal. */
export function dealWithoutDiscount(state: RootState): AppliedOffer | undefined {
  const [deal] = bag.appliedDiscounts(state);
  if (!deal || !tally.hasTotal(state) || !hasSeenPrice(state)) return undefined;
  const promoCode = bag.appliedPromoCode(state);
  if (promoCode?.id === deal.id && isPointsOrCertificateCode(promoCode)) return undefined;
  const isGranted = tally.offersDiscountsExtended(state).some(({ code }) => code === deal.userOfferId);
  return isGranted ? undefined : deal;
}

/**
 * True if a new price must be requested. Each change of the order causes one request, which isn't repeated if it fails.
 * There is no request while a dish isn't served at the order's time, because the back end would reject it.
 */
export function needsPrice(state: RootState): boolean {
  const { requestId, priceInputs } = tally.data(state);
  const isAboutToAsk = !!requestId && !priceInputs;
  return (
    bag.itemsWithValidity(state).length > 0 &&
    !!user.storeId(state) &&
    !isAboutToAsk &&
    !isAboutPresentOrder(state) &&
    productIdsNotServedAtOrderTime(state).length === 0
  );
}

/**
 * The total for the payment sheet, without single lines. Lines would have to add up to the charged amount, but a gift
 * card may pay a part of the order.
 */
export const applePayOrderDetails = derive([tally.idempotentId, tally.totalAmount], (id, total) => ({
  id,
  displayItems: [],
  total: { label: BuildConfig.BRAND_ID, amount: { value: roundPriceToString(total), currency: ECurrencyCodes.USD } },
}));
