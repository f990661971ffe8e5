import {
  EPaymentType,
  EPostOrderFixedCacheKey,
  EPostTallyCacheKey,
  initiatePostOrderWithSavedCreditCard,
  payAtLocation,
} from '@corvane/core';
import { callsTo } from '@corvane/platform/testing';
import { holdTimers } from './clock';
import type { App } from './startApp';

/** Can be ordered without any choices. */
export const BURGER = { Mervos: 'hearth-classic', ZAQ: 'rookie-burger', Nobix: 'cruiser-burger' };

export const SIDE = { Mervos: 'corkscrew-fries-medium', ZAQ: 'pretzel-bats', Nobix: 'soft-pretzel' };

/** The whole route is "POST /order/submit-v4", but the sandbox's functions also accept the beginning of a route. */
export const ORDER_SUBMIT_ROUTE = 'POST /order/submit';
/** Asks whether an order was placed. */
export const ORDER_STATUS_ROUTE = 'POST /order/status';

/** After this time, the app tells the customer that the order's outcome is unknown. */
export const STATUS_POLLING_TIMEOUT_MS = 30_000;

const GUEST = { firstName: 'Kim', lastName: 'Lee', email: 'kim@example.com', phoneNumber: '(312) 555-0199' };

export function typeGuestDetails({ dispatch, slices }: Pick<App, 'dispatch' | 'slices'>) {
  for (const name of ['firstName', 'lastName', 'email', 'phoneNumber'] as const) {
    dispatch(slices.bag.actions.checkoutInputChange({ name, value: GUEST[name] }));
  }
}

/** Also adds the offer to the bag's discounts, which isn't realistic for ZAQ. There, the app only stores the code. */
export async function applyPromoCode({ dispatch, endpoints, read, select, settled }: App, promocode: string) {
  const sender = { customerTimezone: 'America/Chicago', deviceInfo: { deviceId: 'phone' } };
  const location = { id: read(select.user.storeId) };
  await dispatch(endpoints.applyPromoCode.initiate({ ...sender, location, promocode })).unwrap();
  await settled();
}

/** Requests the card's balance. The app applies the card as soon as this request succeeds. */
export async function applyGiftCard({ brand, dispatch, endpoints, read, sandbox, select }: App, number: string) {
  if (brand === 'Nobix') {
    return dispatch(endpoints.postRetrieveGiftCardPrepaidBalance.initiate({ number, pin: '1234' })).unwrap();
  }
  const { sessionKey, paymentKeys, maskedCardNumber } = sandbox.gateway.enterCard(number);
  const body = { sessionKey, paymentKey: paymentKeys[0], fulfillmentType: read(select.user.orderOption) };
  const retrieveBalanceRequest = { locationId: read(select.user.storeId), body };
  const card = { retrieveBalanceRequest, sessionKey, paymentKeys, maskedCardNumber };
  return dispatch(endpoints.postRetrieveGiftCardBalance.initiate(card)).unwrap();
}

/** Enters 77 W Madison, Chicago. `typedStreet` replaces the street and its number. */
export async function confirmAddress({ dispatch, endpoints, settled }: App, typedStreet?: string) {
  const suggestions = await dispatch(endpoints.getSearchedPlaceSuggestions.initiate('77 W Madison')).unwrap();
  const placeId = suggestions.predictions?.[0]?.place_id ?? '';
  const place = await dispatch(endpoints.getPlaceLocationDetails.initiate({ placeId })).unwrap();
  const { streetNumber, street, city, state, zipCode } = place;
  const address = { addressLine1: typedStreet ?? `${streetNumber} ${street}`, city, state, zipCode };
  await dispatch(endpoints.validateDeliveryLocationDetails.initiate({ placeId, address }, { forceRefetch: true }));
  await settled();
}

