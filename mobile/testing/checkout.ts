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

/** Dishes of each brand that need no choices. */
export const BURGER = { Mervos: 'hearth-classic', ZAQ: 'rookie-burger', Nobix: 'cruiser-burger' };

export const SIDE = { Mervos: 'corkscrew-fries-medium', ZAQ: 'pretzel-bats', Nobix: 'soft-pretzel' };

export const SUBMIT = 'POST /order/submit';
export const STATUS = 'POST /order/status';

/** So long does a payment ask for an order whose answer has not come. */
export const STATUS_PATIENCE_MS = 30_000;

const GUEST = { firstName: 'Kim', lastName: 'Lee', email: 'kim@example.com', phoneNumber: '(312) 555-0199' };

export function typeGuestDetails({ dispatch, slices }: App) {
  for (const name of ['firstName', 'lastName', 'email', 'phoneNumber'] as const) {
    dispatch(slices.bag.actions.checkoutInputChange({ name, value: GUEST[name] }));
  }
}

/** Types a promo code, as in the bag's field. */
export async function applyPromoCode({ dispatch, endpoints, read, select, settled }: App, promocode: string) {
  const sender = { customerTimezone: 'America/Chicago', deviceInfo: { deviceId: 'phone' } };
  const location = { id: read(select.user.storeId) };
  await dispatch(endpoints.applyPromoCode.initiate({ ...sender, location, promocode })).unwrap();
  await settled();
}

/** Types a gift card for the order that is about to be paid. */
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

/** Picks 77 W Madison, Chicago, from the suggestions and confirms it, or the street typed over it. */
export async function confirmAddress({ dispatch, endpoints, settled }: App, typedStreet?: string) {
  const suggestions = await dispatch(endpoints.getSearchedPlaceSuggestions.initiate('77 W Madison')).unwrap();
  const placeId = suggestions.predictions?.[0]?.place_id ?? '';
  const place = await dispatch(endpoints.getPlaceLocationDetails.initiate({ placeId })).unwrap();
  const { streetNumber, street, city, state, zipCode } = place;
  const address = { addressLine1: typedStreet ?? `${streetNumber} ${street}`, city, state, zipCode };
  await dispatch(endpoints.validateDeliveryLocationDetails.initiate({ placeId, address }, { forceRefetch: true }));
  await settled();
}

/** Asks for the price as the checkout screen does. Gives the call's `data` or `error`. */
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

/** Approves the order as it stands, as the press on a pay button does, and starts this payment of it. */
export function pay({ dispatch }: App, start: () => unknown) {
  const { submit } = jest.requireActual<typeof import('../src/screens/checkout/payments/order/submit')>(
    '../src/screens/checkout/payments/order/submit',
  );
  void dispatch(
    submit(
      async () => !!(await start()),
      () => undefined,
    ),
  );
}

/** One of Alex's cards, charged as Nobix does it. */
export function pressPayByCard(app: App, token = 'card-everyday', timestamp = 1) {
  const card = { token, cardType: 'VISA', maskedCardNumber: '1111', expiryMonth: 12, expiryYear: 2030 };
  pay(app, () => app.dispatch(initiatePostOrderWithSavedCreditCard({ card, timestamp })));
}

export const pressPayInStore = (app: App, timestamp = 1) =>
  pay(app, () => app.dispatch(payAtLocation({ paymentType: EPaymentType.PAY_AT_LOCATION, timestamp })));

/** The order call as the paying screens see it, once it has ended. */
export async function orderOutcome({ endpoints, getState, settled }: App) {
  await settled();
  return endpoints.postOrder.select({ requestId: undefined, fixedCacheKey: EPostOrderFixedCacheKey.DEFAULT })(
    getState(),
  );
}

type Payment = { pay?: (app: App) => unknown; meanwhile?: (app: App) => unknown };

/**
 * Prices what is in the bag and pays; neither the order nor the question for it is answered. `arrives` tells whether the
 * order was placed.
 */
export async function payWithoutAnswer(app: App, arrives: boolean, { pay = pressPayByCard, meanwhile }: Payment = {}) {
  await priceBag(app);
  app.sandbox.faults.add(SUBMIT, { breakOff: arrives ? 'after' : 'before' });
  app.sandbox.faults.add(STATUS, { breakOff: 'before', times: 99 });
  const stopAsking = holdTimers('Timeout', STATUS_PATIENCE_MS);
  pay(app);
  await app.until(() => app.sandbox.requests(STATUS).length);
  await meanwhile?.(app);
  await stopAsking();
  expect(await orderOutcome(app)).toMatchObject({ error: { status: 'FETCH_ERROR' } });
  app.sandbox.faults.clear();
  jest.restoreAllMocks();
}

/** Prices what is in the bag and pays by card. Gives the placed order. */
export async function placeOrder(app: App) {
  await priceBag(app);
  pressPayByCard(app);
  const { data, error } = await orderOutcome(app);
  if (!data) throw new Error(`No order was placed: ${JSON.stringify(error)}`);
  return data;
}

/** The parameters of the analytics events of that name, oldest first. */
export const eventsNamed = (name: string) =>
  callsTo('analytics', 'logEvent').flatMap(([sent, params]) => (sent === name ? [params] : []));

/** The dish or the ingredient sells out, or is there again, and the app's next poll hears of it. */
export async function sellOut(
  { dispatch, endpoints, read, sandbox, select }: App,
  productId: string,
  isAvailable = false,
) {
  sandbox.catalog.changeProduct(productId, { isAvailable });
  const question = { locationId: read(select.user.storeId) };
  await dispatch(endpoints.getUnavailableMenuItems.initiate(question, { forceRefetch: true, subscribe: false }));
}
