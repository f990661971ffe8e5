import {
  type AppliedOffer,
  coreSelect,
  derive,
  ECurrencyCodes,
  ETallyDiscountType,
  getDecisionsKey,
  getPriceInputs,
  getSeenPriceState,
  isDeepEqual,
  type RootState,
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
import { isAsapSelected, usesTimeSlots } from './checkout';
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

/** The body of `postTally`, the request for the order's price. */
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

/** False if something that affects the price has changed since the latest price request. */
const isAboutPresentOrder = derive(
  [(state) => tally.data(state).priceInputs, postBody, user.customerId, checkout.pricingTime],
  (asked, body, customerId, earliest) => isDeepEqual(asked, getPriceInputs(body, customerId, earliest)),
);

/** Also checks whether every dish can be ordered. */
export const hasCurrentPrice = (state: RootState) =>
  !!tally.data(state).isSettled &&
  !tally.data(state).error &&
  tally.hasTotal(state) &&
  isAboutPresentOrder(state) &&
  unorderableProductIds(state).length === 0 &&
  productIdsNotServedAtOrderTime(state).length === 0;

/** If the total has changed, the customer must be told before they can pay. */
export const isPayable = (state: RootState) => hasCurrentPrice(state) && !tally.hasUnannouncedTotal(state);

/** If this key changes, the payment page closes, so that the customer can check the order. */
export const decisionsKey = derive([postBody, user.customerId, soldOutExtraNames], (body, customerId, leftOut) =>
  [customerId, getDecisionsKey(body), ...leftOut].join(),
);

/** True if the customer has seen a price for this restaurant, time and number of items: see `getDecisionsKey`. */
export const hasSeenPrice = (state: RootState) =>
  getSeenPriceState(tally.data(state)).seenPrice?.decisions === getDecisionsKey(postBody(state));

/** For an ASAP order, a busy kitchen can need more than the usual preparation time. */
export function minutesUntilReady(state: RootState): number {
  const promisedTime = isAsapSelected(state) && hasSeenPrice(state) ? tally.promisedTime(state) : undefined;
  const promisedMinutes = Math.floor((Date.parse(promisedTime ?? '') - Date.now()) / 60_000) || 0;
  return Math.max(user.storePreparationTime(state), promisedMinutes);
}

/** The bag's deal, if the back end grants no discount for it. The order is then placed without the deal. */
export function dealWithoutDiscount(state: RootState): AppliedOffer | undefined {
  const [deal] = bag.appliedDiscounts(state);
  if (!deal || !tally.hasTotal(state) || !hasSeenPrice(state)) return undefined;
  const promoCode = bag.appliedPromoCode(state);
  if (promoCode?.id === deal.id && isPointsOrCertificateCode(promoCode)) return undefined;
  const isGranted = tally.offersDiscountsExtended(state).some(({ code }) => code === deal.userOfferId);
  return isGranted ? undefined : deal;
}

/** Before a price request is sent, it waits for data that can change the order, such as the time slots. */
const isAboutToAsk = (state: RootState) => !!tally.data(state).requestId && !tally.data(state).priceInputs;

/** True while the price request waits for the restaurant's time slots. */
export const isWaitingForTimes = (state: RootState): boolean =>
  // A guest's promo code is checked at the same time, and may be what takes long.
  isAboutToAsk(state) && usesTimeSlots(state) && !bag.appliedPromoCode(state)?.isOfGuest;

export function needsPrice(state: RootState): boolean {
  return (
    bag.itemsWithValidity(state).length > 0 &&
    !!user.storeId(state) &&
    !isAboutToAsk(state) &&
    // Without this check, a failing request would be repeated endlessly.
    !isAboutPresentOrder(state) &&
    // The back end would reject an order with a dish that isn't served at the order's time.
    productIdsNotServedAtOrderTime(state).length === 0
  );
}

/** `PhoneWalletButton` replaces the total with the amount to pay, because gift cards may cover the rest. */
export const applePayOrderDetails = derive([tally.idempotentId, tally.totalAmount], (id, total) => ({
  id,
  // Because of taxes or gift cards, the prices of the dishes may not add up to the total.
  displayItems: [],
  total: { label: BuildConfig.BRAND_ID, amount: { value: roundPriceToString(total), currency: ECurrencyCodes.USD } },
}));
