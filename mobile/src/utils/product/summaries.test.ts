/*
 * Checks the prices, calories and texts of single products and combos, for three brands, against
 * one small menu. The rule modules are loaded through `inEachBrand`, and each test picks a brand's
 * set from `rules`. For a single product, `summary` fills the groups, builds a collection from
 * them and passes it on with the customer's selection. The combo tests extend the same menu and go
 * through `comboOf`. Because the menu is shared, a changed price or calorie count moves the
 * expected totals of several tests.
 */
import {
  ActionCodes,
  createModifiersCollection,
  fillModifiers,
  type MenuProducts,
  type SelectedModifier,
} from '@corvane/core';
import { inEachBrand } from '../../../testing/inEachBrand';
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
import { UNAVAILABLE_MARK as MARK } from './availability';

type Rules = typeof import('./itemSummary') &
  typeof import('./getItemSingleAndComboPrice') &
  typeof import('./modifierGroups') &
  typeof import('./childSlots');

/**
 * The `require` calls sit inside the callback so that `inEachBrand` decides when the modules load.
 * Static imports would load them before it runs.
 */
const rules = inEachBrand(
  (): Rules => ({
    ...require('./itemSummary'),
    ...require('./getItemSingleAndComboPrice'),
    ...require('./modifierGroups'),
    ...require('./childSlots'),
  }),
);
type Brand = keyof typeof rules;
const BRANDS = ['Mervos', 'ZAQ', 'Nobix'] as const;

const kcal = (calories: number) => ({ nutritionData: { calories: String(calories) } });
const costing = (productId: string, price: number, quantity = 1) => aChoice(productId, { price, quantity });

/**
 * `unknown`, `heat` and `cup` have no entry here, so selections that name them test choices the
 * menu doesn't know. The 999 calories of `dip` are large enough to show at once if they are
 * counted beside those of its nested choice.
 */
const products: MenuProducts = aMenu({
  burger: {
    modifiers: [
      aGroup('top', [
        aModifier('bun', FIXED),
        aModifier('patty', FIXED),
        aModifier('bacon'),
        aModifier('egg'),
        aModifier('dip'),
        aModifier('hot-EX'),
        aModifier('hot-OS'),
        aModifier('WITH_JALAPENOS'),
      ]),
      aGroup('free', [aModifier('salt'), aModifier('pepper')], { freeQuantity: 1 }),
      aGroup('levels', [
        aModifier('ice', { modifierItems: [aModifier('easyIce', { actionCodes: [ActionCodes.EASY] })] }),
      ]),
    ],
  },
  salad: { modifiers: [aGroup('top', [aModifier('onion', { defaultQuantity: 1 }), aModifier('leek')])] },
  bun: kcal(100),
  patty: { ...kcal(30), ...SOLD_OUT },
  bacon: kcal(40),
  egg: SOLD_OUT,
  dip: { ...kcal(999), modifiers: [aGroup('size', [aModifier('large')]), aGroup('oneFree', [], { freeQuantity: 1 })] },
  large: kcal(70),
  lid: {},
  'hot-EX': { displayName: 'Hot', relatedItems: { reg: 'hot-RG', onSide: 'hot-OS' } },
  'hot-OS': { displayName: 'Hot', relatedItems: { reg: 'hot-RG', extra: 'hot-EX' } },
  WITH_JALAPENOS: { displayName: 'Jalapeños' },
  salt: {},
  pepper: {},
  easyIce: kcal(5),
  onion: { ...kcal(10), relatedProducts: ['leek'] },
  leek: kcal(3),
});

/** Summarizes a product that costs 8.99 (9.99 by default) and has 500 calories. */
function summary(
  brand: Brand,
  id: string,
  choices: (string | SelectedModifier)[],
  listing: { categoryName?: string; shouldValidateModifiers?: boolean } = {},
) {
  const groups = rules[brand].fillModifiersWithModifiers(products[id], products);
  const collection = createModifiersCollection(groups, { ice: { name: 'Ice' } }, products);
  const product = { basePrice: 8.99, baseCalories: 500, defaultPrice: 9.99, ...listing };
  return rules[brand].createSingleProductPriceAndCalories(collection, aSelection('top', ...choices), product);
}

