/*
 * Checks how the choices in a combo's slots get their prices, names and modifiers, and how
 * modifiers of modifiers are filled and filtered. `rules` holds the exports of both modules per
 * brand, so the same fixture can run through several brands and the results can be compared. The
 * last test needs no comparison and calls the imported function directly.
 */
import { EProductKinds, getFlatProducts } from '@corvane/core';
import { inEachBrand } from '../../../testing/inEachBrand';
import { aChoice, aGroup, aMenu, aModifier, aSelection } from '../../../testing/menuBuilders';
import { filterSelectedModifiers } from './modifierGroups';

/**
 * The modules are required inside the callback, not imported at the top, so that they can be
 * loaded separately for a brand.
 */
const rules = inEachBrand((): typeof import('./childSlots') & typeof import('./modifierGroups') => ({
  ...require('./childSlots'),
  ...require('./modifierGroups'),
}));

describe("a combo's slots", () => {
  const metadata = { COMBO_DEFAULT_PRICE: 'true' };
  const entrees = [
    { id: 'single', price: 2.29 },
    { id: 'double', price: 2.79 },
    { id: 'junior', price: 1.99 },
    { id: 'built', price: 9, metadata: { COMBO_DEFAULT_BUILD: 'true' } },
  ];
  const sides = {
    id: '',
    groupId: 'sides',
    comboSection: 'Side',
    products: [
      { id: 'rings', price: 2 },
      { id: 'fries', price: 1.5, metadata },
    ],
  };
  const combo = {
    childProducts: [{ products: entrees }, { products: [sides] }, { products: [{ id: 'cola', price: 1, metadata }] }],
  };
  const products = aMenu({ rings: { modifiers: [aGroup('dips', [aModifier('ranch')])] }, fries: {}, ranch: {} });

  // For Nobix, a choice costs what it adds to the slot's default. No entree is marked, so the
  // first one is the default: double costs 2.79 - 2.29 = 0.5, and the cheaper junior costs 0, not
  // -0.3. Fries are marked by their metadata, so rings cost 2 - 1.5 = 0.5. The built entree costs
  // 0 despite its price of 9, and cola keeps its full price.
  test.each([
    ['Mervos', [2.29, 2.79, 1.99, 9, 2, 1.5, 1]],
    ['ZAQ', [2.29, 2.79, 1.99, 9, 2, 1.5, 1]],
    ['Nobix', [0, 0.5, 0, 0, 0.5, 0, 1]],
  ] as const)('price each choice for %s', (brand, prices) => {
    const slots = rules[brand].collectFilledChildGroups(combo, products);
    expect(getFlatProducts(slots).map(({ defaultPrice }) => defaultPrice)).toEqual(prices);
  });

  // With double as the default, single and junior are cheaper and cost 0, never less.
  test.each([
    ['the one that it names, wherever that is listed', 'double', [0, 0, 0, 0]],
    ['the first one if it names none', undefined, [0, 0.5, 0, 0]],
  ])('have as the default of the first slot %s', (_, defaultProductId, upcharges) => {
    const named = { childProducts: [{ defaultProductId, products: entrees }] };
    // The same entrees, one level deeper. A group around them must not change which one is the
    // default.
    const grouped = {
      childProducts: [{ defaultProductId, products: [{ id: '', groupId: 'any', products: entrees }] }],
    };
    for (const each of [named, grouped]) {
      const slots = rules.Nobix.collectFilledChildGroups(each, products);
      expect(getFlatProducts(slots).map(({ defaultPrice }) => defaultPrice)).toEqual(upcharges);
    }
  });

  test('include the default side if the restaurant lacks the usual one', () => {
    const products = [
      { id: 'hoops', price: 2.49 },
      { id: 'rings', price: 2 },
    ];
    const childProducts = [{ products: entrees }, { defaultProductId: 'rings', products: [{ ...sides, products }] }];
    const [, sideSlot] = rules.Nobix.collectFilledChildGroups({ childProducts });
    // `toEqual` compares numbers exactly, and 2.49 - 2 isn't exactly 0.49 in floating point, so
    // the upcharge must come out rounded.
    expect(getFlatProducts([sideSlot ?? {}]).map(({ defaultPrice }) => defaultPrice)).toEqual([0.49, 0]);
  });

  test('filled without groups, keep their full prices, also for Nobix', () => {
    const [first] = rules.Nobix.collectFilledChildProducts(combo, products);
    // Even here the built entree costs 0 instead of 9.
    expect(first?.products.map(({ defaultPrice }) => defaultPrice)).toEqual([2.29, 2.79, 1.99, 0]);
  });

  test('name a group and fill its products with their modifiers', () => {
    const slots = rules.Mervos.collectFilledChildGroups(
      combo,
      products,
      { dips: { name: 'Dips' } },
      { sides: { name: 'Sides' } },
    );
    const rings = { id: 'rings', kind: EProductKinds.PRODUCT, comboSection: 'Side' };
    const modifiers = [{ displayName: 'Dips', modifierItems: [{ displayName: 'ranch' }] }];
    // The group's empty `id` is replaced by its `groupId`, and its `comboSection` is passed down
    // to the products.
    expect(slots[1]?.products).toMatchObject([
      { id: 'sides', name: 'Sides', kind: EProductKinds.GROUP, products: [{ ...rings, modifiers }, { id: 'fries' }] },
    ]);
  });
});

