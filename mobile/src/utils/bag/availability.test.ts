import { ActionCodes, type BagLine } from '@corvane/core';
import { aBagLine } from '@corvane/core/testing';
import { loadAs } from '../../../../testing/loadAs';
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
import { collectFilledChildGroups } from '../product/childSlots';
import { getUnavailableItemIds } from '../unused';
import { getUnavailableItems, isBagItemUnavailable } from './lineAvailability';
import { lineAvailabilityOf } from './lineProblems';

type Rules = typeof import('./lineProblems') & typeof import('./splitBag');
const load = (): Rules => ({ ...require('./lineProblems'), ...require('./splitBag') });
const rules = inEachBrand(load);

const products = aMenu({
  burger: {
    modifiers: [
      aGroup('top', [
        aModifier('bun', FIXED),
        ...['bacon', 'cheese', 'easyBacon', 'priceless'].map((id) => aModifier(id)),
        aModifier('onion', { modifierItems: [aModifier('extraOnion')] }),
      ]),
    ],
  },
  wings: { modifiers: [aGroup('sauce', [aModifier('bacon'), aModifier('cheese')], { minQuantity: 1 })] },
  combo: { childProducts: [{ products: [{ id: 'burger' }] }, { products: [{ id: 'shake' }, { id: 'priceless' }] }] },
  bun: {},
  bacon: SOLD_OUT,
  shake: SOLD_OUT,
  cheese: {},
  onion: {},
  extraOnion: {},
  easyBacon: { relatedProducts: ['bacon'] },
  priceless: { defaultPrice: undefined },
  notForSale: { isSaleable: false },
  unstated: { isSaleable: undefined },
});
const burgerWith = (...modifiers: Parameters<typeof aSelection>[1][]) =>
  aBagLine({ modifierGroups: aSelection('top', ...modifiers) });
const comboOf = (...childItems: NonNullable<BagLine['childItems']>) => aBagLine({ productId: 'combo', childItems });

test('a product can be ordered if it is on the menu, available and saleable', () => {
  const ids = ['burger', 'unstated', 'shake', 'notForSale', 'gone'];
  expect(ids.filter((productId) => isBagItemUnavailable({ productId }, products))).toEqual([
    'shake',
    'notForSale',
    'gone',
  ]);
});

test('lines marked for removal do not count as unavailable', () => {
  const lines = ['shake', 'gone', 'burger', 'shake'].map((productId, lineItemId) =>
    aBagLine({ productId, lineItemId }),
  );
  expect(getUnavailableItemIds(products, lines, [1])).toEqual(['shake', 'shake']);
});

test("a sold-out modifier is listed unless it is fixed or removed; without slots, a child's fixed parts are listed too", () => {
  const menu = { ...products, ...aMenu({ bun: SOLD_OUT }) };
  const idsIn = (...[line, slots]: [BagLine, ReturnType<typeof collectFilledChildGroups>?]) =>
    getUnavailableItems(menu, line, slots).map(({ productId }) => productId);
  const combo = comboOf(
    aComboItem('burger', { modifierGroups: aSelection('top', 'bun', 'bacon') }),
    aComboItem('shake'),
  );

  expect(idsIn(burgerWith('bun', 'cheese', 'bacon', 'gone'))).toEqual(['bacon', 'gone']);
  expect(idsIn(burgerWith(aChoice('bacon', { quantity: 0 })))).toEqual([]);
  expect(idsIn(combo, collectFilledChildGroups(menu.combo, menu))).toEqual(['bacon', 'shake']);
  expect(idsIn(combo)).toEqual(['bun', 'bacon', 'shake']);
});

test.each([
  ['all available', burgerWith('cheese', aChoice('bacon', { quantity: 0 })), []],
  ['its product gone', aBagLine({ productId: 'gone' }), ['Mervos', 'ZAQ', 'Nobix']],
  ['a sold-out modifier', burgerWith('bacon'), ['Mervos', 'ZAQ', 'Nobix']],
  ['a modifier without a price', burgerWith('priceless'), []],
  ['a sold-out child', comboOf(aComboItem('burger'), aComboItem('shake')), ['Mervos', 'ZAQ', 'Nobix']],
  ['a child without a price', comboOf(aComboItem('burger'), aComboItem('priceless')), []],
  ['a modifier whose relative is sold out', burgerWith('easyBacon'), []],
  ['a choice that its dish has begun to ask for', aBagLine({ productId: 'wings' }), ['Mervos', 'ZAQ', 'Nobix']],
])('the brands whose bag marks a line with %s', (_, line, brands: string[]) => {
  const marking = Object.entries(rules).filter(([, own]) => own.findUnavailableProductIds([line], products).has(101));
  expect(marking.map(([brand]) => brand)).toEqual(brands);
});

