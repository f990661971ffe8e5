/*
 * Checks which steps `getDealSteps` builds for a deal, and how numbers are spelt as ordinals. Each
 * row of the table gives a deal, and optionally the steps still missing and the product chosen in
 * the first step. The result is reduced to one short string per step, so a row shows the price
 * side, the tiles and the preselected product at once.
 */
import { EOfferType, type MenuCategory, type MenuProduct, type OfferApplicability } from '@corvane/core';
import { EDealStepType } from '../../../utils/offers/dealSteps';
import { getDealSteps } from './dealStepConfigs';
import { toOrdinalNumber } from './numberWords';

const { SET_PRICE, BUY_X_GET_Y_SET_PRICE: BUY_AND_GET, OFFER_CODE } = EOfferType;

/**
 * Products are available and in the "food" category unless `fields`, which is spread last, says
 * otherwise.
 */
const product = (id: string, defaultPrice: number, fields?: Partial<MenuProduct>): [string, MenuProduct] => [
  id,
  { id, defaultPrice, isAvailable: true, categoryIds: ['food'], ...fields },
];

/**
 * The category lists only "large", which decides the size that a shared tile begins with. "huge"
 * is named as a related size but has no product, so the lookup of sizes must cope with an unknown
 * id.
 */
const MENU = {
  categories: [
    { id: 'food', categoryId: 'food', categoryName: 'Food', products: [{ id: 'large' }] },
  ] satisfies MenuCategory[],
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
/**
 * Despite the name of the restriction, an equal price is enough: whoever buys the pie for 3 can
 * still get a pie, but not the cake for 4 or the roast for 7.
 */
const CHEAPER = { getRestrictions: { getItemValueIsLessThanBuyItemValue: true } };
const BUY_AND_GET_CHEAPER = { buyIds: [entry('pie', 'cake')], getIds: [entry('pie', 'cake', 'roast')], ...CHEAPER };

type Row = {
  name: string;
  type: EOfferType;
  deal: OfferApplicability;
  /**
   * The type of the missing step comes first, then the ids of its products.
   */
  remaining?: [EDealStepType, ...string[]];
  /**
   * The id of the product chosen in step 0; the other steps stay without a choice.
   */
  chosen?: string;
  steps: string[];
};

// Expected strings read "side tiles: preselected". The order of the tiles counts and can differ
// from the deal's: "roast, pie" becomes "pie,roast". A sold-out product keeps its tile but isn't
// preselected, and a `buyCount` of 0 still gives one step, without tiles.
test.each<Row>([
  { name: 'one item', type: SET_PRICE, deal: { eligibleIds: ids('roast', 'pie') }, steps: ['deal pie,roast: pie'] },
  {
    name: 'a pair',
    type: SET_PRICE,
    deal: { eligibleIds: ids('pie'), buyCount: 2 },
    steps: ['deal pie: pie', 'deal pie: pie'],
  },
  {
    name: 'up to three',
    type: SET_PRICE,
    deal: { eligibleIds: ids('pie'), maxRecurrence: 3 },
    steps: ['deal pie: pie'],
  },
  { name: 'no steps', type: SET_PRICE, deal: { buyCount: 0 }, steps: ['deal : undefined'] },
  { name: 'a code', type: OFFER_CODE, deal: { eligibleIds: ids('pie') }, steps: ['deal pie: pie'] },
  {
    name: 'buy one, get two, of which one is sold out',
    type: BUY_AND_GET,
    deal: { buyIds: [entry('roast')], getIds: [entry('pie', 'soldOut')], buyCount: 1, getCount: 2 },
    steps: ['regular roast: roast', 'deal pie,soldOut: pie', 'deal pie,soldOut: pie'],
  },
  {
    name: 'buy two of one list',
    type: BUY_AND_GET,
    deal: { buyIds: [entry('pie', 'cake')], getIds: [entry('roast')], buyCount: 2, getCount: 1 },
    steps: ['regular pie,cake: pie', 'regular pie,cake: pie', 'deal roast: roast'],
  },
  {
    name: 'get two with any purchase',
    type: BUY_AND_GET,
    deal: { buyIds: [], getIds: [entry('pie')], getCount: 2 },
    steps: ['deal pie: pie', 'deal pie: pie'],
  },
  {
    name: 'the free item is in the bag',
    type: BUY_AND_GET,
    deal: { buyIds: [entry('roast')], getIds: [entry('pie')] },
    remaining: [EDealStepType.BUY, 'roast'],
    steps: ['regular roast: roast'],
  },
  {
    name: 'nothing is free that costs more than the bought pie',
    type: BUY_AND_GET,
    deal: BUY_AND_GET_CHEAPER,
    chosen: 'pie',
    steps: ['regular pie,cake: pie', 'deal pie: pie'],
  },
  {
    name: 'with a cake, the pie can be free, too',
    type: BUY_AND_GET,
    deal: BUY_AND_GET_CHEAPER,
    chosen: 'cake',
    steps: ['regular pie,cake: pie', 'deal pie,cake: pie'],
  },
  {
    name: 'a pie is too cheap to earn a free cake',
    type: BUY_AND_GET,
    deal: { buyIds: [entry('pie', 'roast')], getIds: [entry('cake')], ...CHEAPER },
    chosen: 'roast',
    steps: ['regular roast: roast', 'deal cake: cake'],
  },
  {
    name: 'nothing can be sold',
    type: SET_PRICE,
    deal: { eligibleIds: ids('notForSale', 'unlisted', 'unknown') },
    steps: ['deal notForSale: undefined'],
  },
  {
    name: 'the menu lists only another size',
    type: SET_PRICE,
    deal: { eligibleIds: ids('unlistedSize') },
    steps: ['deal unlistedSize: unlistedSize'],
  },
  {
    name: 'sizes share a tile, which begins with the listed size',
    type: SET_PRICE,
    deal: { eligibleIds: ids('small', 'pie', 'large') },
    steps: ['deal large,pie: large'],
  },
])('the steps of a deal: $name', ({ type, deal, remaining, chosen, steps }) => {
  const [side = EDealStepType.BUY, ...products] = remaining ?? [];
  // Without `remaining`, this is `undefined`, and `getDealSteps` takes all steps of the deal. The
  // default for `side` above merely satisfies the types then.
  const missing = remaining && [{ type: side, ...entry(...products) }];
  // The choice at index 0 counts as bought only if that step is a "buy" step. It then limits the
  // later "get" step by price, as in the rows with `chosen`.
  const described = getDealSteps({ type, applicability: deal }, MENU, missing, {
    0: chosen ? { id: chosen } : undefined,
  }).map(
    ({ onlyRegularPrice, eligibleItems, selectedId }) =>
      `${onlyRegularPrice ? 'regular' : 'deal'} ${eligibleItems.map(({ id }) => id)}: ${selectedId}`,
  );
  expect(described).toEqual(steps);
});

test('ordinals are spelt out', () => {
  // The numbers cover an irregular word, a "y" that turns into "ie", and a compound where only the
  // last part becomes an ordinal.
  expect([2, 20, 45].map(toOrdinalNumber)).toEqual(['second', 'twentieth', 'forty-fifth']);
});
