import { EOfferType, type OfferApplicability } from '@corvane/core';
import { splitItemsByFulfillment } from './splitItemsByFulfillment';

const CHEAPER = { getRestrictions: { getItemValueIsLessThanBuyItemValue: true } };

const oneToSix = { f: 6, e: 5, d: 4, c: 3, b: 2, a: 1 };
const step = (letters: string) => [{ menuIds: [...letters].map((menuId) => ({ menuId })) }];

/** In each bag, a letter is one unit of a product. The results begin with the cheapest. */
test.each<[string, Record<string, number | undefined>, OfferApplicability, string, string]>([
  ['buy one, get one', { a: 3, b: 5, c: 7, d: 9 }, {}, 'ab', 'cd'],
  ['buy two, get one', oneToSix, { buyCount: 2 }, 'ab', 'cdef'],
  ['buy one, get two', oneToSix, { getCount: 2 }, 'abcd', 'ef'],
  ['buy one, get two, at most two', oneToSix, { getCount: 2, maxRecurrence: 2 }, 'ab', 'f'],
  ['at most once', oneToSix, { maxRecurrence: 1 }, 'a', 'f'],
  ['equal prices', { a: 2, b: 2 }, {}, 'a', 'b'],
  ['a unit alone cannot pay for itself', { a: 4 }, {}, '', ''],
  ['a unit without a price is no dearer than any', { a: 4, b: undefined }, CHEAPER, '', ''],
  ['the free item is too dear', { a: 4, b: 5 }, { buyIds: step('a'), getIds: step('b'), ...CHEAPER }, '', ''],
  [
    'the purchase for the first free item is not the only one that pays for the second',
    { a: 2, b: 8, c: 8, d: 4 },
    { buyIds: step('acd'), getIds: step('abcd'), ...CHEAPER },
    'ab',
    'dc',
  ],
  [
    'the only free item is not used as the purchase',
    { a: 4, b: 5 },
    { buyIds: step('ab'), getIds: step('b') },
    'b',
    'a',
  ],
])('%s', (_, prices, applicability, discounted, paying) => {
  const { discountedItems, assignedBuyItems } = splitItemsByFulfillment({
    appliedDiscount: { applicability },
    type: EOfferType.BUY_X_GET_Y_PERCENT,
    allBagItems: Object.keys(prices),
    priceExtractor: (id) => prices[id],
    itemIdExtractor: (id) => id,
  });
  expect([discountedItems, assignedBuyItems].map((units) => units.join(''))).toEqual([discounted, paying]);
});
