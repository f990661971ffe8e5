/*
 * Builds the body of an order request from the app's state, and lists the orders that the customer
 * can check in for. Small selectors each prepare one part of the request, such as the tip, the
 * instructions or the time, and `orderBody` merges them. Whether the order is a delivery and which
 * brand the app is built for decide most of the branches. Values that depend on the clock are
 * derived anew each minute, because the state alone wouldn't show that they are out of date.
 */
import {
  coreSelect,
  derive,
  deriveEachMinute,
  EInstructionType,
  EOrderOption,
  isEmptyRecord,
  type OrderSubmitRequest,
  type OrderTips,
  type RootState,
  type StoreInfo,
  type TallyResponse,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANDS_WITH_PICKUP_OPTIONS } from '../../config/features/checkout';
import { BRANDS_WITH_ASAP_TIME_FROM_PRICING } from '../../config/features/hours';
import { BRANDS_WITH_GO_LOCATION } from '../../config/features/requests';
import { storeWorkingScheduleHelperNobix } from '../../utils/hours/orderAheadStatusLine';
import { getAsapISOTimeString } from '../../utils/hours/timeSlots';
import { joinDropOffInstructions } from '../../utils/orders/dropOffInstructions';
import { canCheckIn, defaultPickupOptionOf, isDueAroundNow, orderIdOf } from '../../utils/orders/orderFacts';
import { isAsapSelected, selectedOptionForDelivery, selectedOptionForPickUp } from './checkout';
import { createOrderPayments } from './orderPayments';
import {
  chosenDateTime,
  commonRequestFields,
  customerContact,
  customerIdForRequest,
  deliveryAddressForRequest,
} from './requestParts';
import { orderedProducts } from './tallyProducts';
import { wantsEmails } from './user';

const { bag, order, payment, tally, user } = coreSelect;

/**
 * `arrivals` can be undefined, hence the default. An order with an entry there has already been
 * checked in offline and must not be offered again.
 */
export const ordersToCheckIn = deriveEachMinute([order.list, order.checkedInOffline], (all, arrivals = {}) =>
  all.filter((listed) => canCheckIn(listed) && isDueAroundNow(listed) && !Object.hasOwn(arrivals, orderIdOf(listed))),
);

const hasAddress = (state: RootState) => !isEmptyRecord(user.deliveryAddress(state));

/** For example, how the order is picked up. With a delivery address, requests contain `dropOffInstructions` instead. */
export function orderBodyInstructions(state: RootState): string[] {
  if (user.orderOption(state) !== EOrderOption.PICKUP) return bag.instructions(state);
  // The customer's choice comes before the restaurant's default. `DEFAULT` ensures that the lookup
  // below has a type in any case.
  const pickupOptionType =
    selectedOptionForPickUp(state) ?? defaultPickupOptionOf(user.store(state)) ?? EInstructionType.DEFAULT;
  const ofOption = order.getInstructionsBasedOnPickUpOptionAndInstructionType({ pickupOptionType })(state);
  // The order of these checks matters: an empty list must fall through, so that the customer still
  // gets the more general instructions.
  if (isBrandIn(BRANDS_WITH_PICKUP_OPTIONS) && ofOption.length > 0) return ofOption;
  if (isBrandIn(BRANDS_WITH_GO_LOCATION)) return order.pickUpInstructionsBasedOnGoLocationFlag(state);
  return bag.instructions(state);
}

const dropOffInstructions = derive([selectedOptionForDelivery, bag.customDropOffInstruction], (option, typed) =>
  joinDropOffInstructions([option, typed]),
);

/**
 * Chooses by the address and not by the order option, and runs only the chosen selector.
 */
const instructions = (state: RootState) => (hasAddress(state) ? dropOffInstructions : orderBodyInstructions)(state);

/** For some orders, this time comes from the price response. For others, the app calculates it. */
export function getAsapDateTime(option: EOrderOption, { fulfillment }: Partial<TallyResponse>, store?: StoreInfo) {
  const isDelivery = option === EOrderOption.DELIVERY;
  // The result is undefined as long as there is no price response with a `fulfillment`.
  if (isBrandIn(BRANDS_WITH_ASAP_TIME_FROM_PRICING) || (isBrandIn(BRAND_IDS.Nobix) && isDelivery))
    return fulfillment?.pickupTime;
  // Only Nobix withholds the time while the restaurant takes no orders. Other brands get a
  // calculated time even then.
  const takesOrders = !isBrandIn(BRAND_IDS.Nobix) || storeWorkingScheduleHelperNobix({ store }).isOrderAvailable;
  return takesOrders ? getAsapISOTimeString(store) : undefined;
}

/**
 * The inputs must stay in the order of the parameters of `getAsapDateTime`.
 */
const presentAsapInstant = deriveEachMinute([user.orderOption, tally.tallyOriginal, user.store], getAsapDateTime);

const requestedDateTime = (state: RootState) => (isAsapSelected(state) ? presentAsapInstant : chosenDateTime)(state);

/**
 * The request contains at most one of the two fields, and neither if the amount is 0 or missing.
 */
const tip = derive([tally.chargedTip, user.orderOption], (amount, option): OrderTips => {
  if (!amount) return {};
  return option === EOrderOption.DELIVERY ? { driverTip: amount } : { serverTip: amount };
});

/**
 * A guest can only agree at checkout. For a logged-in customer, the account's setting is enough.
 */
const wantsMarketingEmails = (state: RootState) =>
  bag.checkout(state).signup || (user.isLoggedIn(state) && wantsEmails(state));

const recipient = derive(
  [wantsMarketingEmails, customerIdForRequest, deliveryAddressForRequest],
  (marketingSignup, customerId, address) => {
    // Takes `businessName` out of the address. Without an address, `deliveryAddress` is an empty
    // object here, so the spread below checks `address` instead.
    const { businessName: _, ...deliveryAddress } = address ?? {};
    return {
      // Only tests read this value. `createApprovedOrder` replaces it before an order is sent.
      marketingSignup,
      ...(customerId && isBrandIn(BRAND_IDS.Nobix) && { customerId }),
      ...(address && { deliveryAddress }),
    };
  },
);

/**
 * Here too, the order of the inputs is that of the function's parameters.
 */
const payments = derive([payment.data, tally.totalAmount, customerContact], createOrderPayments);

/** The app only uses `orderData`, because `createOrderBody` creates new `payments` when the order is sent. */
export const orderBody = derive(
  [
    commonRequestFields,
    orderedProducts,
    instructions,
    order.appliedDiscountsForOrder,
    recipient,
    tip,
    requestedDateTime,
    payments,
  ],
  (head, products, instructions, discounts, recipient, tip, requestedDateTime, payments): OrderSubmitRequest => ({
    orderData: {
      ...head,
      products,
      instructions,
      ...(discounts && { discounts }),
      ...recipient,
      ...tip,
      ...(requestedDateTime && { requestedDateTime }),
    },
    payments,
  }),
);
