import { ActionCodes, ETipType, PriceType, toAppliedOffer } from '@corvane/core';
import { aBagLine, anOffer, aState, aStore } from '@corvane/core/testing';
import {
  aChoice,
  aComboItem,
  aGroup,
  aMenu,
  aModifier,
  aSelection,
  FIXED,
  SOLD_OUT,
} from '../../../testing/menuBuilders';
import { selectInEachBrand, switchedOn } from '../../../testing/selectInEachBrand';
import { freezeClockAt, WED } from '../../../testing/storeHours';

const { Mervos, ZAQ, Nobix } = selectInEachBrand();

afterEach(() => jest.useRealTimers());

const SIX_THIRTY = '2026-06-10T18:30:00.250-05:00';
const ALEX = { isLoggedIn: true, userDetails: { customerId: 'alex', firstName: 'Alex', email: 'alex@example.com' } };
const typed = aState().bag.checkout;

describe('the price request', () => {
  test('contains a guest’s typed details and device id, and a customer’s profile', () => {
    const bag = { checkout: { ...typed, firstName: 'Kim', phoneNumber: '(555) 123-4567' } };
    const customer = aState({ bag, userData: ALEX, remoteConfig: switchedOn('newOMSMigrationFlagEnabled') });

    expect(Mervos.tally.postBody(aState({ bag }))).toMatchObject({
      phoneNumber: '5551234567',
      deviceInfo: { deviceId: expect.any(String) },
    });
    expect(Nobix.tally.postBody(customer)).toMatchObject({
      firstName: 'Alex',
      email: 'alex@example.com',
      customerId: 'alex',
    });
    expect(Nobix.tally.postBody(customer)).not.toHaveProperty('deviceInfo');
    expect(Nobix.tally.postBody(aState({ userData: ALEX }))).not.toHaveProperty('customerId');
    expect(ZAQ.tally.postBody(customer)).not.toHaveProperty('customerId');
  });

  test.each([
    ['as soon as possible', 'ASAP', undefined],
    ['a scheduled time', SIX_THIRTY, '2026-06-10T23:30:00Z'],
  ])('for %s', (_, fulfillmentTime, instant) => {
    freezeClockAt(`${WED} 12:00`);
    for (const remoteConfig of [{}, switchedOn('showFutureOrder')]) {
      const body = Mervos.tally.postBody(aState({ checkout: { fulfillmentTime }, remoteConfig }));

      expect([body.isAsap, body.requestedDateTime]).toEqual([!instant, instant]);
    }
  });

  test('for a delivery contains the address; Nobix adds the restaurant’s position', () => {
    const deliveryAddress = {
      addressLine1: '77 W Madison',
      businessName: 'Acme',
      city: 'Chicago',
      state: 'Illinois',
      stateCode: 'IL',
      zipCode: '60602',
      lat: 1,
      lng: 2,
    };
    const store = aStore({ contactDetails: { latitude: 41, longitude: -87 } });
    const state = aState({ userData: { deliveryAddress, store } });
    const sent = {
      line1: '77 W Madison',
      businessName: 'Acme',
      city: 'Chicago',
      countryCode: '',
      stateProvinceCode: 'IL',
      postalCode: '60602',
    };

    expect(Mervos.tally.postBody(state)).toMatchObject({ fulfillmentType: 'DELIVERY', instructions: [''] });
    expect(Mervos.tally.postBody(state).deliveryAddress).toEqual(sent);
    expect(Nobix.tally.postBody(state).deliveryAddress).toEqual({ ...sent, coordinates: { lat: 41, lon: -87 } });
  });

  test('lets ZAQ’s back end choose between a promo code and the deals', () => {
    const bag = { appliedDiscounts: [toAppliedOffer(anOffer())] };
    const withCode = aState({ bag: { ...bag, appliedPromoCode: anOffer({ id: 'code' }) } });
    const provided = { discountType: 'PROVIDED', discountDetails: [{ type: 'OFFER_CODE', code: 'my-offer' }] };

    expect(ZAQ.tally.postBody(aState({ bag })).discounts).toEqual(provided);
    expect(ZAQ.tally.postBody(withCode).discounts).toEqual({ discountType: 'BEST_OFFER' });
    expect(Mervos.tally.postBody(withCode).discounts).toEqual(provided);
  });

  describe('contains the food', () => {
    const modifiers = [
      aGroup('toppings', [aModifier('cheese', { defaultQuantity: 1 })]),
      aGroup('sauces', [aModifier('sauce')]),
    ];
    const burger = { defaultPrice: 5, modifiers };
    const menu = { products: aMenu({ burger, combo: 9, cheese: 1, sauce: SOLD_OUT }) };
    const toppings = (price: number) => aSelection('toppings', aChoice('cheese', { price }));
    const sauces = aSelection('sauces', 'sauce');
    const modifierGroups = [...toppings(1), ...sauces];
    const items = [
      aBagLine({ price: 3, priceType: PriceType.HAPPY_HOUR, modifierGroups }),
      aBagLine({ lineItemId: 201, productId: 'combo', childItems: [aComboItem('burger', { modifierGroups })] }),
    ];
    const state = aState({ menu, bag: { items } });

    test.each([
      ['for Mervos without sold-out modifiers, default ones for free', Mervos, toppings(0), [3, PriceType.HAPPY_HOUR]],
      ['for ZAQ without sold-out modifiers', ZAQ, toppings(1), [3, PriceType.HAPPY_HOUR]],
      ['for Nobix at menu prices, default modifiers for free', Nobix, [...toppings(0), ...sauces], [5, undefined]],
    ])('%s', (_, select, groups, price) => {
      const [single, combo] = select.tally.postBody(state).products;

      expect([single?.price, single?.priceType]).toEqual(price);
      expect([single?.modifierGroups, combo?.childItems?.[0]?.modifierGroups]).toEqual([groups, groups]);
    });
  });
});

