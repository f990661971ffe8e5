import { EOfferType, EProductKind, type OfferApplicability } from '@corvane/core';
import { inEachBrand } from '../../../testing/inEachBrand';
import { aMenu } from '../../../testing/menuBuilders';
import { calculateBuyXAndYFulfillment, type DealFulfillment } from './dealFulfillment';
import { getMissingSteps } from './dealSteps';

const rules = inEachBrand<typeof import('./dealFulfillment')>(() => require('./dealFulfillment'));

const products = aMenu({ X: 4, Y: 6, Z: 5, k: { defaultPrice: 9, productKind: EProductKind.CONDIMENTS } });

/** Each letter is a product: `steps('XY', 'Z')` is "X or Y, and Z". */
const steps = (...letters: string[]) => letters.map((ids) => ({ menuIds: [...ids].map((menuId) => ({ menuId })) }));
const deal = (buy: string[], get: string[], terms: OfferApplicability = {}) => ({
  type: EOfferType.BUY_X_GET_Y_PERCENT,
  applicability: { buyIds: steps(...buy), getIds: steps(...get), ...terms },
});

function written({ buyIdsIntersect, getIdsIntersect, ...flags }: DealFulfillment) {
  const words = [
    flags.isBuyIdsFulfilled && 'buy',
    flags.isGetIdsFulfilled && 'get',
    flags.isAllItemsAdded && 'all',
    flags.isFulfilledPartially && 'partly',
  ];
  return [`${buyIdsIntersect.join('')}/${getIdsIntersect.join('')}`, ...words.filter(Boolean)].join(' ');
}

const RESTRICTED = { getRestrictions: { getItemValueIsLessThanBuyItemValue: true } };

test.each([
  ['one unit for both steps', deal(['X'], ['X']), 'X', 'X/X buy partly'],
  ['two units for both steps', deal(['X'], ['X']), 'XX', 'X/X buy get all partly'],
  ['only the get product', deal(['X'], ['Y']), 'Y', '/Y get partly'],
  ['nothing of the deal', deal(['X'], ['Y']), 'Z', '/'],
  ['a deal on the whole bag', deal(['X'], ['Y'], { isIncludesAll: true }), 'Z', '/ buy get'],
  ['a payer that is too cheap', deal(['X'], ['Y'], RESTRICTED), 'XY', '/ get'],
  ['any purchase pays', deal([], ['X']), 'XY', 'Y/X buy get all partly'],
  ['a condiment is no purchase', deal([], ['X']), 'Xk', '/ get partly'],
])('fulfilled by units (Nobix): %s', (_, offer, bag, expected) => {
  expect(written(rules.Nobix.calculateBuyXGetYFulfillment(offer, [...bag], products))).toBe(expected);
});

describe.each(['Mervos', 'ZAQ'] as const)('fulfilled by products (%s)', (brand) => {
  test.each([
    ['both steps', deal(['X'], ['Y']), 'XY', 'X/Y buy get all partly'],
    ['only the buy product', deal(['X'], ['Y']), 'X', 'X/ buy partly'],
    ['one unit for both steps', deal(['X'], ['X'], { buyCount: 1 }), 'X', 'X/ buy partly'],
    ['a product bought twice is used up once', deal(['X'], ['X']), 'XX', 'XX/X buy get all partly'],
    ['two buy steps met by one product', deal(['X', 'Z'], ['Y'], { buyCount: 2 }), 'XXY', 'XX/Y get all partly'],
    ['one of two to buy from one list', deal(['XY'], ['Z'], { buyCount: 2 }), 'XZ', 'X/Z get all partly'],
    ['both bought from one list', deal(['XY'], ['Z'], { buyCount: 2 }), 'XYZ', 'XY/Z buy get all partly'],
    [
      'both bought, the one for either step first',
      deal(['XY', 'X'], ['Z'], { buyCount: 2 }),
      'XYZ',
      'XY/Z buy get all partly',
    ],
    ['one product pays twice, and none is left', deal(['X'], ['X'], { buyCount: 2 }), 'XX', 'XX/ buy partly'],
    ['any purchase pays', deal([], ['X']), 'XY', 'Y/X buy get all partly'],
    ['the free item alone pays for nothing', deal([], ['X']), 'X', 'X/ get partly'],
    ['a purchase without the free item', deal([], ['X']), 'Y', 'Y/ partly'],
    ['any two pay, but one is there', deal([], ['X'], { buyCount: 2 }), 'XY', 'XY/ get partly'],
    ['a payer that is dear enough', deal(['Y'], ['X'], RESTRICTED), 'XY', 'Y/X buy get all partly'],
    ['a payer that is too cheap', deal(['X'], ['Y'], RESTRICTED), 'XY', 'X/ get partly'],
    ['a deal on the whole bag', deal(['X'], ['Y'], { isIncludesAll: true }), 'ZY', '/Y buy get all partly'],
    ['two to get, of different products', deal(['XY'], ['XY'], { buyCount: 1, getCount: 2 }), 'XXY', 'X/XY buy partly'],
    [
      'two to get, of one product',
      deal(['XY'], ['XY'], { buyCount: 1, getCount: 2 }),
      'XYY',
      'X/YY buy get all partly',
    ],
    [
      'a buy step repeated as get step, too few',
      deal(['Z', 'X'], ['X'], { buyCount: 2, getCount: 1 }),
      'ZZX',
      'ZZ/X buy partly',
    ],
    [
      'a buy step repeated as get step',
      deal(['Z', 'X'], ['X'], { buyCount: 2, getCount: 1 }),
      'ZXX',
      'ZX/X buy get all partly',
    ],
  ])('%s', (_, offer, bag, expected) => {
    expect(written(rules[brand].calculateBuyXGetYFulfillment(offer, [...bag], products))).toBe(expected);
  });
});

test.each([
  ['Z', '/ get'],
  ['XZY', 'XY/ get partly'],
  ['XXY', 'XXY/ buy get all'],
])('three of X or Y, with %s in the bag', (bag, expected) => {
  const applicability = { buyCount: 3, eligibleIds: steps('XY')[0]?.menuIds };
  expect(written(calculateBuyXAndYFulfillment({ applicability }, [...bag]))).toBe(expected);
});

test('the missing steps are those without a matching product, until the count is reached', () => {
  const buying = (buyCount: number) => deal(['AB', 'C'], ['D'], { buyCount });
  expect(getMissingSteps(buying(2), { buyIdsIntersect: ['B'], getIdsIntersect: [] }, ['B'])).toEqual({
    missingToBuy: [{ menuIds: [{ menuId: 'C' }], type: 'BUY', count: 1 }],
    missingToGet: [{ menuIds: [{ menuId: 'D' }], type: 'GET', count: 1 }],
  });
  const matches = { buyIdsIntersect: ['B'], getIdsIntersect: ['D'] };
  expect(getMissingSteps(buying(1), matches, ['B', 'D'])).toEqual({ missingToBuy: [], missingToGet: [] });

  const twoOfOneList = deal(['AB'], ['D'], { buyCount: 2 });
  expect(getMissingSteps(twoOfOneList, matches, ['B', 'D'])).toMatchObject({
    missingToBuy: [{ count: 1 }],
    missingToGet: [],
  });
});
