/*
 * Checks how a group's free quantity is shared among the chosen toppings, first as charged units
 * per choice, then as the price shown beside bacon. Both tables use the same items, so a changed
 * price or default can shift results in each.
 */
import { ActionCodes } from '@corvane/core';
import { aChoice, aGroup, aModifier, aSelection } from '../../../testing/menuBuilders';
import { displayedItemPrice, getPricedChoices } from './choicePrices';

type Units = Record<string, number>;

const PRICES: Units = { cheese: 1, bacon: 2, egg: 0.5, 'no-onions': 0 };
const bacon = aModifier('bacon', { price: PRICES.bacon });
/**
 * Cheese comes with the dish once, and `no-onions` exists only as a variant nested under onions.
 */
const items = [
  bacon,
  aModifier('cheese', { price: PRICES.cheese, defaultQuantity: 1 }),
  aModifier('egg', { price: PRICES.egg }),
  aModifier('onions', { modifierItems: [aModifier('no-onions', { actionCodes: [ActionCodes.NO] })] }),
];
const choose = (groupId: string, units: Units) =>
  aSelection(groupId, ...Object.entries(units).map(([id, quantity]) => aChoice(id, { price: PRICES[id], quantity })));

// With 3 cheese and 1 bacon, one cheese is included, which leaves one free unit. It goes to the
// second cheese, because cheese is cheaper than bacon. The group `old` has no free quantity, but
// cheese is still found in `toppings` and keeps its included unit.
test.each<[string, string, Units, Units]>([
  ['the cheapest are free', 'toppings', { bacon: 1, egg: 3 }, { bacon: 1, egg: 1 }],
  ['what comes with the dish is one of the free', 'toppings', { cheese: 1, bacon: 2 }, { cheese: 0, bacon: 1 }],
  ['more of it is charged', 'toppings', { cheese: 3, bacon: 1 }, { cheese: 1, bacon: 1 }],
  ['taking something off is no choice', 'toppings', { bacon: 2, 'no-onions': 1 }, { bacon: 0, 'no-onions': 1 }],
  ['an order from a group that is gone gets nothing', 'old', { cheese: 1, egg: 1 }, { cheese: 0, egg: 1 }],
])('where two toppings are free, %s', (_, groupId, units, charged) => {
  const priced = getPricedChoices([aGroup('toppings', items, { freeQuantity: 2 })], choose(groupId, units));
  const chargedUnits = priced.map((choice) => [choice.modifier.productId, choice.chargedUnits]);
  expect(Object.fromEntries(chargedUnits)).toEqual(charged);
});

test.each`
  units                    | free | max          | price
  ${{}}                    | ${1} | ${undefined} | ${0}
  ${{ egg: 1 }}            | ${1} | ${undefined} | ${2}
  ${{ egg: 1 }}            | ${1} | ${1}         | ${0}
  ${{ egg: 2 }}            | ${1} | ${2}         | ${2}
  ${{ egg: 1, bacon: 1 }}  | ${1} | ${undefined} | ${2}
  ${{ egg: 1, bacon: 1 }}  | ${2} | ${undefined} | ${0}
  ${{ cheese: 1, egg: 1 }} | ${1} | ${undefined} | ${2}
`(
  'the price beside bacon is $price, with $units chosen of at most $max and $free free',
  ({ units, free, max, price }) => {
    const groups = [aGroup('toppings', items, { freeQuantity: free, maxQuantity: max })];
    // With one unit free, a chosen egg already uses it, so bacon adds 2. At a maximum of 1, bacon
    // takes the egg's place and its free unit.
    expect(displayedItemPrice(groups, choose('toppings', units), 'toppings', bacon)).toBe(price);
  },
);
