/*
 * Checks what becomes of a customer's chosen modifiers when the menu around them changes: another
 * size, another item in a combo, or something sold out. Small builders turn tables of quantities
 * into selections and menu groups, which go straight into the functions under test, and the result
 * is compared with a selection built the same way. Most cases pass the new groups, the current
 * selection and the current size's groups, because a quantity can be told apart as a change or a
 * default only against the size it was chosen in. The combo cases run the same steps once per
 * brand.
 */
import { ActionCodes, getPreservedModifiers, type SelectedModifierGroup } from '@corvane/core';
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
import { getFlatModifiers } from '../bag/lineContents';
import { getProductsWithOptionalCondiments } from './changedCondiments';
import { getAvailableSelectedModifiers, soldOutItems } from './soldOutChoices';

/**
 * Holds one copy of the module per brand. Expectations that go through `Object.values` depend on
 * the order of the brands, and ZAQ's result is the second.
 */
const rules = inEachBrand<typeof import('./createReplacementItem')>(() => require('./createReplacementItem'));

/**
 * The order of the keys becomes the order of the choices, which some expectations depend on.
 */
const holding = (quantities: Record<string, number>) =>
  aSelection('top', ...Object.entries(quantities).map(([id, quantity]) => aChoice(id, { quantity })));

/**
 * A quantity of 0 means that the size offers the modifier but comes without it. A modifier that
 * isn't listed isn't offered at all.
 */
const comingWith = (quantities: Record<string, number>) =>
  Object.entries(quantities).map(([id, defaultQuantity]) => aModifier(id, { defaultQuantity }));

// The columns are the current choices, the defaults of the large size and the expected result. In
// "an addition", dip is still at the small default of 1, so it takes the large default of 2. Egg
// was raised from 0 to 2 and keeps its 2, and slaw is dropped because the large size doesn't offer
// it.
test.each<[string, Record<string, number>, Record<string, number>, Record<string, number>]>([
  ['nothing', { dip: 1, slaw: 1 }, { dip: 2, slaw: 1 }, { dip: 2, slaw: 1 }],
  ['a default taken off', { dip: 0, slaw: 1 }, { dip: 2, slaw: 1 }, { dip: 0, slaw: 1 }],
  ['what the small one comes without anyway', { dip: 1, slaw: 0, egg: 0 }, { egg: 1 }, { egg: 0, slaw: 0 }],
  ['what only had no place beside the others', { dip: 1, slaw: 1, egg: 0 }, { egg: 1 }, { egg: 1 }],
  ['one more than it came with', { dip: 2, slaw: 1 }, { dip: 3, slaw: 1 }, { dip: 2, slaw: 1 }],
  ['an addition', { dip: 1, slaw: 1, egg: 2 }, { dip: 2, egg: 0 }, { dip: 2, egg: 2 }],
  ['an addition that the other size has anyway', { dip: 1, slaw: 1, egg: 1 }, { egg: 2 }, { egg: 1 }],
  ['a choice in place of a default', { slaw: 1, egg: 1 }, { dip: 2, slaw: 1, egg: 0 }, { slaw: 1, egg: 1, dip: 0 }],
  ['more than is allowed', { dip: 9, slaw: 1 }, { dip: 1 }, { dip: 3 }],
  ['a default that was sold out when the choice was saved', { slaw: 1 }, { dip: 2, slaw: 1 }, { slaw: 1, dip: 2 }],
  ['which choice is the next to make way', { slaw: 1, dip: 1 }, { dip: 2, slaw: 1 }, { slaw: 1, dip: 2 }],
])('carried over to another size: %s', (_, chosenNow, largeHas, expected) => {
  // The maximum of 2 decides what a missing or zero choice means. With dip 1 and slaw 1 the group
  // is full, so egg 0 is no refusal and the large size's egg comes along. With slaw 0 there was
  // room for egg, so its 0 is kept.
  const small = [aGroup('top', comingWith({ dip: 1, slaw: 1, egg: 0 }), { maxQuantity: 2 })];
  const carried = getPreservedModifiers([aGroup('top', comingWith(largeHas))], holding(chosenNow), small, 'none');
  const quantities = getFlatModifiers(carried).map(({ productId, quantity }) => [productId, quantity]);
  // Compares the order, too: the last row differs from the one before it in nothing else that is
  // expected.
  expect(quantities).toEqual(Object.entries(expected));
});

test('another size sets its own prices, may offer a choice in another group, and has its own fixed parts', () => {
  const onion = aModifier('onion', { defaultQuantity: 1 });
  const cheese = aModifier('cheese', {
    modifierItems: [aModifier('extra-cheese', { price: 0.9, actionCodes: ['EXTRA'] })],
  });
  const small = [
    aGroup('recipe', [aModifier('patty', FIXED), onion, aModifier('leek', { defaultQuantity: 1 })]),
    aGroup('top', [cheese, aModifier('leek')]),
  ];
  const large = [
    aGroup('recipe', [aModifier('patty', { defaultQuantity: 2, minQuantity: 2, maxQuantity: 2 })]),
    aGroup('top', [cheese, onion, aModifier('leek')]),
  ];
  // Each choice tests another rule: onion's removal has to follow it to another group, leek is
  // removed in one group but chosen in the other, extra-cheese has an outdated price, and neither
  // size offers egg.
  const selection = [
    ...aSelection('recipe', 'patty', aChoice('onion', { quantity: 0 }), aChoice('leek', { quantity: 0 })),
    ...aSelection('top', aChoice('extra-cheese', { price: 0.5 }), 'leek', 'egg'),
  ];
  expect(getPreservedModifiers(large, selection, small, 'none')).toEqual([
    ...aSelection('recipe', aChoice('patty', { quantity: 2 })),
    ...aSelection('top', aChoice('onion', { quantity: 0 }), 'leek', aChoice('extra-cheese', { price: 0.9 })),
  ]);
});