describe.each(BRANDS)('a single product of %s', (brand) => {
  test('adds each modifier with its quantity, and ignores fixed, unselected and unknown modifiers', () => {
    const choices = [costing('bun', 1), costing('bacon', 0.75, 2), costing('salt', 1, 0), costing('unknown', 1)];
    // Two portions of bacon add 1.50 and 80 calories: 8.99 + 1.50 = 10.49, 9.99 + 1.50 = 11.49 and
    // 500 + 80 = 580. The bun's price of 1 isn't charged, because the bun is fixed.
    expect(summary(brand, 'burger', choices)).toEqual({
      totalPrice: 10.49,
      totalDefaultPrice: 11.49,
      totalCalories: 580,
      modifiersString: 'bacon (2)',
      unavailableModifiersString: '',
      items: [{ string: 'bacon (2)', quantity: 2, productId: 'bacon', isAvailable: true, price: 0.75 }],
      somePricesAreUnavailable: false,
    });
  });

  test('adds the price of a nested choice, whose calories replace those of the modifier above it', () => {
    const dip = { ...costing('dip', 0.1, 2), modifierGroups: aSelection('size', costing('large', 0.2)) };
    // The dip costs 2 × 0.10, but `large` is charged once: 8.99 + 0.20 + 0.20 = 9.39. Its 70
    // calories also count once and the dip's 999 drop out, which gives 570.
    expect(summary(brand, 'burger', [dip])).toMatchObject({
      totalPrice: 9.39,
      totalCalories: 570,
      modifiersString: 'dip (2)',
    });
  });

  test('marks sold-out modifiers, including fixed parts, in the text but not in the rows', () => {
    const result = summary(brand, 'burger', ['patty', 'bacon', 'egg']);
    // Nobix moves sold-out names to a string of their own, while the other two brands keep them in
    // the order of selection. `patty` appears only because it is sold out, since a fixed part such
    // as `bun` is otherwise left out.
    const texts = brand === 'Nobix' ? ['bacon', `patty${MARK}, egg${MARK}`] : [`patty${MARK}, bacon, egg${MARK}`, ''];
    expect([result.modifiersString, result.unavailableModifiersString]).toEqual(texts);
    expect(result.items.map(({ string }) => string)).toEqual(['patty', 'bacon', 'egg']);
    expect(result.somePricesAreUnavailable).toBe(brand === 'Nobix');
  });

  test('counts no calories for what comes with the product, sold out or not', () => {
    const calories = [
      summary(brand, 'burger', ['patty']),
      summary(brand, 'salad', ['onion']),
      summary(brand, 'salad', [aChoice('onion', { quantity: 2 })]),
    ].map(({ totalCalories }) => totalCalories);
    // Only what exceeds the default counts: the onion's default quantity is 1, so two onions add
    // 10 calories once.
    expect(calories).toEqual([500, 500, 510]);
  });

  test('names a removed default, unless a related product has replaced it', () => {
    const string = brand === 'Nobix' ? 'No onion' : 'Remove onion';
    const removed = summary(brand, 'salad', [costing('onion', 1, 0)]);
    expect(removed).toMatchObject({
      totalPrice: 8.99,
      totalCalories: 490,
      modifiersString: string,
      items: [{ string, quantity: 0, price: 0 }],
    });
    expect(removed.totalDefaultPrice).toBe(brand === 'Mervos' ? 9.99 : undefined);
    // `onion` names `leek` as related, so the text stays silent about the missing onion, while the
    // calories still swap: 500 - 10 + 3 = 493.
    expect(summary(brand, 'salad', ['leek'])).toMatchObject({ totalCalories: 493, modifiersString: 'leek' });
  });

  test("lists an unknown modifier with its own name if modifiers aren't validated", () => {
    // The first test drops the same id, because leaving out `shouldValidateModifiers` validates.
    // Here its 0.50 is charged, and its unknown calories add nothing.
    const unknown = { ...costing('unknown', 0.5), displayName: 'Pickles' };
    expect(summary(brand, 'burger', [unknown], { shouldValidateModifiers: false })).toMatchObject({
      totalPrice: 9.49,
      totalCalories: 500,
      modifiersString: 'Pickles',
    });
  });
});

