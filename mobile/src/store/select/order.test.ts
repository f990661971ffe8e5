/*
 * Checks the request body that the order selectors build from a state: its payments, tip,
 * instructions and hand-over time, and the analytics data made from it. Each test passes its
 * changes to `aState`, runs the selectors of a brand and compares the part in question. The brand
 * matters as much as the state, so two of the tables name it in a column. Tests that depend on the
 * present time freeze the clock before they build the state, and `afterEach` restores the real
 * one.
 */
import { EPaymentType, EPickUpOptions, ETipType, type StoreService } from '@corvane/core';
import { aState, aStore, type StateChanges } from '@corvane/core/testing';
import { selectInEachBrand, selectOf } from '../../../testing/selectInEachBrand';
import { aStoreOpen, freezeClockAt, fromChicagoTime, WED } from '../../../testing/storeHours';
import { purchaseOrderData } from '../../analytics/events/purchase';

const brands = selectInEachBrand();
const { Mervos, ZAQ, Nobix } = brands;
const { APPLE, GOOGLE, PAY_AT_LOCATION } = EPaymentType;

/**
 * Changes spread parts of this state, so that a replaced object keeps the default fields that a
 * test doesn't name.
 */
const first = aState();
/**
 * A non-empty address is enough to make an order a delivery. `businessName` is here to show that
 * requests leave it out.
 */
const deliveryAddress = { addressLine1: '77 W Madison', businessName: 'Acme', city: 'Chicago', state: 'Illinois' };
const aTip = (amount: number) => ({ id: 'tip', amount, type: ETipType.fixed });
const tipOf = (amount: number) => ({ selected: aTip(amount) });

/**
 * The keys make the card usable, because `byCard` returns nothing without them. The token makes it
 * a saved card.
 */
const card = { cardPaymentData: { ...first.payment.cardPaymentData, paymentKeys: ['key'], cardToken: 'saved' } };
/**
 * Each gift card has two keys, so a test can tell that the request contains the second one, `b`.
 */
const giftCardsOf = (...balances: number[]) => ({
  giftCardData: {
    ...first.payment.giftCardData,
    giftCards: balances.map((balanceValue) => ({
      balanceValue,
      maskedCardNumber: '0005',
      pin: '1234',
      sessionKey: 'session',
      paymentKeys: ['a', 'b'],
    })),
  },
});

afterEach(() => jest.useRealTimers());

