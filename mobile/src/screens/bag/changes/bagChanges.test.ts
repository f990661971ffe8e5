/*
 * Checks how bag lines are turned into changes when products run out, leave the menu or get a new
 * price. The tests build small menus and lines with the builders, run them through the functions
 * of `bagChanges` and compare the outcome, often shortened to strings by `written`. A shared
 * burger, whose selection refuses the onion, serves several tests, while the others build a menu
 * of their own. Nothing touches the store, so the tests don't depend on each other's order.
 */
import { ActionCodes } from '@corvane/core';
import { aBagLine } from '@corvane/core/testing';
import { aChoice, aComboItem, aGroup, aMenu, aModifier, aSelection, FIXED } from '../../../../testing/menuBuilders';
import { BRAND_IDS } from '../../../config/brandIds';
import {
  type BagChange,
  canDropAddons,
  collectBagChanges,
  collectPriceChangesItemsBagChanges,
  findUnavailableIds,
  removeUnavailableChoices,
} from './bagChanges';

/**
 * The bun is `FIXED`, so a burger can't do without it, while its other modifiers can be dropped.
 * The combo's first slot takes just the burger, but its second has fries or tots, so one can
 * replace the other.
 */
const products = aMenu({
  burger: {
    modifiers: [aGroup('top', [aModifier('bun', FIXED), aModifier('bacon'), aModifier('cheese'), aModifier('onion')])],
  },
  combo: { childProducts: [{ products: [{ id: 'burger' }] }, { products: [{ id: 'fries' }, { id: 'tots' }] }] },
  bun: {},
  bacon: {},
  cheese: {},
  fries: { modifiers: [aGroup('top', [aModifier('cheese')])] },
  tots: {},
});
/**
 * Cheese comes before bacon on purpose: results follow the order of the selection, not that of the
 * sold-out ids. The quantity 0 makes the onion a refusal.
 */
const modifierGroups = aSelection('top', 'cheese', 'bacon', aChoice('onion', { quantity: 0 }));

/**
 * Shortens each change to a string, such as "edit cheese bacon". A bare "remove" means that the
 * change names no unavailable products.
 */
const written = (changes: BagChange[]) =>
  changes.map(({ modifyingEnabled, unavailableProducts }) =>
    [modifyingEnabled ? 'edit' : 'remove', ...unavailableProducts.map(({ id }) => id)].join(' '),
  );

// When the burger itself is gone, its bacon isn't named as well. A sold-out onion changes nothing,
// because this customer refused it.
test.each([
  [['burger', 'bacon'], ['remove']],
  [['bun'], ['remove']],
  [['bacon', 'cheese'], ['edit cheese bacon']],
  [['onion'], []],
  [undefined, []],
])('a burger without its onion, when %j ran out', (unavailableIds, expected: string[]) => {
  expect(written(collectBagChanges([aBagLine({ modifierGroups })], { products, unavailableIds }))).toEqual(expected);
});

// In the second row, the burger is refused along with toppings that the menu still has, so the
// toppings don't count. In the last row the burger isn't refused, so the cheese does.
test.each([
  ['a topping that only the fries don’t take', ['bacon'], []],
  ['a burger with its toppings', ['burger', 'bacon', 'cheese'], ['burger']],
  ['fries that ask for a dip', ['fries'], []],
  ['a topping that has run out', ['cheese'], ['cheese']],
])('of %s, only what has sold out counts as unavailable in other dishes', (_, refusedIds, soldOut) => {
  const dips = aGroup('dip', [aModifier('mayo')], { minQuantity: 1 });
  // The spread replaces the fries as a whole, so here they have a required dip group and no
  // toppings.
  const menu = { ...products, ...aMenu({ fries: { modifiers: [dips] } }) };
  const lines = [
    aBagLine({ modifierGroups }),
    aBagLine({ productId: 'fries', modifierGroups: aSelection('top', 'bacon') }),
  ];
  expect(findUnavailableIds(refusedIds, lines, { products: menu })).toEqual(soldOut);
});

const wings = { modifiers: [aGroup('sauce', [aModifier('blend')])] };

// The heat is chosen inside the sauce, so the search has to go down into nested selections. In the
// second menu `mild` has no entry, yet it must still be reported under its id.
test.each([
  ['ran out', aMenu({ wings, blend: {}, mild: {} })],
  ['left the menu', aMenu({ wings, blend: {} })],
])('wings whose sauce was chosen with a heat that %s can be edited', (_, products) => {
  const sauce = aChoice('blend', { modifierGroups: aSelection('heat', 'mild') });
  const lines = [aBagLine({ productId: 'wings', modifierGroups: aSelection('sauce', sauce) })];
  const changes = collectBagChanges(lines, { products, unavailableIds: ['mild'] });
  expect(written(changes)).toEqual(['edit mild']);
});

