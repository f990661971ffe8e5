import { EModifierGroupType, type SelectedModifierGroup } from '@corvane/core';
import { inEachBrand } from '../../../testing/inEachBrand';
import { aChoice, aGroup, aMenu, aModifier, aSelection } from '../../../testing/menuBuilders';
import { allergensOfChoices } from './allergensOfChoices';

const saying = (displayName: string, allergicInformation?: string) => ({
  displayName,
  nutritionData: { allergicInformation },
});

const level = (id: string, code: string) => aModifier(id, { actionCodes: [code] });
const dressings = [aGroup('dressing', [aModifier('ranch', { defaultQuantity: 1 }), aModifier('mustard')])];
const cheese = aModifier('cheese', { modifierItems: [level('no-cheese', 'NO'), level('extra-cheese', 'EXTRA')] });
const recipe = aGroup('recipe', [cheese], { modifierGroupType: EModifierGroupType.RECIPE });
const groups = [
  aGroup('toppings', [
    aModifier('mayo', { modifierItems: [level('no-mayo', 'NO'), level('add-mayo', 'ADD')] }),
    aModifier('ranch', { defaultQuantity: 1 }),
    ...['cheese', 'bacon', 'mustard', 'salad'].map((id) => aModifier(id)),
  ]),
];

const menu = aMenu({
  burger: { modifiers: [recipe, ...groups] },
  cheese: saying('Cheese', 'Contains: Milk'),
  'no-cheese': saying('Cheese', 'Contains: Milk'),
  'extra-cheese': saying('Cheese', 'Contains: Milk'),
  mayo: saying('Mayo', 'Contains: Egg'),
  'add-mayo': saying('Mayo'),
  bacon: saying('Bacon'),
  salad: { ...saying('Salad'), modifiers: dressings },
  ranch: saying('Ranch', 'Contains: Milk'),
  mustard: saying('Mustard', 'May contain egg'),
});

const saladWith = (dressing: string) => aChoice('salad', { modifierGroups: aSelection('dressing', dressing) });

test.each<[what: string, selection: SelectedModifierGroup[] | undefined, lines: string[]]>([
  [
    'what the menu says of it',
    aSelection('toppings', 'cheese', 'mustard'),
    ['Cheese: Contains: Milk', 'Mustard: May contain egg'],
  ],
  ['nothing if the menu says nothing', aSelection('toppings', 'bacon'), []],
  ['nothing of what was taken off', aSelection('toppings', aChoice('cheese', { quantity: 0 })), []],
  ['what it says of a choice that comes with the dish', undefined, ['Ranch: Contains: Milk']],
  ['what it says of the ingredient, if not of its level', aSelection('toppings', 'add-mayo'), ['Mayo: Contains: Egg']],
  [
    'what it says of a choice within a choice',
    aSelection('toppings', saladWith('mustard')),
    ['Mustard: May contain egg'],
  ],
  ['what it says of what comes with a choice', aSelection('toppings', 'salad'), ['Ranch: Contains: Milk']],
  [
    'it once',
    [...aSelection('toppings', 'mustard'), ...aSelection('toppings', saladWith('mustard'))],
    ['Mustard: May contain egg'],
  ],
])('of a choice, the nutrition block says %s', (_, selection, lines) => {
  expect(allergensOfChoices(groups, selection, menu)).toEqual(lines);
});

test.each([
  ['as it comes', [], ['Cheese: Contains: Milk']],
  ['extra', aSelection('recipe', 'extra-cheese'), ['Cheese: Contains: Milk']],
  ['left out', aSelection('recipe', 'no-cheese'), []],
])('what it says of the cheese of a recipe that is %s', (_, selection, lines) => {
  expect(allergensOfChoices([recipe], selection, menu)).toEqual(lines);
});

const rules = inEachBrand((): typeof import('./allergensOfChoices') => require('./allergensOfChoices'));
const plainGroup = aGroup('plain', [cheese]);

test.each([
  ['Nobix', 'comes with', 'the first group', [plainGroup], ['Cheese: Contains: Milk']],
  ['Nobix', 'lacks', 'a later group', [aGroup('buns', []), plainGroup], []],
  ['Nobix', 'lacks', 'a first group that asks for a choice', [{ ...plainGroup, minQuantity: 1 }], []],
  ['Mervos', 'lacks', 'the first group', [plainGroup], []],
] as const)('in %s, a dish %s the cheese of %s that is no recipe', (brand, _comes, _where, dish, lines) => {
  expect(rules[brand].allergensOfChoices(dish, [], menu)).toEqual(lines);
});