describe('the payments', () => {
  // Only the keys are set here. The type `GOOGLE_PAY` that a test expects comes from the default
  // state.
  const keyedWallet = { nativePaymentData: { ...first.payment.nativePaymentData, paymentKeys: ['wallet'] } };
  // `Raw` is JSON inside a string, so a test can also pass text that can't be parsed.
  const googlePay = (Raw: string) => ({
    nativePaymentDataFiserv: { paymentType: GOOGLE, googlePayInfo: { data: 'signed' }, attributes: { Raw } },
  });
  // The bag contains a name because a card without a name of its own is sent with the customer's,
  // `Kim Lee`.
  const paymentsOf = (select: typeof Mervos, payment: StateChanges['payment'], total = 10.3) => {
    const bag = { checkout: { ...first.bag.checkout, firstName: 'Kim', lastName: 'Lee' } };
    return select.order.orderBody(aState({ bag, payment, tally: { original: { total } } })).payments;
  };

  // The last column lists type and amount in the order of the request. With a total of 10.3, gift
  // cards of 5 and 0.1 leave 5.2 for the card, while a gift card of 25 is charged only 10.3.
  test.each<[string, keyof typeof brands, StateChanges['payment'], string[]]>([
    ['a saved card is a wallet payment', 'Mervos', card, ['WALLET 10.3']],
    ['but not for Nobix', 'Nobix', card, ['CARD 10.3']],
    ['nor is a typed card', 'Mervos', { cardPaymentData: { ...card.cardPaymentData, cardToken: '' } }, ['CARD 10.3']],
    [
      'gift cards pay first',
      'Mervos',
      { ...card, ...giftCardsOf(5, 0.1) },
      ['GIFT_CARD 5', 'GIFT_CARD 0.1', 'WALLET 5.2'],
    ],
    ['and alone when they suffice', 'Nobix', { ...card, ...googlePay('{}'), ...giftCardsOf(25) }, ['GIFT_CARD 10.3']],
    ['a wallet’s keys leave nothing for the card', 'Mervos', { ...card, ...keyedWallet }, ['GOOGLE_PAY 10.3']],
    [
      'nor does its token',
      'Nobix',
      { ...card, ...googlePay('{}'), ...giftCardsOf(5) },
      ['GIFT_CARD 5', 'GOOGLE_PAY 5.3'],
    ],
    [
      'paying at the restaurant charges nothing',
      'ZAQ',
      { ...card, payAtLocationData: { paymentType: PAY_AT_LOCATION } },
      ['PAY_AT_LOCATION undefined'],
    ],
  ])('%s', (_, brand, payment, expected) => {
    // Paying at the restaurant has no `details`, hence the text `undefined` in its row.
    expect(paymentsOf(brands[brand], payment).map(({ type, details }) => `${type} ${details?.amount}`)).toEqual(
      expected,
    );
  });

  test('are empty only for a free order', () => {
    expect(paymentsOf(Mervos, card, 0)).toEqual([{ type: 'NO_PAYMENT' }]);
    // Here 10.3 is still due but no method has any data, so the list is empty. A free order has an
    // entry that says so.
    expect(paymentsOf(Mervos, {})).toEqual([]);
  });

  test('describe each card as its gateway requires', () => {
    const [giftCard, saved] = paymentsOf(Mervos, { ...card, ...giftCardsOf(5) });

    expect(giftCard?.details).toEqual({ sessionKey: 'session', keys: ['b'], maskedCardNumber: '0005', amount: 5 });
    expect(saved?.details).toMatchObject({ keys: ['key'], cardToken: 'saved', cardHolderName: 'Kim Lee' });
    expect(paymentsOf(Nobix, giftCardsOf(5))[0]?.details).toEqual({
      prepaidCardNumber: '0005',
      prepaidCardPin: '1234',
      amount: 5,
    });
  });

  test('describe the card in the phone’s wallet as far as the data can be read', () => {
    // `cardDetails` is empty, so the digits must come from the end of the description, `Visa
    // 1111`.
    const info = { cardNetwork: 'VISA', cardDetails: '', billingAddress: { postalCode: '60602', name: 'Kim' } };
    const raw = JSON.stringify({ paymentMethodData: { description: 'Visa 1111', info } });
    const signed = { googlePayInfo: { data: 'signed' }, amount: 10.3 };
    // Apple Pay's attributes are plain fields, not JSON. The issuer is sent in capitals, and only
    // the last four characters of `Visa 4444` remain.
    const attributes = { cardIssuer: 'Visa', maskedCardNumber: 'Visa 4444', billingContact: { postalCode: '10001' } };
    const applePay = { nativePaymentDataFiserv: { paymentType: APPLE, applePayInfo: { data: 'signed' }, attributes } };

    expect(paymentsOf(Nobix, googlePay(raw))[0]?.details).toEqual({
      ...signed,
      cardIssuer: 'VISA',
      maskedCardNumber: '1111',
      billingPostalCode: '60602',
      cardHolderName: 'Kim',
    });
    // Unreadable JSON must not prevent the payment: the token and the amount are still there, and
    // only the description is empty.
    expect(paymentsOf(Nobix, googlePay('no JSON'))[0]?.details).toMatchObject({ ...signed, cardIssuer: '' });
    // Which wallet field is read is fixed when the module loads, so this case needs selectors for
    // iOS instead of the shared ones.
    expect(paymentsOf(selectOf('Nobix', { PLATFORM_OS: 'ios' }), applePay)[0]?.details).toEqual({
      applePayInfo: { data: 'signed' },
      amount: 10.3,
      cardIssuer: 'VISA',
      maskedCardNumber: '4444',
      billingPostalCode: '10001',
    });
  });
});