test('Nobix’s kitchen is told "No ice", but not if the customer has undone it', () => {
  const noIce = aModifier('no-ice', { actionCodes: [ActionCodes.NO] });
  const cola = { modifiers: [aGroup('comes-with', [aModifier('ice', { modifierItems: [noIce] })])] };
  const items = [1, 0].map((quantity, position) =>
    aBagLine({
      lineItemId: position,
      productId: 'cola',
      modifierGroups: aSelection('comes-with', aChoice('no-ice', { price: 0, quantity })),
    }),
  );
  const { products } = Nobix.tally.postBody(aState({ menu: { products: aMenu({ cola }) }, bag: { items } }));
  expect(products.map(({ modifierGroups }) => modifierGroups)).toEqual([items[0]?.modifierGroups, []]);
});

test('an order can’t be placed if a fixed part of a dish has sold out', () => {
  const burger = { modifiers: [aGroup('toppings', [aModifier('relish', FIXED)])] };
  const menu = { products: aMenu({ burger, relish: SOLD_OUT }) };
  expect(ZAQ.order.unorderableProductIds(aState({ menu, bag: { items: [aBagLine()] } }))).toEqual(['relish']);
});

test('the payment sheet shows the total with the tip, and no rows that wouldn’t add up to it', () => {
  const tip = { id: 'tip', amount: 1, type: ETipType.fixed };
  const items = [{ lineItemId: 101, productId: 'burger', price: 5, quantity: 2 }];
  const state = aState({
    tally: { original: { idempotentId: 'priced', total: 7.7, items, tips: [tip] } },
    userData: { store: aStore({ isTippingAccepted: true }) },
    checkout: { tips: { selected: tip } },
  });

  expect(Mervos.tally.applePayOrderDetails(state)).toEqual({
    id: 'priced',
    displayItems: [],
    total: { label: 'MERVOS', amount: { value: '8.70', currency: 'USD' } },
  });
});
