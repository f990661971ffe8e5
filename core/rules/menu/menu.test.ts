/*
 * Tests the menu rules for prices, availability, categories, badges and combos. Small local
 * builders and the shared `aProduct` and `productsOf` create the data, and the tables of cases
 * concentrate on ties, missing values and fallbacks. The blocks for categories and combos each
 * share one set of fixtures, so a change to a fixture affects several expectations.
 */
import { EProductKinds } from '../../domain/enums/menu';
import { PriceType } from '../../domain/enums/pricing';
import type { MenuCategory } from '../../domain/records/menu';
import { aProduct, productsOf } from '../../testing/builders';
import { getValidBadges } from './badges';
import { filterCategoryProducts, getProductCategories, removeCategoriesDuplicates } from './categories';
import { collectBasePriceAndCalories, collectProductChildItems, upgradeSizeOfChildProducts } from './combos';
import { filterUnavailableProducts, getLowestPrice, showMyEmoji, sizeSorter } from './products';

/**
 * `fields` comes last, so a test can override the defaults, for example to give two categories one
 * name.
 */
const category = (id: string, fields?: Partial<MenuCategory>) => ({ id, categoryId: id, categoryName: id, ...fields });
const idsOf = (records: { id: string }[]) => records.map(({ id }) => id);

// The badge test freezes the clock, and this stops its date from leaking into later tests.
afterEach(() => jest.useRealTimers());

// The happy hour price must beat the promotion, not just the default price, so a tie at 4.99 stays
// `PROMO`. A price of 0 counts as no price, and a promotion of 5.99 is ignored because it is above
// 5.49.
test.each([
  [4.99, 4.49, false, { price: 4.99, type: PriceType.PROMO }],
  [4.99, 4.49, true, { price: 4.49, type: PriceType.HAPPY_HOUR }],
  [4.99, 4.99, true, { price: 4.99, type: PriceType.PROMO }],
  [0, 0, true, { price: 5.49 }],
  [5.99, undefined, true, { price: 5.49 }],
])('5.49 with promotion %p and happy hour price %p (on: %p)', (promoPrice, happyHourPrice, isHappyHour, lowest) => {
  expect(getLowestPrice({ defaultPrice: 5.49, promoPrice, happyHourPrice }, isHappyHour)).toEqual(lowest);
});

test('products are unavailable if the new menu lacks them or marks them as unavailable', () => {
  const known = [aProduct({ id: 'gone' }), aProduct({ id: 'kept' })];
  // "gone" is reported because the new menu lacks it, and "out" although it wasn't known before.
  const menu = productsOf({ id: 'kept' }, aProduct({ id: 'out', isAvailable: false }));
  expect(Object.keys(filterUnavailableProducts(known, menu))).toEqual(['gone', 'out']);
});

test('sizes are sorted by their sequence, and an unknown size comes first', () => {
  const sizeGroups = { L: { name: 'Large', sequence: 2 }, S: { name: 'Small', sequence: 1 } };
  // "?" has no entry in `sizeGroups`, so its sequence is 0, ahead of "S" with 1.
  const sorted = sizeSorter([{ size: 'L' }, { size: 'S' }, { size: '?' }], sizeGroups);
  expect(sorted.map(({ size }) => size)).toEqual(['?', 'S', 'L']);
});

test('an invalid code point gives an empty string', () => {
  // "zz" parses to `NaN`, which fails both range checks. "110000" is one above the highest code
  // point, for which `String.fromCodePoint` would throw.
  expect(['1F42E', 'zz', '110000'].map(showMyEmoji)).toEqual(['🐮', '', '']);
});

describe('categories', () => {
  // The only main dish of "meal" is sold out, while "choice-meal" also offers the burger. This
  // pair shows that one available main dish is enough, even if the default one is sold out.
  const menuProducts = productsOf(
    aProduct({ id: 'burger', categoryIds: ['mains'] }),
    aProduct({ id: 'tea', categoryIds: ['drinks'] }),
    aProduct({ id: 'out', categoryIds: ['mains'], isAvailable: false }),
    aProduct({ id: 'meal', categoryIds: ['mains'], childProducts: [{ products: [{ id: 'out' }] }] }),
    aProduct({
      id: 'choice-meal',
      categoryIds: ['mains'],
      childProducts: [{ defaultProductId: 'out', products: [{ id: 'out' }, { id: 'burger' }] }],
    }),
  );
  const products = ['burger', 'tea', 'out', 'meal', 'choice-meal', 'unknown'].map((id) => ({ id }));

  // An empty `categoryIdList` falls back to `categoryId`, but a filled one wins, so the category
  // "mains" with the list "drinks" shows the tea.
  test.each([
    [{}, ['burger', 'tea', 'choice-meal']],
    [{ skipAvailabilityFilter: true }, ['burger', 'tea', 'out', 'meal', 'choice-meal']],
    [{ category: category('mains', { categoryIdList: [] }) }, ['burger', 'choice-meal']],
    [{ category: category('mains', { categoryIdList: ['drinks'] }) }, ['tea']],
    [{ availableCategories: [category('drinks')] }, ['tea']],
  ])('products shown with %j', (options, shown) => {
    expect(idsOf(filterCategoryProducts({ categoryProducts: products, menuProducts, ...options }))).toEqual(shown);
  });

  test('contain a product directly, in a subcategory or in a nested category', () => {
    const all = [
      category('food', { hasNestedCategories: true }),
      category('mains', { products, parentCategoryId: 'food' }),
      category('drinks', { products }),
      category('new', { subcategories: [{ name: 'Hot', products }] }),
    ];
    // "drinks" lists the product but is left out, because the product's own `categoryIds` name
    // only "mains". "new" is found because subcategories skip that check. "food" lists nothing
    // itself and is found through "mains".
    expect(idsOf(getProductCategories(all, all, menuProducts, { id: 'out' }))).toEqual(['food', 'mains', 'new']);
    expect(getProductCategories(all, all, menuProducts, undefined)).toEqual([]);
  });

  // The order matters, too: when the second category wins, it comes after "other", and doesn't
  // take the first one's place.
  test.each([
    [1, 3, ['other', 'second']],
    [3, 3, ['first', 'other']],
    [undefined, 0, ['other', 'second']],
  ])('of one name with ranks %p and %p', (first, second, kept) => {
    const ranked = (id: string, DEFAULT_REASON?: number) =>
      category(id, { categoryName: 'A', metadata: { DEFAULT_REASON } });
    const all = [ranked('first', first), category('other'), ranked('second', second)];
    expect(idsOf(removeCategoriesDuplicates(all))).toEqual(kept);
  });
});

