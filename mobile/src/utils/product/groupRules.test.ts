/*
 * Checks the rules for choosing modifiers in a group: when a group still asks for a choice, what a
 * press on an item does, which item gives way in a full group, and when "+" and "-" work. Most
 * cases build a group with `groupOf` and a selection with `holding`, and pass both to one
 * function. Rules that differ between brands are run through the entries of `rules`, and the
 * others use the functions loaded for Mervos.
 */
import { EModifierGroupType, type ModifierGroup, type SelectedModifierGroup } from '@corvane/core';
import { inEachBrand } from '../../../testing/inEachBrand';
import { aChoice, aGroup, aMenu, aModifier, aSelection, FIXED, SOLD_OUT } from '../../../testing/menuBuilders';

const rules = inEachBrand<typeof import('./groupsToChoose') & typeof import('./groupPress')>(() => ({
  ...require('./groupsToChoose'),
  ...require('./groupPress'),
}));
const {
  getMissingRequiredModifierGroups,
  outcomeOfPressIgnoringMinimum,
  stepperState,
  outcomeOfPressCheckingMinimum,
  unitsToAdd,
  makeRoomFor,
} = rules.Mervos;

const DEFAULT = { defaultQuantity: 1 };
const bacon = aModifier('bacon');
const gone = { ...aModifier('gone'), isAvailable: false };
/**
 * Patty is a fixed part and "gone" is sold out. These are the two special cases when a full group
 * looks for an item to replace: the first is skipped, the second is preferred.
 */
const items = [bacon, aModifier('egg'), aModifier('ham'), aModifier('patty', FIXED), gone];
const groupOf = (fields: Partial<ModifierGroup>) => aGroup('top', items, fields);
/**
 * The order of the keys becomes the order of the choices, which matters because the first
 * replaceable choice usually gives way.
 */
const holding = (quantities: Record<string, number>) =>
  aSelection('top', ...Object.entries(quantities).map(([id, quantity]) => aChoice(id, { quantity })));

describe('a group asks', () => {
  // Leaves out patty and "gone", so that neither a fixed nor a sold-out item can influence these
  // cases.
  const asking = (fields: Partial<ModifierGroup>) => aGroup('top', [bacon, aModifier('egg')], fields);
  const intensities = { modifierItems: [aModifier('extra-onion'), aModifier('no-onion')] };

  // A default counts as chosen while the selection doesn't mention it: rye alone meets a minimum
  // of 1, but leaves a minimum of 2 one short. An entry with quantity 0 cancels the default, so
  // the group asks again. Units count rather than different items, so two eggs meet a minimum of
  // 2. Too many units also make a group ask, except where `maxQuantity` is 0.
  test.each`
    asks     | why                                        | group                                                                                      | selection
    ${true}  | ${'for one of several'}                    | ${asking({ minQuantity: 1 })}                                                              | ${[]}
    ${false} | ${'for nothing that need not be'}          | ${asking({})}                                                                              | ${[]}
    ${true}  | ${'for the second of two'}                 | ${asking({ minQuantity: 2 })}                                                              | ${holding({ egg: 1 })}
    ${true}  | ${'for fewer than it has'}                 | ${asking({ maxQuantity: 1 })}                                                              | ${holding({ egg: 1, bacon: 1 })}
    ${false} | ${'for nothing where a list took one'}     | ${asking({ maxQuantity: 0 })}                                                              | ${holding({ egg: 1 })}
    ${false} | ${'for nothing else after the same twice'} | ${asking({ minQuantity: 2 })}                                                              | ${holding({ egg: 2 })}
    ${true}  | ${'again for what was dropped'}            | ${asking({ minQuantity: 1 })}                                                              | ${holding({ egg: 0 })}
    ${true}  | ${'for its own, whatever others hold'}     | ${asking({ minQuantity: 1 })}                                                              | ${aSelection('more', 'egg')}
    ${false} | ${'for nothing where nothing is listed'}   | ${aGroup('top', [], { minQuantity: 1 })}                                                   | ${[]}
    ${false} | ${'for nothing that the dish comes with'}  | ${aGroup('top', [aModifier('rye', DEFAULT)], { minQuantity: 1 })}                          | ${[]}
    ${true}  | ${'for what else the dish needs'}          | ${aGroup('top', [aModifier('rye', DEFAULT)], { minQuantity: 2 })}                          | ${[]}
    ${true}  | ${'for a default that was taken off'}      | ${aGroup('top', [aModifier('rye', DEFAULT)], { minQuantity: 1 })}                          | ${holding({ rye: 0 })}
    ${false} | ${'for nothing once an intensity is had'}  | ${aGroup('top', [aModifier('onion', intensities)], { minQuantity: 1 })}                    | ${holding({ 'extra-onion': 1 })}
    ${false} | ${'for nothing that comes in intensities'} | ${aGroup('top', [aModifier('onion', { ...DEFAULT, ...intensities })], { minQuantity: 1 })} | ${holding({ 'no-onion': 1 })}
  `('$why', ({ asks, group, selection }) => {
    expect(getMissingRequiredModifierGroups([group], selection).isRequiredSelectionIncomplete).toBe(asks);
  });
});

