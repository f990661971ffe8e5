/*
 * Checks that the app and the back end agree on which bags fulfill a deal. A letter stands for a
 * dish, and a bag is a string of letters, such as `AAC`. Each row describes a deal and names the
 * bags that must fulfill it. The sandbox back end is asked for the real discount on each bag, and
 * `calculateDealAlert` is asked under the rules of each brand. All four answers must be the same
 * list.
 */
import { EOfferType, type Offer, type OfferApplicability, sumOf } from '@corvane/core';
import { inEachBrand } from '../../../testing/inEachBrand';
import { aMenu } from '../../../testing/menuBuilders';

const rules = inEachBrand<typeof import('./dealAlert')>(() => require('./dealAlert'));

const ALEX = 'alex@example.com';
const DISHES: Record<string, string> = {
  A: 'cheddar-hearth',
  B: 'woodland-melt',
  C: 'side-salad',
  M: 'cheddar-hearth-meal-small',
};
/**
 * The rows with a minimum amount or a cheaper item depend on these numbers. A change here can move
 * bags in or out of the expected lists.
 */
const PRICES: Record<string, number> = { A: 5.79, B: 6.49, C: 2.99, M: 8.87 };
/** `M` costs as much as its items. */
const MEAL = { defaultPrice: 0, childProducts: [{ defaultProductId: 'A', products: [{ id: 'A', price: PRICES.M }] }] };
/**
 * `MEAL` replaces the plain price of `M`, so the app finds no price on the meal itself, only on
 * its child product. The subtotal still uses `PRICES.M`.
 */
const products = aMenu({ ...PRICES, M: MEAL });

/**
 * The expected lists must name bags in this order, because the results are compared as joined
 * text. `BB` and `BBB` are not among the bags, so no row expects them.
 */
const BAGS = [
  'A',
  'B',
  'C',
  'AA',
  'AB',
  'AC',
  'BC',
  'CC',
  'AAA',
  'AAB',
  'AAC',
  'ABB',
  'ABC',
  'ACC',
  'BBC',
  'BCC',
  'CCC',
];

const TWO_OR_THREE = BAGS.filter((bag) => bag.length > 1).join(' ');

/** `steps('AB C')` is "A or B, and C". */
const steps = (lists: string) => lists.split(' ').map((letters) => ({ menuIds: idsOf(letters) }));
const idsOf = (letters: string) => [...letters].map((menuId) => ({ menuId }));
/**
 * An empty string means that anything can be bought. It needs its own case, because splitting it
 * would give one step without products instead of no steps.
 */
const buy = (lists: string, buyCount: number) => ({ buyIds: lists ? steps(lists) : [], buyCount });
const get = (lists: string, getCount: number) => ({ getIds: lists ? steps(lists) : [], getCount, percent: 50 });
const only = (letters: string, buyCount?: number) => ({ eligibleIds: idsOf(letters), buyCount, percent: 50 });

/**
 * A costs 5.79, so C at 2.99 is a cheaper item to get with it, but B at 6.49 is not.
 */
const CHEAPER = { getRestrictions: { getItemValueIsLessThanBuyItemValue: true } };
/**
 * Two A cost 11.58 and miss the minimum, while A and B reach it with 12.28.
 */
const FROM_12 = { checkRestrictions: { minimumCheckAmount: { amount: 12 } } };
/**
 * The discounted product does not count towards the $10. `AAC` has 11.58 without C and passes, but
 * `ACC` has only 5.79.
 */
const FROM_10_OF_OTHERS = { checkRestrictions: { minimumCheckAmount: { amount: 10 } }, excludeEligSpend: 'Y' };

/** Asks the back end whether it discounts the bag. */
async function isDiscounted(sandbox: Awaited<ReturnType<typeof startSandbox>>, bag: string) {
  const menu = sandbox.catalog.menuOf('MERVOS').products;
  const answer = await sandboxFetch(`${sandbox.url}/api/bag/tally?location=1001&menuType=ALLDAY&channel=MOBILE`, {
    method: 'POST',
    headers: {
      brandId: 'MERVOS',
      'channel-id': 'MOBILE',
      'CORV-API-KEY': 'sandbox',
      'Session-Id': 'phone',
      'content-type': 'application/json',
      authorization: `Bearer ${await sandbox.accounts.tokenFor('MERVOS', ALEX)}`,
    },
    body: JSON.stringify({
      locationId: '1001',
      fulfillmentType: 'PICKUP',
      isAsap: true,
      products: [...bag].map((dish, at) => ({
        lineItemId: at * 100 + 101,
        productId: DISHES[dish],
        quantity: 1,
        price: menu[DISHES[dish] ?? '']?.defaultPrice,
        childItems: menu[DISHES[dish] ?? '']?.childProducts?.map(({ defaultProductId }) => ({
          productId: defaultProductId,
          quantity: 1,
          price: 0,
        })),
      })),
      discounts: { discountType: 'PROVIDED', discountDetails: [{ type: 'OFFER_CODE', code: 'mervos-alex-set-price' }] },
    }),
  });
  const { discounts } = await answer.json();
  // The request names a single discount, so the first result belongs to it. Only whether it is
  // above zero matters here, not the amount.
  return discounts[0].amount > 0;
}

