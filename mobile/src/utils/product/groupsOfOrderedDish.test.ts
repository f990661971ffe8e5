/*
 * Checks that a modifier ordered with quantity 0 comes back as a default item only where that
 * means a removal, not an undone addition.
 */
import { ActionCodes, isChosenByDefault } from '@corvane/core';
import { aChoice, aGroup, aMenu, aModifier, aSelection } from '../../../testing/menuBuilders';
import { groupsOfOrderedDish } from './groupsOfOrderedDish';

/**
 * Cheese has an amount below it, so the lookup never takes this for a plain extra; only the action
 * code stops a removal.
 */
const extraCheese = aModifier('extra-cheese', { actionCodes: [ActionCodes.EXTRA] });
/**
 * Onions are in no group but need their entry, since a removed default without a product is left
 * out.
 */
const products = aMenu({
  burger: {
    modifiers: [
      aGroup('toppings', [
        aModifier('pickles', { defaultQuantity: 1 }),
        aModifier('bacon'),
        aModifier('cheese', { modifierItems: [extraCheese] }),
      ]),
    ],
  },
  pickles: {},
  bacon: {},
  cheese: {},
  'extra-cheese': {},
  onions: {},
});

// The menu no longer contains the ordered dish, so only the burger tells what the modifiers are.
test.each([
  ['a default of another dish', 'pickles', true],
  ['an ingredient with selectable amounts', 'cheese', true],
  ['an ingredient that no dish offers now', 'onions', true],
  ['an extra, which the customer has undone', 'bacon', false],
  ['an amount, which the customer has undone', 'extra-cheese', false],
])('quantity 0 of %s (%s) is a removal: %s', (_, id, isRemoval) => {
  const modifierGroups = aSelection('toppings', aChoice(id, { quantity: 0 }));
  const [group] = groupsOfOrderedDish({ productId: 'gone', modifierGroups }, products);
  // Pickles yield a new item with default quantity 1, bacon the burger's own item without one.
  expect(group?.modifierItems?.some(isChosenByDefault) ?? false).toBe(isRemoval);
});