describe('in the brands, a group', () => {
  // A salad needs one dressing, and this requirement is found just here in the menu. The group's
  // own list doesn't even contain salad.
  const products = aMenu({
    egg: 0,
    gone: SOLD_OUT,
    salad: { modifiers: [aGroup('dressing', [aModifier('oil'), aModifier('gone')], { minQuantity: 1 })] },
  });
  const salad = (...dressing: string[]) => aChoice('salad', { modifierGroups: aSelection('dressing', ...dressing) });

  const SAUCE = { minQuantity: 1, modifierGroupType: EModifierGroupType.SAUCES };
  const RECIPE = { minQuantity: 1, modifierGroupType: EModifierGroupType.RECIPE };

  // The last column names the brands that ask again. If "gone" is the sole sauce, nothing usable
  // is left for the minimum of 1, so all three ask. With an egg beside it the minimum is still
  // met, and ZAQ alone asks, though not for a recipe group.
  test.each<[string, Partial<ModifierGroup>, SelectedModifierGroup[], string[]]>([
    ['with too little left in stock', SAUCE, aSelection('top', 'gone'), ['Mervos', 'ZAQ', 'Nobix']],
    ['with enough left in stock', SAUCE, aSelection('top', 'egg', 'gone'), ['ZAQ']],
    ['of the recipe with enough left in stock', RECIPE, aSelection('top', 'egg', 'gone'), []],
    ['that needs nothing', {}, aSelection('top', 'gone'), []],
    ['with a salad that has no dressing', {}, aSelection('top', salad()), ['Mervos', 'ZAQ', 'Nobix']],
    ['with a salad whose dressing has run out', {}, aSelection('top', salad('gone')), ['Mervos', 'ZAQ', 'Nobix']],
    ['with a dressed salad', SAUCE, aSelection('top', salad('oil')), []],
  ])('%s asks again', (_, fields, selection, asking) => {
    const brands = Object.entries(rules).filter(
      ([, { groupsToChoose }]) => groupsToChoose([groupOf(fields)], selection, products).length > 0,
    );
    // The names are compared in order, so the expected lists must follow the order of the brands
    // in `rules`.
    expect(brands.map(([brand]) => brand)).toEqual(asking);
  });

  test('offers a salad only where its dressing can be chosen', () => {
    // The selection is empty, so the salad can't pass as an item that is already chosen and may be
    // removed.
    const offering = Object.entries(rules).filter(([, { canChooseOrRemove: isOffered }]) =>
      isOffered([], groupOf({}), aModifier('salad'), products),
    );
    expect(offering.map(([brand]) => brand)).toEqual(['ZAQ']);
  });
});