// Nobix prints even an unchanged default, except in `FAVORITE ITEMS`, where the quantity has to
// differ from the default of 1.
test.each([
  ['Mervos', '', 1, ''],
  ['ZAQ', '', 1, ''],
  ['Nobix', '', 1, 'onion'],
  ['Nobix', 'FAVORITE ITEMS', 1, ''],
  ['Nobix', 'FAVORITE ITEMS', 2, 'onion (2)'],
] as const)('%s in category "%s" prints %d of a default as "%s"', (brand, categoryName, quantity, text) => {
  expect(summary(brand, 'salad', [costing('onion', 0, quantity)], { categoryName }).modifiersString).toBe(text);
});

test('Nobix names an intensity by its ingredient and counts its calories once', () => {
  // The price follows the quantity, 8.99 + 2 × 0.10 = 9.19, but the 5 calories and the text don't:
  // no "(2)" appears.
  expect(summary('Nobix', 'burger', [costing('easyIce', 0.1, 2)])).toMatchObject({
    totalPrice: 9.19,
    totalCalories: 505,
    modifiersString: 'Easy Ice',
  });
});

test("ZAQ names a sauce's variant, and lists a nested choice with a size separately without charging it twice", () => {
  const dip = {
    ...costing('dip', 0.1),
    modifierGroups: aSelection('size', { ...costing('large', 0.2), sizeGroupId: 'L' }),
  };
  // The total is 8.99 + 0.10 + 0.20 = 9.29, so `large` gets a name of its own at the end but no
  // second charge. The string is compared exactly, including the doubled space and the one before
  // a comma.
  expect(summary('ZAQ', 'burger', [dip, 'hot-EX', costing('hot-OS', 0, 2), 'WITH_JALAPENOS'])).toMatchObject({
    totalPrice: 9.29,
    modifiersString: 'dip,  Extra Hot, Hot (2) Sauce on the side , Jalapeños, large',
  });
});

test("ZAQ names a sauce's variant even if the dish no longer lists it, and the sauce refers only to the regular variant", () => {
  const menu = aMenu({ wings: {}, 'hot-EX': { displayName: 'Hot', relatedItems: { reg: 'hot-RG' } } });
  const collection = createModifiersCollection([], {}, menu);
  const { modifiersString } = rules.ZAQ.createSingleProductPriceAndCalories(collection, aSelection('sauces', 'hot-EX'));
  expect(modifiersString.trim()).toBe('Extra Hot');
});

const large = { ...costing('large', 0.2), sizeGroupId: 'L' };
const lid = { ...costing('lid', 0.5), sizeGroupId: 'L' };

// Each total starts from 8.99 + 0.10 for the dip. The first adds 0.20 + 0.40, the second 0.20 +
// 0.30 + 0.50, and the third just 0.40, because `oneFree` gives away the cheaper `large`. `heat`
// and `cup` aren't in the menu, yet as nested choices they are charged.
test.each([
  ['beside one without a size', 9.69, aSelection('size', large, costing('heat', 0.4))],
  [
    'beside one that holds another',
    10.09,
    aSelection('size', large, { ...costing('cup', 0.3), modifierGroups: aSelection('top', lid) }),
  ],
  ['in a group that gives away its cheapest', 9.49, aSelection('oneFree', large, costing('heat', 0.4))],
])('ZAQ charges all that is chosen for a dip, with a size %s', (_, totalPrice, modifierGroups) => {
  expect(summary('ZAQ', 'burger', [{ ...costing('dip', 0.1), modifierGroups }])).toMatchObject({ totalPrice });
});

test('an ingredient that was removed from two groups is named once, and its calories are subtracted once', () => {
  const modifiers = ['top', 'more'].map((id) => aGroup(id, [aModifier('onion', { defaultQuantity: 1 })]));
  const collection = createModifiersCollection(fillModifiers({ modifiers }, products), {}, products);
  // The removal is entered in both groups, yet the result must be 490 calories, not 480.
  const selection = modifiers.flatMap(({ productGroupId }) => aSelection(productGroupId, costing('onion', 1, 0)));
  const removed = rules.Mervos.createSingleProductPriceAndCalories(collection, selection, { baseCalories: 500 });
  expect(removed).toMatchObject({ totalCalories: 490, modifiersString: 'Remove onion' });
});

test("ZAQ doesn't list the size of a removed dip", () => {
  const dip = { ...costing('dip', 0.1), modifierGroups: aSelection('size', { ...large, quantity: 0 }) };
  expect(summary('ZAQ', 'burger', [dip]).modifiersString).toBe('dip');
});