/** Requests the price as the checkout screen does. Resolves with the call's `data` or `error`. */
export async function priceBag({ brand, dispatch, endpoints, read, select, settled }: App) {
  await settled();
  const args = {
    shouldFilterDiscountsBySuccess: brand === 'Nobix',
    timeSlotsEnabled: read(select.checkout.usesTimeSlots),
    nextAvailableTimeslotEnabled: brand === 'ZAQ' && !read(select.user.deliveryAddressString),
  };
  const outcome = await dispatch(endpoints.postTally.initiate(args, { fixedCacheKey: EPostTallyCacheKey.DEFAULT }));
  await settled();
  return outcome;
}

/** `sendOrder` dispatches the action that sends the order. To wait for the order, call `orderOutcome` afterwards. */
export function pay({ dispatch }: App, sendOrder: () => unknown) {
  const { runPayment } = jest.requireActual<typeof import('../src/screens/checkout/payments/order/runPayment')>(
    '../src/screens/checkout/payments/order/runPayment',
  );
  // `runPayment` first saves a copy of the order, and the app sends only this copy.
  void dispatch(
    runPayment(
      async () => !!(await sendOrder()),
      () => undefined,
    ),
  );
}

/** Doesn't wait for the order (see `orderOutcome`), and doesn't ask for the card's security code. */
export function pressPayByCard(app: App, token = 'card-everyday', timestamp = 1) {
  const card = { token, cardType: 'VISA', maskedCardNumber: '1111', expiryMonth: 12, expiryYear: 2030 };
  pay(app, () => app.dispatch(initiatePostOrderWithSavedCreditCard({ card, timestamp })));
}

/** Dispatches the pay button's action, so tests needn't render the button. To wait, call `orderOutcome`. */
export const pressPayInStore = (app: App, timestamp = 1) =>
  pay(app, () => app.dispatch(payAtLocation({ paymentType: EPaymentType.PAY_AT_LOCATION, timestamp })));

/** Waits for the order. Resolves with the placed order as `data`, or with the reason for the failure as `error`. */
export async function orderOutcome({ endpoints, getState, settled }: App) {
  await settled();
  return endpoints.postOrder.select({ requestId: undefined, fixedCacheKey: EPostOrderFixedCacheKey.DEFAULT })(
    getState(),
  );
}

type Payment = { pay?: (app: App) => unknown; meanwhile?: (app: App) => unknown };

/** The app gets no response. If `arrives` is true, the back end receives and places the order. */
export async function payWithoutAnswer(app: App, arrives: boolean, { pay = pressPayByCard, meanwhile }: Payment = {}) {
  await priceBag(app);
  app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { breakOff: arrives ? 'after' : 'before' });
  app.sandbox.faults.add(ORDER_STATUS_ROUTE, { breakOff: 'before', times: 99 });
  const stopAsking = holdTimers('Timeout', STATUS_POLLING_TIMEOUT_MS);
  pay(app);
  await app.until(() => app.sandbox.requests(ORDER_STATUS_ROUTE).length);
  await meanwhile?.(app);
  await stopAsking();
  expect(await orderOutcome(app)).toMatchObject({ error: { status: 'FETCH_ERROR' } });
  app.sandbox.faults.clear();
  jest.restoreAllMocks();
}

/** Pays by card, and resolves with the placed order. */
export async function placeOrder(app: App) {
  await priceBag(app);
  pressPayByCard(app);
  const { data, error } = await orderOutcome(app);
  if (!data) throw new Error(`No order was placed: ${JSON.stringify(error)}`);
  return data;
}

/** The parameters of all analytics events with this name, oldest first. */
export const eventsNamed = (name: string) =>
  callsTo('analytics', 'logEvent').flatMap(([sent, params]) => (sent === name ? [params] : []));

/** Also updates the app's list of sold-out products. `sellOut(app, id, true)` makes the product available again. */
export async function sellOut(
  { dispatch, endpoints, read, sandbox, select }: App,
  productId: string,
  isAvailable = false,
) {
  sandbox.catalog.changeProduct(productId, { isAvailable });
  const request = { locationId: read(select.user.storeId) };
  await dispatch(endpoints.getUnavailableMenuItems.initiate(request, { forceRefetch: true, subscribe: false }));
}