// Bacon isn't held in the first seven rows, so these test adding. A full group of 1 to 1 swaps the
// egg, whereas 0 to 1 refuses, because its minimum and maximum differ. The other rows test
// removal. With a stepper, all units of bacon must be spare: in a group of 1 to 3, bacon 2 would
// leave 0, but an egg beside it leaves 1. Without a stepper, one spare unit is enough, so bacon 2
// can go in a group of 1 to 2. Bacon 1 in a group of 2 can also go, as the minimum isn't met
// anyway.
test.each`
  min          | max          | held                      | hasStepper | outcome
  ${0}         | ${2}         | ${{ egg: 1 }}             | ${false}   | ${'add'}
  ${0}         | ${1}         | ${{ egg: 1 }}             | ${false}   | ${'refuse'}
  ${0}         | ${2}         | ${{ egg: 1, gone: 1 }}    | ${false}   | ${'add'}
  ${0}         | ${0}         | ${{ egg: 1 }}             | ${false}   | ${'refuse'}
  ${undefined} | ${undefined} | ${{ egg: 9 }}             | ${false}   | ${'add'}
  ${1}         | ${1}         | ${{ egg: 1 }}             | ${false}   | ${'add'}
  ${1}         | ${1}         | ${{ patty: 1 }}           | ${false}   | ${'refuse'}
  ${1}         | ${1}         | ${{ bacon: 1 }}           | ${false}   | ${'nothing'}
  ${2}         | ${2}         | ${{ egg: 1, ham: 1 }}     | ${true}    | ${'add'}
  ${2}         | ${2}         | ${{ ham: 1, bacon: 1 }}   | ${true}    | ${'goFirst'}
  ${2}         | ${2}         | ${{ patty: 1, bacon: 1 }} | ${true}    | ${'nothing'}
  ${2}         | ${2}         | ${{ gone: 1, bacon: 1 }}  | ${true}    | ${'nothing'}
  ${2}         | ${2}         | ${{ bacon: 1 }}           | ${true}    | ${'remove'}
  ${1}         | ${2}         | ${{ bacon: 2 }}           | ${false}   | ${'remove'}
  ${1}         | ${3}         | ${{ bacon: 2 }}           | ${true}    | ${'nothing'}
  ${1}         | ${3}         | ${{ bacon: 2, egg: 1 }}   | ${true}    | ${'remove'}
`('a press on bacon in a group of $min to $max with $held: $outcome', ({ min, max, held, hasStepper, outcome }) => {
  const group = groupOf({ minQuantity: min, maxQuantity: max });
  expect(outcomeOfPressCheckingMinimum(holding(held), group, bacon, { hasStepper })).toBe(outcome);
});

test("an intensity of an extra topping uses a place of the group, but an intensity of a default topping doesn't", () => {
  const chili = aModifier('chili', { modifierItems: [aModifier('easy-chili')] });
  const onion = aModifier('onion', { ...DEFAULT, modifierItems: [aModifier('easy-onion')] });
  const group = aGroup('top', [chili, onion, bacon], { maxQuantity: 1 });
  // The group allows one unit, so "add" shows that the onion's intensity took none.
  expect(outcomeOfPressCheckingMinimum(holding({ 'easy-onion': 1 }), group, chili)).toBe('add');
  expect(outcomeOfPressCheckingMinimum(holding({ 'easy-chili': 1 }), group, bacon)).toBe('refuse');
  // A held intensity counts as the item itself, so pressing chili takes "easy-chili" off instead
  // of being refused.
  expect(outcomeOfPressCheckingMinimum(holding({ 'easy-chili': 1 }), group, chili)).toBe('remove');
});

// The selections are compared as lists, so the position of the entries with quantity 0 matters as
// well. With egg 2 and ham 1, the egg loses one unit, the group is still full, and a second round
// brings the egg to 0 and moves it to the end. A sold-out item gives way before an earlier egg. A
// group that still has room is left as it is.
test.each([
  [
    { egg: 1, ham: 1 },
    { ham: 1, egg: 0 },
  ],
  [
    { patty: 1, ham: 1 },
    { patty: 1, ham: 0 },
  ],
  [
    { bacon: 0, egg: 1, ham: 1 },
    { ham: 1, egg: 0, bacon: 0 },
  ],
  [
    { egg: 2, ham: 1 },
    { ham: 1, egg: 0 },
  ],
  [
    { egg: 1, gone: 1 },
    { egg: 1, gone: 0 },
  ],
  [
    { gone: 1, bacon: 0, egg: 1 },
    { egg: 1, gone: 0, bacon: 0 },
  ],
  [{ egg: 1 }, { egg: 1 }],
])('in a group of two, %j becomes %j to make room for bacon, which is added last', (held, left) => {
  expect(makeRoomFor(holding(held), groupOf({ minQuantity: 2, maxQuantity: 2 }), bacon)).toEqual(holding(left));
});

