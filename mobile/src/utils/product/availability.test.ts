import { inEachBrand } from '../../../testing/inEachBrand';
import { aGroup, aMenu, aModifier, FIXED, SOLD_OUT } from '../../../testing/menuBuilders';
import { hasMainIngredient } from './availability';
import { calculateSodiumContent } from './sodium';

const rules = inEachBrand<typeof import('./availability')>(() => require('./availability'));

const needing = (...items: Parameters<typeof aGroup>[1]) => ({
  modifiers: [aGroup('recipe', items, { minQuantity: 1 })],
});
const inLevels = (id: string, ...ids: string[]) =>
  aModifier(id, { ...FIXED, modifierItems: ids.map((level) => aModifier(level)) });
const comboOf = (ids: string[], { drink = 'plain', usual }: { drink?: string; usual?: string } = {}) => ({
  hasChildItems: true,
  childProducts: [
    { isEntree: true, defaultProductId: usual, products: ids.map((id) => ({ id })) },
    { products: [{ id: 'out' }, { id: 'drinks', groupId: 'drinks', products: [{ id: drink }] }] },
  ],
});
const unmarked = ({ childProducts, ...combo }: ReturnType<typeof comboOf>) => ({
  ...combo,
  childProducts: childProducts.map((slot) => ({ ...slot, isEntree: undefined })),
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
  expect(ids.filter((id) => hasMainIngredient(id, products))).toEqual([
    'plain',
    'whole',
    'outButWhole',
    'levelOffMenu',
  ]);
});

test.each([
  ['with whole entrées', comboOf(['plain', 'whole']), ['Mervos', 'ZAQ', 'Nobix']],
  ['of which one entrée lacks an ingredient', comboOf(['plain', 'lacking']), ['Mervos', 'ZAQ']],
  ['whose usual entrée is there', comboOf(['plain', 'out'], { usual: 'plain' }), ['Mervos', 'ZAQ', 'Nobix']],
  ['whose usual entrée is sold out', comboOf(['plain', 'out'], { usual: 'out' }), ['Mervos', 'ZAQ']],
  ['whose only entrée lacks an ingredient', comboOf(['lacking']), []],
  ['with no drink left', comboOf(['plain'], { drink: 'lacking' }), []],
  ['that marks no slot as the entrée', unmarked(comboOf(['plain'])), ['Mervos', 'ZAQ', 'Nobix']],
  ['without slots', { hasChildItems: true }, []],
  ['that is sold out itself', { ...comboOf(['plain']), ...SOLD_OUT }, []],
])('the brands that can sell a combo %s', (_, combo, brands: string[]) => {
  const menu = { ...products, ...aMenu({ combo }) };
  const making = Object.entries(rules).filter(([, own]) => own.canBeMade('combo', menu));
  expect(making.map(([brand]) => brand)).toEqual(brands);
});

test.each([
  ['a required group with something left', products.whole?.modifiers, true],
  ['a required group that ran out', products.lacking?.modifiers, false],
  ['an optional and an empty group', [aGroup('extras', [aModifier('out')]), ...needing().modifiers], true],
  ['no groups', [], true],
  ['unknown groups', undefined, false],
])('only ZAQ checks the required groups: %s', (_, groups, isAvailable) => {
  expect(Object.values(rules).map((own) => own.isSelectionsAvailable(groups, products))).toEqual([
    true,
    isAvailable,
    true,
  ]);
});

test("sodium is the sum of each product's first sodium fact, and an unreadable one does not hide the rest", () => {
  const facts = (...values: [string, string | number][]) => ({
    nutritionData: { nutritionalFacts: values.map(([name, value]) => ({ name, value })) },
  });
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
