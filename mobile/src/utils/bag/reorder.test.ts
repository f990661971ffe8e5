import { ActionCodes, PriceType, type SelectedModifier, type SelectedModifierGroup } from '@corvane/core';
import { aBagLine } from '@corvane/core/testing';
import { inEachBrand } from '../../../testing/inEachBrand';
import { aChoice, aComboItem, aGroup, aMenu, aModifier, aSelection } from '../../../testing/menuBuilders';
import { getFlatModifiers } from './lineContents';
import { withDefaultToppings } from './withDefaultToppings';

const rules = inEachBrand<typeof import('./reorder') & typeof import('./refreshPrices')>(() => ({
  ...require('./reorder'),
  ...require('./refreshPrices'),
}));
const { getAddToBagItems, transformOrderItemToBagItem } = rules.Mervos;

const BY_DEFAULT = { defaultQuantity: 1, price: 0.1 };
const products = aMenu({
  burger: {
    defaultPrice: 6,
    modifiers: [
      aGroup('top', [aModifier('onion', BY_DEFAULT), aModifier('bacon')]),
      aGroup('sauce', [aModifier('mild', BY_DEFAULT), aModifier('hot')], { maxQuantity: 1 }),
    ],
  },
  hotDog: {
    modifiers: [
      aGroup('top', [
        aModifier('relish', { modifierItems: [aModifier('no-relish', { actionCodes: [ActionCodes.NO] })] }),
      ]),
    ],
  },
  combo: {
    childProducts: [
      { defaultProductId: 'wrap', products: [{ id: 'wrap', price: 3 }] },
      {
        products: [
          {
            id: '',
            groupId: 'sides',
            products: [
              { id: 'fries', price: 1.5, metadata: { COMBO_DEFAULT_PRICE: 'true' } },
              { id: 'rings', price: 2.29 },
            ],
          },
        ],
      },
    ],
  },
});

test('a burger that was ordered for 5 becomes a new line', () => {
  const [line] = getAddToBagItems([aBagLine({ quantity: 2, description: 'Big burger' })], products);
  expect(line).toMatchObject({ productId: 'burger', displayName: 'Big burger', quantity: 2, price: 6 });
  expect(line).not.toHaveProperty('lineItemId');
});

test.each<[string, SelectedModifierGroup[] | undefined, string[]]>([
  ['no modifiers', undefined, ['onion x1 0.1', 'mild x1 0.1']],
  [
    'an addition',
    aSelection('top', 'onion', aChoice('bacon', { price: 1 })),
    ['onion x1 0.1', 'bacon x1 1', 'mild x1 0.1'],
  ],
  ['a default taken off', aSelection('top', aChoice('onion', { quantity: 0 })), ['onion x0 0.1', 'mild x1 0.1']],
  ['what is no longer offered', aSelection('top', 'gone', 'onion'), ['gone x1 0', 'onion x1 0']],
  ['more than is offered', aSelection('top', aChoice('onion', { quantity: 9 })), ['onion x9 0']],
  [
    'what was taken off, and is not on the menu now',
    aSelection('top', 'onion', aChoice('gone', { quantity: 0 })),
    ['onion x1 0.1', 'gone x0 0', 'mild x1 0.1'],
  ],
  [
    'a choice of "No relish", which only a hot dog still has',
    aSelection('top', 'onion', 'no-relish'),
    ['onion x1 0.1', 'no-relish x1 0', 'mild x1 0.1'],
  ],
  ['what did not come with it then', aSelection('top', 'bacon'), ['bacon x1 0', 'onion x0 0.1', 'mild x1 0.1']],
  ['another sauce than the default', aSelection('sauce', 'hot'), ['onion x1 0.1', 'hot x1 0', 'mild x0 0.1']],
])('the modifiers of an order with %s', (_, modifierGroups, expected) => {
  const [line] = getAddToBagItems([aBagLine({ modifierGroups })], products);
  const modifiers = getFlatModifiers(line?.modifierGroups);
  expect(modifiers.map(({ productId, quantity, price }) => `${productId} x${quantity} ${price}`)).toEqual(expected);
});

test('nested choices of a modifier are reordered too', () => {
  const large = aChoice('large', { price: 0.5, sizeGroupId: 'L' });
  const hot = aChoice('hot', { price: 0, modifierGroups: aSelection('size', large) });
  const [line] = getAddToBagItems([aBagLine({ modifierGroups: aSelection('sauce', hot) })], products);
  expect(getFlatModifiers(line?.modifierGroups)).toContainEqual(hot);
});

test.each([
  ['Mervos', [3, 2.29]],
  ['ZAQ', [3, 2.29]],
  ['Nobix', [0, 0.79]],
] as const)("a %s combo's children come back at what they add today", (brand, prices) => {
  const combo = aBagLine({
    productId: 'combo',
    childItems: [aComboItem('wrap', { price: 9 }), aComboItem('rings', { price: 9 })],
  });
  const { getAddToBagItems, updateBagItemsPrices } = rules[brand];
  const [line] = updateBagItemsPrices(getAddToBagItems([combo], products), products);
  expect(line?.childItems?.map(({ price }) => price)).toEqual(prices);
});

test('transformOrderItemToBagItem keeps a special price, and removes empty groups', () => {
  const line = aBagLine({ priceType: PriceType.PROMO, description: 'Big burger', modifierGroups: aSelection('top') });
  expect(transformOrderItemToBagItem(line, products.burger)).toEqual({
    productId: 'burger',
    price: 5,
    priceType: PriceType.PROMO,
    quantity: 1,
    modifierGroups: [],
    displayName: 'Big burger',
  });
  expect(Object.values(rules).map((own) => own.transformOrderItemToBagItem(aBagLine()).modifierGroups)).toEqual([
    [],
    [],
    undefined,
  ]);
});

test.each<[string, SelectedModifier[], string[]]>([
  ['only what was added', [aChoice('bacon')], ['bacon x1', 'onion x1', 'lettuce x1']],
  ['a part of what comes with it', [aChoice('lettuce')], ['lettuce x1']],
  ['what was taken off', [aChoice('onion', { quantity: 0 })], ['onion x0']],
])('if an order lists %s, the other toppings are either the defaults or removed', (_, named, expected) => {
  const top = aGroup('top', [aModifier('onion', BY_DEFAULT), aModifier('lettuce', BY_DEFAULT), aModifier('bacon')]);
  const { modifierGroups } = withDefaultToppings(
    aBagLine({ modifierGroups: aSelection('top', ...named) }),
    aMenu({ burger: { modifiers: [top] }, onion: 0, lettuce: 0, bacon: 0 }),
  );
  expect(getFlatModifiers(modifierGroups).map(({ productId, quantity }) => `${productId} x${quantity}`)).toEqual(
    expected,
  );
});