test.each([
  ['pickup', {}, 2, true, { serverTip: 2 }],
  ['delivery', deliveryAddress, 2, true, { driverTip: 2 }],
  ['nothing', {}, 0, true, {}],
  ['a store that takes none', {}, 2, false, {}],
])('the tip for %s', (_, address, amount, isTippingAccepted, expected) => {
  const userData = { deliveryAddress: address, store: aStore({ isTippingAccepted }) };
  // The price response has a tip of 1, and the customer selected another amount. The expected
  // values show that the selection counts, even if it is 0.
  const { driverTip, serverTip } = Mervos.order.orderBody(
    aState({ userData, checkout: { tips: tipOf(amount) }, tally: { original: { tips: [aTip(1)] } } }),
  ).orderData;

  // `toEqual` treats an undefined property like a missing one, so `{}` means that neither tip is
  // sent.
  expect({ driverTip, serverTip }).toEqual(expected);
});

describe('the instructions', () => {
  // The separator only appears between two texts. Without any text, the request still has one
  // empty string.
  test.each([
    ['Leave it', 'Ring twice', 'Leave it:||:Ring twice'],
    ['Leave it', '', 'Leave it'],
    [undefined, undefined, ''],
  ])(
    'of a delivery join %j and %j; the address contains no business name',
    (selectedOptionForDelivery, instructions, text) => {
      const bag = { checkout: { ...first.bag.checkout, instructions } };
      const { orderData } = ZAQ.order.orderBody(
        aState({ bag, checkout: { selectedOptionForDelivery }, userData: { deliveryAddress } }),
      );

      expect(orderData.instructions).toEqual([text]);
      // Searches the values, so the test holds whatever the request calls the field.
      expect(Object.values(orderData.deliveryAddress ?? {})).toContain('77 W Madison');
      expect(orderData.deliveryAddress).not.toHaveProperty('businessName');
    },
  );

  test('of a Nobix delivery tell where to leave the order, even if the customer hasn’t chosen', () => {
    const { orderData } = Nobix.order.orderBody(aState({ userData: { deliveryAddress } }));
    expect(orderData.instructions).toEqual(['Leave at Door']);
  });

  test('of a pickup depend on ZAQ’s kind of restaurant, or on the chosen option', () => {
    const { DRIVE_THROUGH, PATIO, STALL } = EPickUpOptions;
    const offered = [DRIVE_THROUGH, PATIO];
    const services = offered.map((serviceType) => ({ serviceType })) as unknown as StoreService[];
    // The first two entries differ by `isGo`, which decides for ZAQ. The other two belong to a
    // pickup option, which decides for Nobix.
    const pickUpInstructions = [
      { instruction: 'At the bar', isGo: false, type: 'other' },
      { instruction: 'At the counter', isGo: true, type: 'other' },
      { instruction: 'Pull into a stall', type: 'GUEST', serviceType: STALL },
      { instruction: 'Sit down outside', type: 'GUEST', serviceType: PATIO },
    ];
    // Without the second argument, the customer hasn't chosen a pickup option.
    const at = (isGoLocation: boolean, selectedOptionForPickUp?: EPickUpOptions) =>
      aState({
        applicationConfig: { config: { ...first.applicationConfig.config, pickUpInstructions } },
        userData: {
          store: aStore({
            additionalFeatures: { isGoLocation },
            features: { hasDriveThrough: true, hasPatioSeats: true },
            services,
          }),
        },
        checkout: {
          selectedOptionForPickUp,
          pickupOptions: offered.map((serviceType) => ({ serviceType, enabled: true })),
        },
      });

    // ZAQ ignores the chosen `STALL`, although there is an instruction for it.
    expect([at(false, STALL), at(true)].map(ZAQ.order.orderBodyInstructions)).toEqual([
      ['At the bar'],
      ['At the counter'],
    ]);
    expect(Nobix.order.orderBodyInstructions(at(false, PATIO))).toEqual(['Sit down outside']);
    // This restaurant doesn't offer `STALL`. The customer has chosen it at another one.
    for (const state of [at(false), at(false, STALL)]) {
      // The bag's own instructions remain. `at` doesn't change the bag, so `first` gives the
      // expected value.
      expect(Nobix.order.orderBodyInstructions(state)).toEqual(Nobix.bag.instructions(first));
    }
  });
});

