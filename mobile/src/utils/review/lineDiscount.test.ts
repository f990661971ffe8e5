/*
 * Checks the discount per unit that `getLineDiscount` finds for a line, and that two lines of one
 * product, told apart by `lineItemId` alone, each get their own offer.
 */
import { ETallyDiscountProvidedType } from '@corvane/core';
import { BRAND_IDS } from '../../config/brandIds';
import { getLineDiscount } from './lineDiscount';

const { Mervos, Nobix, ZAQ } = BRAND_IDS;

const entry = (lineItemId: number, amount: number, quantity = 1) => ({
  menuItemId: 'burger',
  lineItemId,
  amount,
  quantity,
});
const automatic = { offerType: ETallyDiscountProvidedType.AUTO_DISCOUNT };

// The offer's own amount is 3, unlike any entry's, so the result shows its source: the first row
// takes that 3, the shared offer the entry's 1 × 1. For two units Mervos gives 0, unless the offer
// is automatic: 2 / 2 = 1. Nobix averages over the line, (2 × 2) / 2 = 2 or (2 × 1) / 2 = 1, but
// the old system divides the amount alone, 2 / 2 = 1.
test.each([
  { why: 'the named line', brand: Mervos, quantity: 1, entries: [entry(1, 2)], discount: 3 },
  { why: 'another line of the product', brand: Mervos, quantity: 1, entries: [entry(2, 2)], discount: 0 },
  { why: 'its share of an offer', brand: Mervos, quantity: 1, entries: [entry(2, 2), entry(1, 1)], discount: 1 },
  { why: 'a line of two', brand: Mervos, quantity: 2, entries: [entry(1, 2)], discount: 0 },
  { why: 'an automatic offer', brand: Mervos, quantity: 2, entries: [entry(1, 2)], offer: automatic, discount: 1 },
  { why: 'both units', brand: Nobix, quantity: 2, entries: [entry(1, 2, 2)], discount: 2 },
  { why: 'one of two units', brand: Nobix, quantity: 2, entries: [entry(1, 2)], discount: 1 },
  { why: 'the old order system', brand: Nobix, quantity: 2, entries: [entry(1, 2, 2)], isOld: true, discount: 1 },
])('$brand takes $discount off a unit for $why', ({ brand, quantity, entries, offer, isOld, discount }) => {
  const line = { lineItemId: 1, productId: 'burger', quantity };
  const offers = [{ ...offer, amount: 3, appliedItems: entries }];
  expect(getLineDiscount(line, offers, !isOld, brand).discount).toBe(discount);
});

test.each([Mervos, ZAQ, Nobix])('%s: two lines of a dish can have different offers', (brand) => {
  // Both offers name `burger`, so for a brand that matches by product, each line has both as
  // candidates.
  const offers = [1, 2].map((lineItemId) => ({ amount: lineItemId, appliedItems: [entry(lineItemId, lineItemId)] }));
  const found = [1, 2].map((lineItemId) =>
    getLineDiscount({ lineItemId, productId: 'burger', quantity: 1 }, offers, true, brand),
  );
  expect(found).toEqual(offers.map((offer) => ({ offer, discount: offer.amount })));
});