test.each<[string, string, OfferApplicability, Partial<Offer>, string[]?]>([
  ['buy A, get A', 'AA AAA AAB AAC', { ...buy('A', 1), ...get('A', 1) }, {}],
  ['buy A, get C', 'AC AAC ABC ACC', { ...buy('A', 1), ...get('C', 1) }, {}],
  ['buy A, get two C', 'ACC', { ...buy('A', 1), ...get('C', 2) }, {}],
  ['buy A, get two C, in two lists', 'ACC', { ...buy('A', 1), ...get('C C', 2) }, {}],
  ['buy A or B, get two of them', 'AAA AAB ABB', { ...buy('AB', 1), ...get('AB', 2) }, {}],
  ['buy two of A or B, get one of them', 'AAA AAB ABB', { ...buy('AB', 2), ...get('AB', 1) }, {}],
  ['buy A and C, get A', 'AAC', { ...buy('A C', 2), ...get('A', 1) }, {}],
  ['buy A and C, get C', 'ACC', { ...buy('A C', 2), ...get('C', 1) }, {}],
  ['buy A or B, and A, get C', 'AAC ABC', { ...buy('AB A', 2), ...get('C', 1) }, {}],
  ['buy A or B, and B, get C', 'ABC BBC', { ...buy('AB B', 2), ...get('C', 1) }, {}],
  ['buy A or C, in two lists, get B', 'AB BC AAB ABB ABC BBC BCC', { ...buy('A C', 1), ...get('B', 1) }, {}],
  ['buy anything, get anything', TWO_OR_THREE, { ...buy('', 1), ...get('', 1), isIncludesAll: true }, {}],
  ['buy A or B, get A', 'AA AB AAA AAB AAC ABB ABC', { ...buy('AB', 1), ...get('A', 1) }, {}],
  ['buy anything, get C', 'AC BC CC AAC ABC ACC BBC BCC CCC', { ...buy('', 1), ...get('C', 1) }, {}],
  ['buy anything, get two C', 'ACC BCC CCC', { ...buy('', 1), ...get('C', 2) }, {}],
  ['buy A, get a cheaper B or C', 'AC AAC ABC ACC', { ...buy('A', 1), ...get('BC', 1), ...CHEAPER }, {}],
  ['buy C, get a cheaper A', '', { ...buy('C', 1), ...get('A', 1), ...CHEAPER }, {}],
  [
    'buy B and C, get a cheaper A or B',
    'ABC AABC',
    { ...buy('B C', 2), ...get('AB', 1), ...CHEAPER },
    {},
    ['AB', 'AC', 'ABC', 'AABC'],
  ],
  ['two of A or B', 'AA AB AAA AAB AAC ABB ABC BBC', only('AB', 2), {}],
  ['two of A or B, from $12', 'AB AAA AAB AAC ABB ABC BBC', only('AB', 2), FROM_12],
  ['two C with any purchase', 'ACC BCC CCC', only('C', 2), { excludeEligSpend: 'Y' }],
  ['each C with any purchase', 'AC BC CC AAC ABC ACC BBC BCC CCC', only('C', 1), { excludeEligSpend: 'Y' }],
  ['up to two C, with $10', 'AAC ABC BBC', { ...only('C'), maxRecurrence: 2 }, FROM_10_OF_OTHERS],
  ['a meal, with $10', 'AAM', { ...only('M', 1), maxRecurrence: 1 }, FROM_10_OF_OTHERS, ['M', 'MM', 'CM', 'AAM']],
  ['buy A, get C, with $10 without it', 'AAC ABC', { ...buy('A', 1), ...get('C', 1) }, FROM_10_OF_OTHERS],
])('%s', async (_, met, applicability, terms, ...[bags = BAGS]) => {
  // An empty `buyIds` list is truthy, so the deals on buying anything count as buy-and-get deals
  // too. The deals made by `only` lack the field.
  const isBuyAndGet = !!applicability.buyIds;
  const offer = { type: isBuyAndGet ? EOfferType.BUY_X_GET_Y_PERCENT : EOfferType.PERCENT, applicability, ...terms };
  // The back end knows the dishes by their full ids, so the letters are replaced in a copy, and
  // `offer` keeps them for the app. The copy also drops fields that are `undefined`, such as a
  // missing `buyCount`.
  const inMenu = JSON.parse(JSON.stringify(offer), (key, value) => (key === 'menuId' ? DISHES[value] : value));
  // A sandbox for each row keeps the changed offer out of the other rows. The change must come
  // before the first request.
  const sandbox = await startSandbox({ now: '2026-06-10T12:00:00-05:00' });
  sandbox.offers.change('MERVOS', ALEX, 'set-price', inMenu);

  const isMet = (brand: keyof typeof rules, bag: string) =>
    rules[brand].calculateDealAlert({
      offer,
      flatBagItems: [...bag],
      subtotal: sumOf([...bag], (dish) => PRICES[dish] ?? 0).toFixed(2),
      products,
      isLocationApplicable: true,
    }).isDealFulfilled;
  // `Promise.all` keeps the order of `bags`, so the answer at an index belongs to the bag at that
  // index.
  const discounted = await Promise.all(bags.map((bag) => isDiscounted(sandbox, bag)));
  const bagsWhere = (accepts: (bag: string, at: number) => unknown) => bags.filter(accepts).join(' ');

  expect({
    price: bagsWhere((_bag, at) => discounted[at]),
    Mervos: bagsWhere((bag) => isMet('Mervos', bag)),
    ZAQ: bagsWhere((bag) => isMet('ZAQ', bag)),
    Nobix: bagsWhere((bag) => isMet('Nobix', bag)),
  }).toEqual({ price: met, Mervos: met, ZAQ: met, Nobix: met });
});
