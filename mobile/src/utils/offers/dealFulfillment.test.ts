/*
 * Checks which units of a bag count towards a deal and which steps stay open. Bags are strings in
 * which each letter is one unit, so a repeated letter is a second unit of the same product. The
 * first table runs the fulfillment and the missing steps on the same deal and bag, because both
 * must agree.
 */
import { EOfferType, EProductKind, type OfferApplicability } from '@corvane/core';
import { aMenu } from '../../../testing/menuBuilders';
import {
  buyIdsFulFilledLevels,
  calculateBuyXAndYFulfillment,
  calculateBuyXGetYFulfillment,
  getMissingSteps,
} from './dealFulfillment';

/**
 * The condiment k can't be the purchase that any dish may fill, but it can fill a step that names
 * it.
 */
const products = aMenu({ X: 4, Y: 6, Z: 5, k: { defaultPrice: 9, productKind: EProductKind.CONDIMENTS } });

/** Each letter is a product: `steps('XY', 'Z')` is "X or Y, and Z". */
const steps = (...letters: string[]) => letters.map((ids) => ({ menuIds: [...ids].map((menuId) => ({ menuId })) }));
const deal = (buy: string[], get: string[], terms: OfferApplicability = {}) => ({
  type: EOfferType.BUY_X_GET_Y_PERCENT,
  applicability: { buyIds: steps(...buy), getIds: steps(...get), ...terms },
});

/**
 * With X at 4 bought, Y at 6 is too dear to be free, so only X is named as missing.
 */
const CHEAPER = { getRestrictions: { getItemValueIsLessThanBuyItemValue: true } };

// The columns after the bag are the units bought and discounted, as bought/discounted, and then
// the missing steps.
test.each([
  ['nothing of the deal', deal(['X'], ['Y']), 'Z', '/', 'BUY X, GET Y'],
  ['one unit for both steps', deal(['X'], ['X']), 'X', 'X/', 'GET X'],
  ['only the free item', deal(['X'], ['Y']), 'Y', '/Y', 'BUY X'],
  ['one of two to buy', deal(['XY'], ['Z'], { buyCount: 2 }), 'XZ', 'X/Z', 'BUY XY'],
  ['two lists, and one product', deal(['X', 'Z'], ['X'], { buyCount: 2 }), 'XX', 'X/X', 'BUY Z'],
  ['one of two free items', deal(['X'], ['YZ'], { getCount: 2 }), 'XY', 'X/Y', 'GET YZ'],
  ['any purchase, without the free item', deal([], ['X']), 'Y', 'Y/', 'GET X'],
  ['any purchase, with only the free item and a condiment', deal([], ['X']), 'Xk', '/X', 'any purchase'],
  ['a free condiment', deal([], ['k']), 'Xk', 'X/k', ''],
  ['a free item that is too dear', deal(['X'], ['YX'], CHEAPER), 'XY', 'X/', 'GET X'],
])('%s', (_, offer, bag, expected, missing) => {
  const done = calculateBuyXGetYFulfillment(offer, [...bag], products);
  expect(`${done.buyIdsIntersect.join('')}/${done.getIdsIntersect.join('')}`).toBe(expected);

  const { missingToBuy, missingToGet } = getMissingSteps(offer, [...bag], products);
  const named = [...missingToBuy, ...missingToGet].map(
    ({ type, menuIds = [] }) => `${type} ${menuIds.map(({ menuId }) => menuId).join('')}`,
  );
  // A purchase that can be any dish is left out of the missing steps, so the list is empty
  // although the deal is still unfulfilled.
  expect(named.join(', ')).toBe(missing === 'any purchase' ? '' : missing);
  expect(done.isAllItemsAdded).toBe(!missing);
});

// The last column is true only between the first eligible unit and the third: two of three is
// begun, three is fulfilled.
test.each([
  ['Z', '', false, false],
  ['XZY', 'XY', false, true],
  ['XXY', 'XXY', true, false],
])('three of X or Y, with %s in the bag', (bag, eligible, isFulfilled, isBegun) => {
  const applicability = { buyCount: 3, eligibleIds: steps('XY')[0]?.menuIds };
  const done = calculateBuyXAndYFulfillment({ applicability }, [...bag]);
  expect([done.buyIdsIntersect.join(''), done.isAllItemsAdded, done.isFulfilledPartially]).toEqual([
    eligible,
    isFulfilled,
    isBegun,
  ]);
});

test('one unit serves one list, and the lists can overlap', () => {
  // X alone fits the second list, so Y must serve the first. With only X in the bag, one list
  // stays empty.
  const lists = [['X', 'Y'], ['X']];
  expect([buyIdsFulFilledLevels(['X', 'Y'], lists), buyIdsFulFilledLevels(['X'], lists)]).toEqual([true, false]);
});
