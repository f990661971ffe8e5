import { EOfferType, type MenuCategory, type MenuProduct, type OfferApplicability } from '@corvane/core';
import { EDealStepType } from '../../../utils/offers/dealSteps';
import { getDealSteps } from './dealStepConfigs';
import { toOrdinalNumber } from './numberWords';
import { choicesAfterPress } from './tileChoice';

const { SET_PRICE, BUY_X_GET_Y_SET_PRICE: BUY_AND_GET, OFFER_CODE } = EOfferType;

const product = (id: string, defaultPrice: number, fields?: Partial<MenuProduct>): [string, MenuProduct] => [
  id,
  { id, defaultPrice, isAvailable: true, categoryIds: ['food'], ...fields },
];

const MENU = {
  categories: [{ id: 'food', categoryId: 'food', categoryName: 'Food' }] satisfies MenuCategory[],
  products: Object.fromEntries([
    product('roast', 7),
    product('pie', 3),
    product('cake', 4),
    product('soldOut', 1, { isAvailable: false }),
    product('notForSale', 1, { isSaleable: false }),
    product('unlisted', 1, { categoryIds: [] }),
    product('small', 2, { relatedProducts: ['large'] }),
    product('large', 5, { relatedProducts: ['small', 'huge'] }),
    product('unlistedSize', 3, { relatedProducts: ['small'], categoryIds: [] }),
  ]),
};

const ids = (...menuIds: string[]) => menuIds.map((menuId) => ({ menuId }));
const entry = (...menuIds: string[]) => ({ menuIds: ids(...menuIds) });
const BUY_ONE_GET_TWO = {
  buyIds: [entry('roast')],
  getIds: [entry('pie', 'cake', 'soldOut')],
  buyCount: 1,
  getCount: 2,
};

type Row = {
  name: string;
  type: EOfferType;
  deal: OfferApplicability;
  remaining?: [EDealStepType, count: number, ...string[]];
  steps: string[];
};

test.each<Row>([
  {
    name: 'one item',
    type: SET_PRICE,
    deal: { eligibleIds: ids('roast', 'pie') },
    steps: ['deal 1 of pie,roast: pie'],
  },
  {
    name: 'a pair',
    type: SET_PRICE,
    deal: { eligibleIds: ids('pie'), buyCount: 2 },
    steps: ['deal 1 of pie: pie', 'deal 1 of pie: pie'],
  },
  { name: 'no steps', type: SET_PRICE, deal: { buyCount: 0 }, steps: ['deal 1 of : undefined'] },
  { name: 'a code', type: OFFER_CODE, deal: { eligibleIds: ids('pie') }, steps: ['deal 1 of pie: pie'] },
  {
    name: 'buy one, get two',
    type: BUY_AND_GET,
    deal: BUY_ONE_GET_TWO,
    steps: ['regular 1 of roast: roast', 'deal 2 of pie,cake,soldOut: pie'],
  },
  {
    name: 'buy two of one list',
    type: BUY_AND_GET,
    deal: { buyIds: [entry('pie', 'cake')], getIds: [entry('roast')], buyCount: 2, getCount: 1 },
    steps: ['regular 2 of pie,cake: pie', 'deal 1 of roast: roast'],
  },
  {
    name: 'the free item is in the bag',
    type: BUY_AND_GET,
    deal: BUY_ONE_GET_TWO,
    remaining: [EDealStepType.BUY, 1, 'roast'],
    steps: ['regular 1 of roast: roast'],
  },
  {
    name: 'only one of two can be had',
    type: BUY_AND_GET,
    deal: BUY_ONE_GET_TWO,
    remaining: [EDealStepType.GET, 2, 'pie', 'soldOut'],
    steps: ['deal 1 of pie,soldOut: pie'],
  },
  {
    name: 'nothing can be sold',
    type: SET_PRICE,
    deal: { eligibleIds: ids('notForSale', 'unlisted', 'unknown') },
    steps: ['deal 1 of notForSale: undefined'],
  },
  {
    name: 'the menu lists only another size',
    type: SET_PRICE,
    deal: { eligibleIds: ids('unlistedSize') },
    steps: ['deal 1 of unlistedSize: unlistedSize'],
  },
  {
    name: 'sizes share a tile',
    type: SET_PRICE,
    deal: { eligibleIds: ids('large', 'pie', 'small') },
    steps: ['deal 1 of large,pie: small'],
  },
])('the steps of a deal: $name', ({ type, deal, remaining, steps }) => {
  const [side = EDealStepType.BUY, count = 1, ...products] = remaining ?? [];
  const missing = remaining && [{ type: side, count, ...entry(...products) }];
  const described = getDealSteps({ type, applicability: deal }, MENU, missing).map(
    ({ onlyRegularPrice, toSelect, eligibleItems, selectedId }) =>
      `${onlyRegularPrice ? 'regular' : 'deal'} ${toSelect} of ${eligibleItems.map(({ id }) => id)}: ${selectedId}`,
  );
  expect(described).toEqual(steps);
});

test.each([
  { held: 'a', pressed: 'b', toSelect: 1, after: 'b' },
  { held: 'a', pressed: 'a', toSelect: 2, after: 'a' },
  { held: 'a', pressed: 'b', toSelect: 2, after: 'ab' },
  { held: 'ab', pressed: 'c', toSelect: 2, after: 'ab' },
  { held: 'ab', pressed: 'a', toSelect: 2, after: 'b' },
])('with $held chosen of $toSelect, a press on $pressed leaves $after', ({ held, pressed, toSelect, after }) => {
  const choices = [...held].map((id) => ({ id }));
  expect(choicesAfterPress(choices, pressed, toSelect).map(({ id }) => id)).toEqual([...after]);
});

test('ordinals are spelt out', () => {
  expect([2, 20, 45].map(toOrdinalNumber)).toEqual(['second', 'twentieth', 'forty-fifth']);
});