// The price response promises 12:40. Where the app calculates the time itself, 12:00 plus 15
// minutes of preparation and one in reserve gives 12:16. At 23:00 the restaurant, open until
// 22:00, is closed.
test.each<[string, keyof typeof brands, string, string, object, string | undefined]>([
  ['the chosen one', 'ZAQ', '12:00', fromChicagoTime(`${WED} 18:30`), {}, '18:30'],
  ['the promised one for ZAQ', 'ZAQ', '12:00', 'ASAP', {}, '12:40'],
  ['the promised one for a Nobix delivery', 'Nobix', '12:00', 'ASAP', deliveryAddress, '12:40'],
  ['else the earliest, with a minute in reserve', 'Nobix', '12:00', 'ASAP', {}, '12:16'],
  ['and none while Nobix takes no orders', 'Nobix', '23:00', 'ASAP', {}, undefined],
])('the time of an order is %s', (_, brand, now, fulfillmentTime, address, expected) => {
  // Must come before the selectors run, because the earliest time counts from the present.
  freezeClockAt(`${WED} ${now}`);
  const state = aState({
    userData: { store: aStoreOpen('10:00-22:00', { additionalFeatures: { prepTime: 15 } }), deliveryAddress: address },
    checkout: { fulfillmentTime },
    tally: { original: { fulfillment: { pickupTime: fromChicagoTime(`${WED} 12:40`) } } },
  });
  const { requestedDateTime } = brands[brand].order.orderBody(state).orderData;

  // Compares instants, because the same one can be written with different offsets. Without a time,
  // both sides are undefined.
  expect(requestedDateTime && Date.parse(requestedDateTime)).toBe(
    expected && Date.parse(fromChicagoTime(`${WED} ${expected}`)),
  );
});

test('analytics gets an order’s hand-over time in the restaurant’s time zone, and no driver tip', () => {
  freezeClockAt(`${WED} 12:00`);
  // An empty token keeps the card from becoming a `WALLET` payment. The gift card covers 5 of the
  // 10, so both types appear in `checkout_option`, where the request's `CARD` is called
  // `CREDIT_CARD`.
  const changes = {
    payment: { cardPaymentData: { ...card.cardPaymentData, cardToken: '' }, ...giftCardsOf(5) },
    tally: { original: { total: 10, tips: [aTip(1)] } },
    checkout: { fulfillmentTime: fromChicagoTime(`${WED} 21:30`), tips: tipOf(2) },
  };
  const store = aStore({ isTippingAccepted: true });

  // Takes its input from `orderBody`, so the test also notices when the request's shape no longer
  // suits analytics.
  const dataOf = (userData: StateChanges['userData']) =>
    purchaseOrderData(Mervos.order.orderBody(aState({ ...changes, userData })));

  expect(dataOf({ store })).toEqual({
    tip: 2,
    checkout_option: 'GIFT_CARD,CREDIT_CARD',
    handoff_type: 'PICKUP',
    handoff_date: '06/10/2026',
    handoff_time: '9:30 PM',
    isAsap: false,
  });
  // The address turns the same tip of 2 into a `driverTip`, which analytics must not report as
  // `tip`.
  expect(dataOf({ store, deliveryAddress }).tip).toBeNull();
});