test('a badge is valid until the end of its last day, or forever', () => {
  // Months count from 0, so this is 6 p.m. on June 3, late on the badge's only valid day.
  jest.useFakeTimers({ now: new Date(2024, 5, 3, 18) });
  const badge = { itemIds: ['tea'], itemType: 'Products', startDate: '2024-06-03', endDate: '2024-06-03' };
  // Each change breaks exactly one condition, so each of these badges must disappear.
  const changes = [{ endDate: '2024-06-02' }, { startDate: '2024-06-04' }, { itemIds: [] }, { itemType: 'Categories' }];
  const endless = { itemIds: ['cola'], itemType: 'Products', startDate: '', textColor: '#FFF' };
  const badges = [{ textColor: 'fff' }, ...changes].map((change) => ({ ...badge, ...change }));

  // `toEqual` ignores keys that are `undefined`, such as the `backgroundColor` that the mapping
  // adds.
  expect(getValidBadges([...badges, endless], 'PRODUCTS')).toEqual([{ ...badge, textColor: '#fff' }, endless]);
});

describe('a combo', () => {
  const salt = { productGroupId: 'salt', modifierItems: [{ modifierProductId: 'sea', defaultQuantity: 1 }] };
  const salted = (quantity: number) => [{ productId: 'salt', modifiers: [{ productId: 'sea', quantity }] }];
  const drinks = [{ id: 'large-cola', defaultPrice: 2, relatedProducts: ['cola'] }];
  // The slots cover three cases: no default, so the first entry counts; a default that isn't the
  // first entry; and a group, which has no single product to preselect.
  const slots = [
    { products: [{ id: 'burger', defaultPrice: 5, modifiers: [salt] }] },
    { defaultProductId: 'fries', products: [{ id: 'slaw' }, { id: 'fries', defaultPrice: 3, modifiers: [salt] }] },
    { products: [{ id: 'drinks', kind: EProductKinds.GROUP, products: drinks }] },
  ];

  test("starts with its defaults, the main item's own choices, and a gap where a group needs a choice", () => {
    // The burger keeps the chosen quantity of 2 instead of its default 1, and loses the group
    // "foreign", which it doesn't offer.
    expect(collectProductChildItems(slots, [...salted(2), { productId: 'foreign' }], 'none')).toEqual([
      { productId: 'burger', price: 5, quantity: 1, modifierGroups: salted(2) },
      { productId: 'fries', price: 3, quantity: 1, modifierGroups: salted(1) },
      null,
    ]);
  });

  test('in another size keeps an item, or takes a related product or the default', () => {
    // The saved price of 1 must give way to the new slot's price, while the quantity of 2 stays.
    // "rings" isn't offered, so the slot's default steps in, and "cola" is found through
    // `relatedProducts` inside the group.
    const saved = ['burger', 'rings', 'cola'].map((productId) => ({ productId, price: 1, quantity: 2 }));
    expect(upgradeSizeOfChildProducts(slots, [...saved, null], 'none')).toMatchObject([
      { productId: 'burger', price: 5, quantity: 2 },
      { productId: 'fries', price: 3, modifierGroups: salted(1) },
      { productId: 'large-cola', price: 2 },
      null,
    ]);
  });

  // The string "0" is truthy, so it counts as a known value and gives 0. Without any known value,
  // the sum stays `undefined`.
  test.each([
    ['500', '120', 620],
    ['500', undefined, 500],
    ['0', undefined, 0],
    [undefined, undefined, undefined],
  ])('of parts with %p and %p calories has %p, and costs their rounded sum', (first, second, calories) => {
    const slot = (id: string, price: number) => ({ defaultProductId: id, products: [{ id, price }] });
    const part = (id: string, calories?: string) => aProduct({ id, nutritionData: { calories } });
    // In floating point, 0.1 + 0.2 is 0.30000000000000004, so the expected 0.3 depends on the
    // rounding.
    const meal = aProduct({ childProducts: [slot('a', 0.1), slot('b', 0.2)] });
    const products = productsOf(part('a', first), part('b', second));
    expect(collectBasePriceAndCalories(meal, products)).toEqual({ price: 0.3, calories });
  });
});