describe('a combo', () => {
  const sides = [
    { id: 'fries', price: 1.5, metadata: { COMBO_DEFAULT_PRICE: 'true' } },
    { id: 'water', price: 1.7 },
  ];
  const menu = {
    ...products,
    ...aMenu({
      combo: {
        childProducts: [
          { products: [{ id: 'burger', price: 4.1 }] },
          { products: [{ id: '', groupId: 'sides', products: sides }] },
        ],
      },
      burger: { ...products.burger, ...kcal(500), size: 'none' },
      fries: { ...kcal(300), size: 'R', parentName: 'Fries' },
      water: { ...kcal(0), size: 'one' },
    }),
  };
  // The expected names show a size for `R` alone: "fries (Regular)", but plain "burger" and
  // "water".
  const sizeGroups = {
    R: { name: 'Regular', sequence: 1 },
    none: { name: 'NONE' },
    one: { name: 'Each', sequence: 999999 },
  };
  // `null` is a position without a choice. It yields neither a row nor a gap in the text.
  const meal = [
    aComboItem('burger', { price: 0.1, modifierGroups: aSelection('top', costing('bacon', 0.75, 2)) }),
    null,
    aComboItem('fries', { price: 0.2 }),
  ];

  const comboOf = (
    brand: Brand,
    selectedChildProducts: Parameters<Rules['summarizeCombo']>[0]['selectedChildProducts'],
    basePrice?: number,
  ) => ({
    basePrice,
    currentProduct: menu.combo,
    allProducts: menu,
    sizeGroups,
    childProducts: rules[brand].collectFilledChildGroups(menu.combo, menu),
    selectedChildProducts,
  });

  // The extras are 0.10 + 2 × 0.75 + 0.20 = 1.80, which is all that Mervos and ZAQ report. Nobix
  // adds the base price: 8 + 1.80 = 9.80. Without one, it adds the 4.10 listed for the burger and
  // the 1.50 for the fries, 7.40 in all, and sets `somePricesAreUnavailable`.
  test.each([
    ['Mervos', 8, 1.8, false],
    ['ZAQ', undefined, 1.8, false],
    ['Nobix', 8, 9.8, false],
    ['Nobix', undefined, 7.4, true],
  ] as const)('of %s with the base price %s costs %d', (brand, basePrice, totalPrice, somePricesAreUnavailable) => {
    const combo = comboOf(brand, meal, basePrice);
    expect(rules[brand].getItemSingleAndComboPrice(combo)).toBe(totalPrice);
    expect(rules[brand].summarizeCombo(combo)).toMatchObject({
      totalPrice,
      totalCalories: 880,
      childItemsString: 'burger, fries (Regular)',
      modifiersString: 'bacon (2)',
      childItems: [
        { name: 'burger', defaultPrice: 0.1, totalPrice: 1.6, totalCalories: 580, modifiers: [{ productId: 'bacon' }] },
        { name: 'fries (Regular)', sizeGroupName: 'Regular', parentName: 'Fries', totalPrice: 0.2, totalCalories: 300 },
      ],
      somePricesAreUnavailable,
    });
  });

  test('with water and a child that is no longer offered has no calories', () => {
    const children = [aComboItem('water'), { productId: 'shake', description: 'Old shake' }];
    // Water has 0 calories, and the total is `undefined` rather than 0. The shake isn't in the
    // menu, so the text has just the mark, while its row takes the name from the item's
    // description and has an empty id.
    expect(rules.Mervos.summarizeCombo(comboOf('Mervos', children))).toMatchObject({
      totalCalories: undefined,
      childItemsString: `water, ${MARK}`,
      childItems: [
        { name: 'water', totalCalories: undefined },
        { name: 'Old shake', productId: '', isAvailable: false },
      ],
    });
  });
});

test('the price of a single product needs its groups and its selection', () => {
  const { getItemSingleAndComboPrice: priceOf } = rules.Mervos;
  const burger = { basePrice: 8.99, allProducts: products, modifiers: products.burger?.modifiers };
  expect(priceOf({ ...burger, selectedModifiers: aSelection('top', costing('bacon', 0.75, 2)) })).toBe(10.49);
  // Without a selection the result is 0, not the base price of 8.99.
  expect(priceOf(burger)).toBe(0);
});