test('a modifier gets its own groups; if it has left the menu, it is removed, except for Nobix', () => {
  const products = aMenu({
    dip: { modifiers: [aGroup('size', [aModifier('large')])], nutritionData: { calories: '90' } },
    large: {},
  });
  const wings = {
    modifiers: [
      aGroup('extras', [aModifier('dip', { price: 0.75 }), aModifier('gone')]),
      aGroup('old', [aModifier('gone')]),
    ],
  };
  const dip = {
    displayName: 'dip',
    calories: '90',
    defaultPrice: 0.75,
    modifiers: [{ modifierItems: [{ displayName: 'large' }] }],
  };
  const gone = { modifierProductId: 'gone', displayName: '', calories: '0' };

  // `toMatchObject` also compares the lengths of arrays, so this proves that "gone" was removed,
  // and with it the group "old", which had nothing else.
  expect(rules.ZAQ.fillModifiersWithModifiers(wings, products, { extras: { name: 'Extras' } })).toMatchObject([
    { displayName: 'Extras', modifierItems: [dip] },
  ]);
  expect(rules.Nobix.fillModifiersWithModifiers(wings, products)).toMatchObject([
    { displayName: '', modifierItems: [dip, gone] },
    { modifierItems: [gone] },
  ]);
});

// Onion is a default, so its quantity 0 records that the customer took it off. Bacon isn't, so its
// 0 says nothing and is dropped. In a group that allows one choice, even the onion's 0 goes.
test.each([
  [3, [aChoice('onion', { quantity: 0 })]],
  [1, []],
])(
  'in a group that allows %d, these choices with quantity 0 stay, also if they are nested: %j',
  (maxQuantity, kept) => {
    const top = aGroup('top', [aModifier('onion', { defaultQuantity: 1 }), aModifier('bacon')], { maxQuantity });
    const unchosen = ['onion', 'bacon'].map((id) => aChoice(id, { quantity: 0 }));
    const selectionOf = (modifiers: typeof unchosen) => [
      ...aSelection('top', ...modifiers),
      ...aSelection('extras', aChoice('salad', { modifierGroups: aSelection('top', ...modifiers) })),
    ];
    const groups = [top, aGroup('extras', [aModifier('salad', { modifiers: [top] })])];
    expect(filterSelectedModifiers(selectionOf(unchosen), groups)).toEqual(selectionOf(kept));
  },
);
