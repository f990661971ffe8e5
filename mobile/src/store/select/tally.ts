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

/** The body of the pricing call. */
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

/** Whether the latest pricing call has asked about what the customer would order now. */
const isAboutPresentOrder = derive(
  [(state) => tally.data(state).priceInputs, postBody, user.customerId, checkout.pricingTime],
  (asked, body, customerId, earliest) => isDeepEqual(asked, getPriceInputs(body, customerId, earliest)),
);

/** Only then may anything be paid: a price belongs to the order that it was asked for, and to food that is there. */
export const hasCurrentPrice = (state: RootState) =>
  !!tally.data(state).isSettled &&
  !tally.data(state).error &&
  tally.hasTotal(state) &&
  isAboutPresentOrder(state) &&
  unorderableProductIds(state).length === 0 &&
  productIdsNotServedAtOrderTime(state).length === 0;

/** Whether the customer can pay what they see. Of a new total they have to hear first. */
export const isPayable = (state: RootState) => hasCurrentPrice(state) && !tally.hasUnannouncedTotal(state);

/**
 * By whom and how the order is wanted, and what has to be left out of it. While this stays the same, a new price needs
 * nothing of the customer.
 */
export const decisionsKey = derive([postBody, user.customerId, soldOutExtraNames], (body, customerId, leftOut) =>
  [customerId, getDecisionsKey(body), ...leftOut].join(),
);

/** Whether the customer has seen a price for what they still want. It may have run out with the time. */
export const hasSeenPrice = (state: RootState) =>
  rememberSeenPrice(tally.data(state)).seenPrice?.decisions === getDecisionsKey(postBody(state));

/** The deal in the bag for which the back end takes nothing off. The order then goes without it. */
export function dealWithoutDiscount(state: RootState): AppliedOffer | undefined {
  const [deal] = bag.appliedDiscounts(state);
  if (!deal || !tally.hasTotal(state) || !hasSeenPrice(state)) return undefined;
  const promoCode = bag.appliedPromoCode(state);
  if (promoCode?.id === deal.id && isPointsOrCertificateCode(promoCode)) return undefined;
  const isGranted = tally.offersDiscountsExtended(state).some(({ code }) => code === deal.userOfferId);
  return isGranted ? undefined : deal;
}

/**
 * Each change asks for one pricing call. However that ends, it is not repeated until something else changes. What is not
 * served at the order's time would be refused like something that has sold out.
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
 * The priced bag as the payment sheet shows it: its total alone. Rows would have to add up to what is charged, which may
 * be only what a gift card has left over, or a card's reload.
 */
export const applePayOrderDetails = derive([tally.idempotentId, tally.totalAmount], (id, total) => ({
  id,
  displayItems: [],
  total: { label: BuildConfig.BRAND_ID, amount: { value: roundPriceToString(total), currency: ECurrencyCodes.USD } },
}));
