/*
 * Registers three store listeners that show a partner offer over the app after an order. Two of
 * them turn an order into text attributes as soon as the action arrives, then hand these to a
 * one-second timer that polls the readiness flag and opens the overlay. The timers are kept in one
 * module-level set, and the third listener empties it at logout. Because the attributes are built
 * before the wait, later changes to the bag or the user don't alter a waiting offer.
 */
import {
  EOrderOption,
  type ListenerRegistrar,
  logoutSuccess,
  orderParseSuccess,
  type PlacedOrder,
  type PricedLine,
  type RootState,
} from '@corvane/core';
import {
  ERoktViewName,
  getIsReadyForOverlay,
  getShouldUseRoktForViewName,
  type RoktAttributes,
  roktOverlay,
  setIsReadyForOverlay,
} from '../../../analytics/rokt/roktPlacements';
import { select } from '../../select/select';

const TICK_MS = 1000;
const TICKS_BEFORE_CONFIRMATION_OFFER = 10;

const waitingTimers = new Set<ReturnType<typeof setInterval>>();

/** Waits until the order details screen is open, but not longer than `ticks` seconds. */
function showWhenReady(attributes: RoktAttributes, placement: ERoktViewName, ticks = Number.POSITIVE_INFINITY) {
  // With 10 ticks, the tenth callback brings the count to 0 and shows the offer even if the flag
  // is still false. With the default, `Infinity - 1` stays `Infinity`, so only the flag or a
  // logout ends the wait.
  let ticksLeft = ticks;
  const timer = setInterval(() => {
    ticksLeft -= 1;
    if (!getIsReadyForOverlay() && ticksLeft > 0) return;
    clearInterval(timer);
    waitingTimers.delete(timer);
    // Use up the flag, so that another waiting offer needs it to be set again.
    setIsReadyForOverlay(false);
    void roktOverlay(attributes, placement);
  }, TICK_MS);
  waitingTimers.add(timer);
}

/** The waiting offers contain the customer's data, and the next customer must not see them. */
function stopWaiting() {
  waitingTimers.forEach(clearInterval);
  waitingTimers.clear();
}

/**
 * Leaves out null and undefined, but keeps 0, false and empty text: `{ amount: 0, email: undefined
 * }` becomes `{ amount: '0' }`.
 */
const toRoktAttributes = (fields: Record<string, unknown>): RoktAttributes =>
  Object.fromEntries(Object.entries(fields).flatMap(([name, value]) => (value == null ? [] : [[name, String(value)]])));

/**
 * Without lines, `JSON.stringify(undefined)` gives undefined, so `toRoktAttributes` drops
 * `cartItems`. An empty list gives `'[]'`.
 */
const describeLines = (lines?: PricedLine[]) =>
  JSON.stringify(
    lines?.map(({ description, quantity, price }) => toRoktAttributes({ productName: description, quantity, price })),
  );

const customerTypeOf = (state: RootState) => (select.user.isLoggedIn(state) ? 'loggedin' : 'guest');

function attributesOfPlacedOrder(placed: PlacedOrder, state: RootState): RoktAttributes {
  const { order, orderData, payments, tallyOriginal } = placed;
  return toRoktAttributes({
    firstname: orderData.firstName,
    lastname: orderData.lastName,
    amount: order.total,
    cartItems: describeLines(tallyOriginal.items),
    confirmationref: order.confirmationNumber,
    customertype: customerTypeOf(state),
    email: orderData.email,
    mobile: orderData.phoneNumber,
    ordertype: orderData.fulfillmentType,
    storeId: orderData.locationId,
    billingzipcode: payments[0]?.details?.billingPostalCode,
    currency: order.currencyCode,
    paymenttype: order.multiplePayments?.[0]?.cardIssuer,
    paymentmethod: order.multiplePayments?.[0]?.paymentType,
  });
}

/** For an order that the customer has just checked in for. */
function attributesOfListedOrder(orderId: string, state: RootState): RoktAttributes {
  // A signed-in customer's order lacks the name and the phone number. For guests, neither is sent.
  const { firstName, lastName, email, phones } = select.user.userDetails(state);
  // If the order isn't in the store, the attributes that come from it alone are left out, and the
  // offer still waits to be shown.
  const order = select.order.byId(orderId)(state);
  return toRoktAttributes({
    firstname: firstName,
    lastname: lastName,
    amount: order?.total,
    cartItems: describeLines(order?.items),
    confirmationref: orderId,
    customertype: customerTypeOf(state),
    email: email || order?.email,
    mobile: phones?.[0]?.number,
    ordertype: EOrderOption.PICKUP,
    storeId: order?.storeData?.storeId,
    currency: order?.currencyCode,
    paymenttype: order?.multiplePayments?.[0]?.cardIssuer,
    paymentmethod: order?.multiplePayments?.[0]?.paymentType,
  });
}

/** Shows partner offers from Rokt after an order was placed, and after the check-in. */
export const addPostOrderForRoktListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  startListening({
    actionCreator: orderParseSuccess,
    effect({ payload }, { getState }) {
      // After a logout, `stopWaiting` has already run, so a timer started now would keep the
      // former customer's data.
      if (payload.hasSessionEnded || !getShouldUseRoktForViewName(ERoktViewName.order_confirmation)) return;
      const attributes = attributesOfPlacedOrder(payload, getState());
      showWhenReady(attributes, ERoktViewName.order_confirmation, TICKS_BEFORE_CONFIRMATION_OFFER);
    },
  });
  startListening({
    matcher: endpoints.postOrderCheckIn.matchFulfilled,
    effect({ payload: { orderId } }, { getState }) {
      if (!getShouldUseRoktForViewName(ERoktViewName.post_check_in)) return;
      showWhenReady(attributesOfListedOrder(orderId, getState()), ERoktViewName.post_check_in);
    },
  });
  startListening({ actionCreator: logoutSuccess, effect: stopWaiting });
};
