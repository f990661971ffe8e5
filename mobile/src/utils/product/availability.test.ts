/*
 * Checks which dishes and combos on a small menu can still be sold, and how sodium adds up over a
 * meal. One shared menu holds the different ways a dish can run out, and the tables refer to its
 * ids. The combo table runs once for each brand, because `canBeMade` branches on the brand.
 */
import { inEachBrand } from '../../../testing/inEachBrand';
import { aGroup, aMenu, aModifier, FIXED, SOLD_OUT } from '../../../testing/menuBuilders';
import { hasMainIngredient, isSelectionsAvailable } from './availability';
import { calculateSodiumContent } from './sodium';

const rules = inEachBrand<typeof import('./availability')>(() => require('./availability'));

const needing = (...items: Parameters<typeof aGroup>[1]) => ({
  modifiers: [aGroup('recipe', items, { minQuantity: 1 })],
});
const inLevels = (id: string, ...ids: string[]) =>
  aModifier(id, { ...FIXED, modifierItems: ids.map((level) => aModifier(level)) });
/**
 * The default of 2 outweighs the maximum of 1, so this single item still supplies the 2 units that
 * the group needs.
 */
const twoOfOne = aGroup('cheese', [aModifier('plain', { defaultQuantity: 2, maxQuantity: 1 })], { minQuantity: 2 });
/**
 * The second slot pairs a sold-out product with a nested group, so it can be filled only if the
 * check looks inside the group.
 */
const comboOf = (ids: string[], { drink = 'plain', usual }: { drink?: string; usual?: string } = {}) => ({
  hasChildItems: true,
  childProducts: [
    { isEntree: true, defaultProductId: usual, products: ids.map((id) => ({ id })) },
    { products: [{ id: 'out' }, { id: 'drinks', groupId: 'drinks', products: [{ id: drink }] }] },
  ],
});
const products = aMenu({
  plain: {},
  out: SOLD_OUT,
  whole: needing(aModifier('plain', FIXED), aModifier('out')),
  lacking: needing(aModifier('out', FIXED)),
  outButWhole: { ...SOLD_OUT, ...needing(aModifier('plain', FIXED)) },
  emptyRecipe: needing(),
  levelOffMenu: needing(inLevels('levels', 'plain', 'gone')),
  levelOut: needing(inLevels('levels', 'plain', 'out')),
  usualLevelOut: needing(inLevels('out', 'plain')),
});

test('lists the products whose main ingredients are available', () => {
  const ids = [...Object.keys(products), 'gone'];
  // `outButWhole` passes because a dish with groups is judged by its needed items, not by its own
  // availability. The item `levels` isn't on the menu itself, so one available amount is enough,
  // whereas `usualLevelOut` fails because its item is marked as sold out.
  expect(ids.filter((id) => hasMainIngredient(id, products))).toEqual([
    'plain',
    'whole',
    'outButWhole',
    'levelOffMenu',
    'levelOut',
  ]);
});

test.each([
  ['with whole entrées', comboOf(['plain', 'whole']), true],
  ['of which one entrée lacks an ingredient', comboOf(['plain', 'lacking']), true],
  ['whose usual entrée is sold out', comboOf(['plain', 'out'], { usual: 'out' }), true],
  ['whose only entrée lacks an ingredient', comboOf(['lacking']), false],
  ['with no drink left', comboOf(['plain'], { drink: 'lacking' }), false],
  ['without slots', { hasChildItems: true }, false],
  ['that is sold out itself', { ...comboOf(['plain']), ...SOLD_OUT }, false],
])('a combo %s can be made: %s', (_, combo, canBeMade) => {
  const menu = { ...products, ...aMenu({ combo }) };
  // The answers must agree in all three brands, although ZAQ skips the main ingredient check:
  // `lacking` fails there too, because of its needed items.
  expect(Object.values(rules).map((own) => own.canBeMade('combo', menu))).toEqual([canBeMade, canBeMade, canBeMade]);
});

test.each([
  ['a required group with something left', products.whole?.modifiers, true],
  ['a required group that ran out', products.lacking?.modifiers, false],
  ['a required group that lost one amount of an item', needing(inLevels('plain', 'out')).modifiers, true],
  ['a required group with more by default than its maximum', [twoOfOne], true],
  ['an optional and an empty group', [aGroup('extras', [aModifier('out')]), ...needing().modifiers], true],
  ['no groups', [], true],
  ['unknown groups', undefined, false],
])('enough is left to choose from in %s: %s', (_, groups, isAvailable) => {
  expect(isSelectionsAvailable(groups, products)).toBe(isAvailable);
});

test("sodium is the sum of each product's first sodium fact, and an unreadable one does not hide the rest", () => {
  const facts = (...values: [string, string | number][]) => ({
    nutritionData: { nutritionalFacts: values.map(([name, value]) => ({ name, value })) },
  });
  // The total is 300 + 200 + 2450 + 5 = 2955. The first product's second sodium fact is skipped,
  // and `n/a` and missing facts add 0.
  const meal = [
    facts(['Fat', 9], ['SODIUM (mg)', '300'], ['sodium', 5]),
    facts(['Sodium', 200]),
    facts(['Sodium', '2,450 mg']),
    facts(['Sodium', '<5mg']),
    facts(['Sodium', 'n/a']),
    {},
  ];
  expect(calculateSodiumContent(meal)).toBe(2955);
});