test('in a combo, an item keeps its changes in another size, except at ZAQ; another item has its defaults', () => {
  const entry = (id: string, dip: number, relatedProducts: string[] = []) => ({
    id,
    displayName: id,
    relatedProducts,
    modifiers: [aGroup('top', comingWith({ dip, salt: 1 }))],
  });
  // Large and rings have the same defaults, so different results for them can only come from
  // `relatedProducts`.
  const [small, large, rings] = [entry('small', 1, ['large']), entry('large', 2, ['small']), entry('rings', 2)];
  const unsalted = aComboItem('small', { modifierGroups: holding({ dip: 1, salt: 0 }) });
  const inEach = (next: typeof small) =>
    Object.values(rules).map(
      ({ createReplacementItem }) =>
        createReplacementItem(unsalted, next, [small, large, rings], 'none').modifierGroups,
    );

  const [kept, anew] = [holding({ dip: 2, salt: 0 }), holding({ dip: 2, salt: 1 })];
  expect(inEach(large)).toEqual([kept, anew, kept]);
  expect(inEach(rings)).toEqual([anew, anew, anew]);
  // Keep "No Dip" even if the new size has no dips, because the customer may choose another size next.
  const plain = { ...large, modifiers: [] };
  const withoutDip = aComboItem('small', { modifierGroups: aSelection('top', 'no-dip') });
  const refusing = rules.Nobix.createReplacementItem(
    withoutDip,
    plain,
    [small, plain],
    (modifierId) => modifierId === 'no-dip',
  );
  expect(refusing.modifierGroups).toEqual(aSelection('top', 'no-dip'));
  // The customer can also choose the current size again, because the list of sizes contains it.
  expect(inEach(small)).toEqual([unsalted.modifierGroups, holding({ dip: 1, salt: 1 }), unsalted.modifierGroups]);
});

const toasted = aModifier('toasted', { defaultQuantity: 1 });
const pretzel = aModifier('pretzel');

test.each([
  ['is replaced in a group of one', [toasted, pretzel], 1, ['pretzel']],
  ['comes along where there is room', [toasted, pretzel], 2, ['toasted', 'pretzel']],
  ['stays if the dish is never without it', [aModifier('toasted', FIXED), pretzel], 1, ['toasted', 'pretzel']],
  ['comes in a smaller number', [aModifier('toasted', { defaultQuantity: 2 }), pretzel], 2, ['toasted', 'pretzel']],
  [
    'comes where the menu allows fewer than the dish has',
    [toasted, aModifier('pretzel', { defaultQuantity: 1 })],
    1,
    ['toasted', 'pretzel'],
  ],
])("beside a choice, a default that the selection doesn't list %s", (_, items, maxQuantity, left) => {
  // The selection lists just the pretzel. With a default of 2 toasted and a maximum of 2, the
  // pretzel leaves room for one.
  const groups = [aGroup('bun', items, { maxQuantity })];
  const sorted = (selection: SelectedModifierGroup[]) =>
    getFlatModifiers(selection)
      .map(({ productId }) => productId)
      .sort();
  expect(sorted(getPreservedModifiers(groups, aSelection('bun', 'pretzel'), [], 'none'))).toEqual([...left].sort());
});

test('only sold-out modifiers are removed, and recorded removals stay', () => {
  const menu = aMenu({ onion: 0, leek: SOLD_OUT, egg: SOLD_OUT, bacon: { relatedProducts: ['egg'] } });
  // Bacon stays although its related egg is sold out, and a product that the menu doesn't contain
  // is dropped.
  expect(getAvailableSelectedModifiers(holding({ onion: 0, leek: 0, egg: 1, bacon: 1, gone: 1 }), menu)).toEqual(
    holding({ onion: 0, leek: 0, bacon: 1 }),
  );
});

test('an amount that has run out can be left out, but not a removal', () => {
  const amounts = [ActionCodes.EXTRA, ActionCodes.NO].map((code) => aModifier(code, { actionCodes: [code] }));
  const groups = [aGroup('relish', [aModifier('onion', { modifierItems: amounts })])];
  const selection = aSelection('relish', ActionCodes.EXTRA, ActionCodes.NO);
  // `toMatchObject` also compares the length of the array, so a reported removal would fail the
  // test.
  expect(soldOutItems(selection, groups)).toMatchObject([{ modifierProductId: ActionCodes.EXTRA }]);
});

test('only condiments with a changed quantity are reported', () => {
  const condiments = ['salt', 'mayo', 'mustard'].map((id) => ({ id }));
  // Salt is 2 on both sides, and mayo ends at 0, so mustard, which had no earlier quantity, is the
  // one entry in this list.
  const report = getProductsWithOptionalCondiments({ salt: 2, mayo: 1 }, condiments, { salt: 2, mayo: 0, mustard: 1 });
  expect(report.productsWithOptionalCondiments).toEqual([{ productId: 'mustard', quantity: 1, price: 0 }]);
});