// Without mayo, the customer can switch to ranch. Once both are gone, the required group can't be
// filled, but the change still names the mayo.
test('a dish whose dips have all run out can only be removed', () => {
  const dips = aGroup('dip', [aModifier('mayo'), aModifier('ranch')], { minQuantity: 1 });
  const menu = aMenu({ strips: { modifiers: [dips] }, mayo: {}, ranch: {} });
  const line = aBagLine({ productId: 'strips', modifierGroups: aSelection('dip', 'mayo') });
  const changesWithout = (...unavailableIds: string[]) => collectBagChanges([line], { products: menu, unavailableIds });
  expect(written([...changesWithout('mayo'), ...changesWithout('mayo', 'ranch')])).toEqual([
    'edit mayo',
    'remove mayo',
  ]);
});

// Sold-out fries show the brand difference: elsewhere the customer can switch to tots, but at
// Nobix a combo that lost an item can't be edited. Cheese is on both the burger and the fries, yet
// is named once. Tots weren't chosen, so they don't matter.
test.each([
  [['combo'], ['remove'], ['remove']],
  [['burger'], ['remove burger'], ['remove burger']],
  [['bun'], ['remove burger'], ['remove burger']],
  [['fries'], ['edit fries'], ['remove fries']],
  [['cheese'], ['edit cheese'], ['edit cheese']],
  [['tots'], [], []],
])('a combo, when %j ran out: %j, and for Nobix %j', (unavailableIds, others: string[], nobix: string[]) => {
  const childItems = [
    aComboItem('burger', { modifierGroups }),
    aComboItem('fries', { modifierGroups: aSelection('top', 'cheese') }),
  ];
  const changesFor = (brand: string) =>
    written(collectBagChanges([aBagLine({ productId: 'combo', childItems })], { products, unavailableIds }, brand));
  expect([BRAND_IDS.Mervos, BRAND_IDS.ZAQ, BRAND_IDS.Nobix].map(changesFor)).toEqual([others, others, nobix]);
});

// Both burgers contain the id `onion`, so the quantity decides: 1 is removed and 0 stays.
test('a combo that loses the onion of one burger keeps the wish for no onion on the other', () => {
  const burgerWith = (quantity: number) =>
    aComboItem('burger', { modifierGroups: aSelection('top', 'bacon', aChoice('onion', { quantity })) });
  const line = aBagLine({ productId: 'combo', childItems: [burgerWith(1), burgerWith(0)] });
  expect(removeUnavailableChoices(line, ['onion']).childItems).toEqual([
    aComboItem('burger', { modifierGroups: aSelection('top', 'bacon') }),
    burgerWith(0),
  ]);
});

// The onion has a default quantity of 1, so dropping `no-onion` would bring it back. One such id
// among several is enough for a no, as the third case shows.
test('bacon that ran out can be dropped, but not a refusal, without which the onions would come back', () => {
  const levels = [{ ...aModifier('no-onion'), actionCodes: [ActionCodes.NO] }, aModifier('onion')];
  const items = [aModifier('bacon'), { ...aModifier('onion', { defaultQuantity: 1 }), modifierItems: levels }];
  const menu = aMenu({ burger: { modifiers: [aGroup('top', items)] }, bacon: {}, onion: {}, 'no-onion': {} });
  const line = aBagLine({ modifierGroups: aSelection('top', 'bacon', 'no-onion') });
  expect([['bacon'], ['no-onion'], ['bacon', 'no-onion']].map((ids) => canDropAddons(line, ids, menu))).toEqual([
    true,
    false,
    false,
  ]);

  // Here the refusal is a quantity of 0 on the onion itself, without a modifier of its own.
  const soup = aMenu({ burger: { modifiers: [aGroup('top', [aModifier('onion', FIXED)])] }, onion: {} });
  const withoutOnion = aBagLine({ modifierGroups: aSelection('top', aChoice('onion', { quantity: 0 })) });
  expect(canDropAddons(withoutOnion, ['onion'], soup)).toBe(false);
});

// Neither item has a product to take a name from, so the `displayName` of the slot at the same
// position is used.
test('the items of a combo that left the menu are called by their places in it', () => {
  const slots = ['Side', 'Drink'].map((displayName) => ({ displayName, products: [] }));
  const line = aBagLine({ productId: 'combo', childItems: [aComboItem('fries'), aComboItem('cola')] });
  const products = aMenu({ combo: { childProducts: slots } });
  const [change] = collectBagChanges([line], { products, unavailableIds: ['fries', 'cola'] }, BRAND_IDS.ZAQ);
  expect(change?.unavailableProducts.map(({ displayName }) => displayName)).toEqual(['Side', 'Drink']);
});

// The index serves as `lineItemId`, which tells the two burgers at 0 and 3 apart. The combo at 1
// has no new price and is skipped, and the bun has no modifiers to edit.
test('every line of a product with a new price is listed, and can be edited if it has something to edit', () => {
  const lines = ['burger', 'combo', 'bun', 'burger'].map((productId, lineItemId) =>
    aBagLine({ productId, lineItemId }),
  );
  const priceChanges = { actualPrice: 6, requestedPrice: 5 };
  const changes = ['bun', 'burger'].map((productId) => ({ productId, ...priceChanges }));
  expect(collectPriceChangesItemsBagChanges(lines, { products }, changes)).toMatchObject([
    { lineItemId: 0, modifyingEnabled: true, priceChanges },
    { lineItemId: 2, modifyingEnabled: false, priceChanges },
    { lineItemId: 3, modifyingEnabled: true, priceChanges },
  ]);
});
