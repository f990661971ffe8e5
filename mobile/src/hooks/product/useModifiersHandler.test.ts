import { isModifierGroupsEqual, type SelectedModifierGroup } from '@corvane/core';
import { callsTo } from '@corvane/platform/testing';
import { act } from '@testing-library/react-native';
import { aChoice, aGroup, aMenu, aModifier, aSelection } from '../../../testing/menuBuilders';
import { renderHookWithMenu } from '../../../testing/renderHookWithMenu';
import { useModifiersHandler } from './useModifiersHandler';

type Handler = ReturnType<typeof useModifiersHandler>;

const products = aMenu({
  dip: { modifiers: [aGroup('size', [aModifier('small', { defaultQuantity: 1, price: 0.2 })])] },
});
const initial = () => [
  ...aSelection('top', aChoice('onion', { quantity: 2, price: 0.1 }), 'cheese'),
  ...aSelection('sauce', 'mild'),
];
const top = (productId: string) => ({ modifierGroupId: 'top', productId });
const swap = (oldProductId: string, newProductId: string) => ({
  modifierGroupId: 'top',
  oldProductId,
  newProductId,
  quantity: 3,
});

const render = () =>
  renderHookWithMenu({ products }, (selection: SelectedModifierGroup[]) => useModifiersHandler(selection), initial());

const written = ({ modifiers: groups }: Handler) =>
  groups
    .map(({ modifiers = [] }) => modifiers.map(({ productId, quantity }) => `${productId}${quantity}`).join(' '))
    .join(' | ');

test.each<[string, (handler: Handler) => unknown, string]>([
  ['plus twice', (h) => [h.increment(top('bacon')), h.increment(top('bacon'))], 'mild1 | onion2 cheese1 bacon2'],
  [
    'plus in a new group',
    (h) => h.increment({ modifierGroupId: 'side', productId: 'slaw' }),
    'onion2 cheese1 | mild1 | slaw1',
  ],
  ['minus twice', (h) => [h.decrement(top('onion')), h.decrement(top('onion'))], 'mild1 | onion0 cheese1'],
  ['minus beyond nothing', (h) => [h.decrement(top('cheese')), h.decrement(top('cheese'))], 'mild1 | onion2 cheese0'],
  ['remove', (h) => h.remove(top('onion')), 'mild1 | onion0 cheese1'],
  ['remove what is not chosen', (h) => h.remove(top('bacon')), 'onion2 cheese1 | mild1'],
  [
    'two single choices',
    (h) => [h.singleSelect(top('bacon')), h.singleSelect(top('onion'))],
    'mild1 | onion1 cheese0 bacon0',
  ],
  ['replace', (h) => h.replace(swap('onion', 'leek')), 'mild1 | onion0 cheese1 leek3'],
  [
    'replace and back',
    (h) => [h.replace(swap('onion', 'leek')), h.replace(swap('leek', 'onion'))],
    'mild1 | onion3 cheese1 leek0',
  ],
  ['replace by one that is chosen', (h) => h.replace(swap('onion', 'cheese')), 'onion2 cheese1 | mild1'],
  ['replace one that is not chosen', (h) => h.replace(swap('bacon', 'leek')), 'onion2 cheese1 | mild1'],
  ['a new list, then plus', (h) => [h.onModifiersChange([]), h.increment(top('bacon'))], 'bacon1'],
])('several changes before the next render: %s', (_, press, expected) => {
  const { result } = render();
  act(() => void press(result.current));
  expect(written(result.current)).toBe(expected);
  expect(result.current.initialSelectedModifiers).toEqual(initial());
});

test('a modifier with its own groups starts with their defaults, which can then be changed', () => {
  const { result } = render();
  act(() => result.current.increment(top('dip')));
  expect(result.current.getModifiersOfModifier('top', 'dip')).toEqual(
    aSelection('size', aChoice('small', { price: 0.2 })),
  );
  act(() => result.current.setModifiersOfModifier('top', 'dip', aSelection('size', 'large')));
  expect(result.current.getModifiersOfModifier('top', 'dip')).toEqual(aSelection('size', 'large'));
});

test('a topping that is taken off and added again leaves the dish equal to the default one', () => {
  const { result } = render();
  act(() => result.current.remove(top('cheese')));
  act(() => result.current.increment({ ...top('cheese'), sizeGroupId: 'none' }));
  expect(isModifierGroupsEqual(result.current.modifiers, initial())).toBe(true);
});

test('the status of a group follows the choices', () => {
  const { result } = render();
  const group = { productGroupId: 'top', modifierItems: [{ modifierProductId: 'onion', withoutAnything: true }] };
  const answers = () => ({
    onion: result.current.getItemSelectionStatus('top', 'onion'),
    isFull: result.current.getGroupMaxStatus('top', 3),
    isAtMinimum: result.current.getGroupMinStatus('top', 2),
    canLoseCheese: result.current.checkIsModifierRemovable({ ...top('cheese'), minGroupQuantity: 2 }),
    plain: result.current.getWithoutAnythingModifier(group)?.productId,
  });
  expect(answers()).toEqual({
    onion: { isSelected: true, quantity: 2 },
    isFull: true,
    isAtMinimum: false,
    canLoseCheese: true,
  });
  act(() => result.current.decrement(top('onion')));
  expect(answers()).toMatchObject({ isFull: false, isAtMinimum: true, canLoseCheese: false, plain: 'onion' });
  act(() => result.current.decrement(top('onion')));
  expect(answers().onion).toEqual({ isSelected: false, quantity: 0 });
});

test('an equal initial selection keeps the choices; a different one starts again', () => {
  const { result, rerender } = render();
  act(() => result.current.remove(top('onion')));
  rerender(initial());
  expect(written(result.current)).toBe('mild1 | onion0 cheese1');
  rerender(aSelection('top', 'egg'));
  act(() => result.current.increment(top('egg')));
  expect(written(result.current)).toBe('egg2');
});

test('each press on plus or minus is reported once, with the new quantity', async () => {
  const { result } = render();
  await act(async () => {
    result.current.increment({ ...top('bacon'), price: 1 });
    result.current.decrement(top('onion'));
    result.current.replace(swap('onion', 'leek'));
  });
  expect(callsTo('analytics', 'logEvent').map(([, parameters]) => parameters)).toEqual([
    {
      event_category: 'add',
      item_intensity: 1,
      item_modifier: '{"modifierGroupId":"top","productId":"bacon","price":1}',
    },
    {
      event_category: 'remove',
      item_intensity: 1,
      item_modifier: '{"modifierGroupId":"top","productId":"onion","price":0.1}',
    },
  ]);
});