// A default quantity of 0 still adds 1, since a press must add something. With two eggs in a group
// of 3, there is room for 1, so the default of 2 is cut to 1.
test.each`
  held          | comes | added
  ${{}}         | ${0}  | ${1}
  ${{}}         | ${2}  | ${2}
  ${{ egg: 2 }} | ${2}  | ${1}
`(
  'in a group of 3 with $held, a press adds $added units of an item whose default quantity is $comes',
  ({ held, comes, added }) => {
    const item = { ...bacon, defaultQuantity: comes };
    expect(unitsToAdd(holding(held), groupOf({ maxQuantity: 3 }), item)).toBe(added);
  },
);

test("fixed parts that the list doesn't contain are never replaced", () => {
  const group = aGroup('top', [bacon, aModifier('egg')], { minQuantity: 2, maxQuantity: 2 });
  // Patty still takes up one of the two places, which is why the egg has to go.
  expect(makeRoomFor(holding({ patty: 1, egg: 1 }), group, bacon)).toEqual(holding({ patty: 1, egg: 0 }));
});

test('a list that is checked on Save may have too few items, but never too many', () => {
  const group = groupOf({ minQuantity: 1, maxQuantity: 1 });
  // `outcomeOfPressCheckingMinimum` would answer "nothing" here, and "add" for the egg below.
  expect(outcomeOfPressIgnoringMinimum(holding({ bacon: 1 }), group, bacon, false)).toBe('remove');
  expect(outcomeOfPressIgnoringMinimum(holding({ egg: 1 }), group, bacon, false)).toBe('refuse');
});

// Bacon 3 stops at the item's own limit although the group has room for 5. Bacon 2 with egg 3
// stops at the group's limit, but if the other three units are sold out, "+" may replace them. In
// a group of exactly 3, `keepsMinimum` blocks "-" when the group is full, and "+" takes a unit
// from the egg. With 2 of 3 units the minimum isn't met yet, so "-" works.
test.each`
  min  | max  | held                     | keepsMinimum | canDecrease | canIncrease
  ${0} | ${5} | ${{}}                    | ${false}     | ${false}    | ${true}
  ${5} | ${5} | ${{ bacon: 2, gone: 3 }} | ${false}     | ${true}     | ${true}
  ${0} | ${5} | ${{ bacon: 3 }}          | ${false}     | ${true}     | ${false}
  ${0} | ${5} | ${{ bacon: 2, egg: 3 }}  | ${false}     | ${true}     | ${false}
  ${3} | ${3} | ${{ bacon: 1, egg: 2 }}  | ${true}      | ${false}    | ${true}
  ${3} | ${3} | ${{ bacon: 1, egg: 1 }}  | ${true}      | ${true}     | ${true}
`(
  'the stepper of an item of at most 3, in a group of $min to $max with $held',
  ({ min, max, held, keepsMinimum, ...state }) => {
    const group = groupOf({ minQuantity: min, maxQuantity: max });
    // `state` is what remains of the row, so the last two columns must have the same names as the
    // fields of the result.
    expect(stepperState(holding(held), group, bacon, { keepsMinimum })).toEqual(state);
  },
);

test("the quantity of a sold-out item can't be increased", () => {
  // The customer must still be able to take a sold-out item off, so "-" keeps working.
  expect(stepperState(holding({ gone: 1 }), groupOf({}), gone)).toEqual({ canDecrease: true, canIncrease: false });
});