test.each([
  ['a topping', burgerWith('bacon'), {}, 'needsChange'],
  [
    'the onions for its extra onions, which checkout can drop',
    burgerWith('extraOnion'),
    { onion: SOLD_OUT },
    'inStock',
  ],
  ['a part that the dish needs', burgerWith('cheese'), { bun: SOLD_OUT }, 'soldOut'],
  ['a drink of which there are others', comboOf(aComboItem('burger'), aComboItem('shake')), {}, 'needsChange'],
  ['the last drink', comboOf(aComboItem('burger'), aComboItem('shake')), { priceless: SOLD_OUT }, 'soldOut'],
  ['a part of the only entrée', comboOf(aComboItem('burger'), aComboItem('priceless')), { bun: SOLD_OUT }, 'soldOut'],
  ['nothing that was chosen', comboOf(aComboItem('burger'), aComboItem('priceless')), {}, 'inStock'],
])('a line after this has run out: %s', (_, line, soldOut, stock) => {
  expect(lineAvailabilityOf(line, { ...products, ...aMenu(soldOut) })).toBe(stock);
});

describe('a line at a restaurant whose dish differs', () => {
  const noOnion = { ...aModifier('no-onion'), actionCodes: [ActionCodes.NO] };
  const menu = aMenu({
    classic: { modifiers: [aGroup('top', [{ ...aModifier('onion'), modifierItems: [noOnion] }])] },
    plain: { modifiers: [aGroup('top', [aModifier('bun', FIXED)])] },
    onionSoup: { modifiers: [aGroup('top', [aModifier('onion', FIXED)])] },
    doubleCheese: { modifiers: [aGroup('top', [aModifier('cheese', { defaultQuantity: 2, maxQuantity: 1 })])] },
    ...Object.fromEntries(['bun', 'cheese', 'onion', 'no-onion'].map((id) => [id, {}])),
  });

  test.each([
    ['no onions, from a dish without any', 'plain', 'no-onion', 1, 'inStock'],
    ['no onions, from a dish that needs them', 'onionSoup', 'no-onion', 1, 'needsChange'],
    ['onions taken off a dish without any', 'plain', 'onion', 0, 'inStock'],
    ['onions taken off a dish that needs them', 'onionSoup', 'onion', 0, 'needsChange'],
    ['as much cheese as comes with it', 'doubleCheese', 'cheese', 2, 'inStock'],
    ['more cheese than it takes', 'doubleCheese', 'cheese', 3, 'needsChange'],
  ])('%s', (_, productId, topping, quantity, stock) => {
    const line = aBagLine({ productId, modifierGroups: aSelection('top', aChoice(topping, { quantity })) });
    expect(lineAvailabilityOf(line, menu)).toBe(stock);
  });
});

test('Nobix checks what was chosen with a line, and the other brands check the list of unavailable products', () => {
  const validity = (line: BagLine, unavailable = {}) =>
    Object.values(rules).map(({ isValidItem }) => isValidItem(line, products, unavailable));
  expect(validity(burgerWith('bacon'))).toEqual([true, true, false]);
  expect(validity(burgerWith('bun'), aMenu({ burger: {} }))).toEqual([false, false, true]);
});

describe('splitting the bag', () => {
  const lines = [
    aBagLine(),
    aBagLine({ lineItemId: 201, productId: 'shake' }),
    aBagLine({ lineItemId: 301, productId: 'cheese' }),
  ];
  const unavailable = aMenu({ burger: {}, other: {} });

  test.each(Object.entries(rules))('%s keeps all lines, also when the store takes no orders', (_, own) => {
    for (const filter of [own.filterBagItems, own.filterNobixBagItems]) {
      expect(filter(lines, products, unavailable, true).bagItems).toEqual(lines);
      expect(filter(lines, products, unavailable, false).bagItems).toEqual(lines);
    }
  });

  test('a brand with a section for unavailable lines moves them there', () => {
    const { filterBagItems, filterNobixBagItems } = loadAs('Mervos', load, { BRAND: 'OSV', BRAND_ID: 'OSV' });
    expect(filterBagItems(lines, products, unavailable, true).unavailableBagItems).toEqual(lines.slice(0, 2));
    expect(filterNobixBagItems(lines, products, unavailable, true).unavailableBagItems).toEqual(lines.slice(1, 2));
    expect(filterBagItems(lines, products, unavailable, false)).toEqual({
      bagItems: [],
      unavailableBagItems: lines,
      unavailableBagProducts: { burger: unavailable.burger },
    });
  });
});

test('an unavailable addition increases only the equal line, or is appended with the next free id', () => {
  const held = [burgerWith('bacon'), { ...burgerWith('cheese'), lineItemId: 201 }];
  const after = (addition: BagLine) =>
    rules.Mervos.generateUnavailableItems(held, [aBagLine({ lineItemId: 301 })], { ...addition, quantity: 2 }).map(
      ({ lineItemId, quantity }) => `${lineItemId} x${quantity}`,
    );
  expect(after(burgerWith('cheese'))).toEqual(['101 x1', '201 x3']);
  expect(after(burgerWith('bun'))).toEqual(['101 x1', '201 x1', '401 x2']);
});
