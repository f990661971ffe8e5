/*
 * Checks the amounts of an order review: the totals of a bill, the split of its discounts into a
 * promo-code row and the rest, and the fees that an offer waives. The brand is passed in each
 * time, so the build's own brand doesn't affect the results.
 */
import { ETallyDiscountProvidedType as Kind, type TallyDiscount } from '@corvane/core';
import { BRAND_IDS } from '../../config/brandIds';
import { calculateFee, getReviewTotals, splitDiscounts } from './totals';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

// The bill adds up to 10 - 2 + 1 + 1 = 10, or 13 with the tip. If `total` agrees, `subTotal`
// already holds the saving, which is added back to give 10.80. With 9.2 it stays 10.00. A negative
// saving counts as 0.
test.each([
  { brand: Mervos, total: 10, tip: 0, saving: 0.8, subTotal: '10.80', discountsApplied: 2.8 },
  { brand: Mervos, total: 13, tip: 3, saving: 0.8, subTotal: '10.80', discountsApplied: 2.8 },
  // This bill's `subTotal` isn't reduced by the saving. So the app must not add the saving back to it.
  { brand: Mervos, total: 9.2, tip: 0, saving: 0.8, subTotal: '10.00', discountsApplied: 2.8 },
  { brand: Mervos, total: 10, tip: 0, saving: -0.5, subTotal: '10.00', discountsApplied: 2 },
  { brand: Nobix, total: 10, tip: 0, saving: 0.8, subTotal: '10.00', discountsApplied: 2 },
])('$brand shows a saving of $saving in a total of $total', ({ brand, total, tip, saving, ...shown }) => {
  const bill = { subTotal: 10, tax: 1, fees: [{ type: 'TAKEOUT', amount: 1 }], discounts: [{ amount: 2 }] };
  expect(getReviewTotals({ ...bill, total, tip, saving }, brand)).toMatchObject(shown);
});

// The row needs both a code and one of two kinds, in `type` or `offerType`. Then 5 - 2 = 3 is left
// for the others.
test.each([
  { brand: ZAQ, offer: { promocode: 'SAVE', offerType: Kind.OFFER_CODE }, promoCode: 2, others: 3 },
  { brand: ZAQ, offer: { promocode: 'SAVE', type: Kind.PROMO_CODE }, promoCode: 2, others: 3 },
  { brand: ZAQ, offer: { promocode: 'SAVE', offerType: Kind.POS_DISCOUNT }, promoCode: 0, others: 5 },
  { brand: ZAQ, offer: { offerType: Kind.OFFER_CODE }, promoCode: 0, others: 5 },
  { brand: Mervos, offer: { promocode: 'SAVE', offerType: Kind.OFFER_CODE }, promoCode: 0, others: 5 },
  { brand: Nobix, offer: { promocode: 'SAVE', offerType: Kind.OFFER_CODE }, promoCode: 0, others: 5 },
])('$brand gives $offer a promo-code row of $promoCode', ({ brand, offer, ...rows }) => {
  const order = { items: [], offers: [{ ...offer, amount: 2 }], discountsApplied: 5 };
  expect(splitDiscounts(order, brand)).toEqual(rows);
});

const on = (menuItemId: string): TallyDiscount => ({ appliedItems: [{ menuItemId, amount: 1 }] });

test.each([
  { brand: ZAQ, type: 'DELIVERY', offers: [on('a-fee')], shown: 0 },
  { brand: ZAQ, type: 'SERVICE', offers: [on('a-fee')], shown: 3.99 },
  { brand: ZAQ, type: 'DELIVERY', offers: [on('sauce')], shown: 3.99 },
  { brand: ZAQ, type: 'DELIVERY', offers: [on('a-fee'), { type: Kind.POS_DISCOUNT, appliedItems: [] }], shown: 3.99 },
  { brand: Nobix, type: 'DELIVERY', offers: [on('a-fee')], shown: 3.99 },
])('$brand shows a $type fee as $shown under $offers', ({ brand, type, offers, shown }) => {
  const line = { lineItemId: 1, price: 5, quantity: 1 };
  // `sauce` lies inside the wings of the combo and must still be found there, or its offer would
  // pass for a fee discount. `a-fee` is nowhere in the order, so it does count as a fee.
  const modifierGroups = [{ productId: 'sauces', modifiers: [{ productId: 'sauce', quantity: 1 }] }];
  const combo = { ...line, productId: 'combo', childItems: [{ ...line, productId: 'wings', modifierGroups }] };
  expect(calculateFee({ type, amount: 3.99 }, [combo], offers, brand)).toBe(shown);
});
