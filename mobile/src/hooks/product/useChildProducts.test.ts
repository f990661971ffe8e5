import { EProductKinds, type FilledChildSlot } from '@corvane/core';
import { act, renderHook } from '@testing-library/react-native';
import { aChoice, aComboItem, aGroup, aModifier, aSelection } from '../../../testing/menuBuilders';
import { getFlatModifiers } from '../../utils/bag/lineContents';
import { useChildProducts } from './useChildProducts';

type Inputs = Partial<Parameters<typeof useChildProducts>>;

const burger = { id: 'burger', defaultPrice: 4, modifiers: [aGroup('top', [aModifier('bacon')])] };
const rings = { id: 'rings', defaultPrice: 2 };
const slotsWith = (...sides: FilledChildSlot['products']): FilledChildSlot[] => [
  { products: [burger] },
  { products: sides },
  { products: [{ id: 'drinks', kind: EProductKinds.GROUP, products: [{ id: 'cola' }] }] },
];
const slots = slotsWith({ id: 'fries', defaultPrice: 1 }, rings);

function render(...initialProps: Inputs) {
  const { result, rerender } = renderHook(
    ([slots, entreeGroups, initial, previous]: Inputs) =>
      useChildProducts(slots, entreeGroups, initial, previous, 'none'),
    { initialProps },
  );
  const children = () =>
    result.current.selectedChildProducts.map((child) => child && `${child.productId} ${child.price}`);
  return { result, rerender, children };
}

test.each<[string, Inputs, (string | null)[]]>([
  ['the defaults, with a group left to choose', [slots], ['burger 4', 'fries 1', null]],
  [
    "a bag line's children, at today's prices",
    [slots, undefined, [aComboItem('burger'), aComboItem('rings', { price: 9 })]],
    ['burger 4', 'rings 2', null],
  ],
  [
    'the choice made for another size',
    [slots, undefined, [aComboItem('fries')], [null, aComboItem('rings')]],
    [null, 'rings 2', null],
  ],
  ['nothing, without slots', [[], undefined, [aComboItem('rings')]], []],
])('a combo starts with %s', (_, inputs, expected) => {
  expect(render(...inputs).children()).toEqual(expected);
});

test('several changes before the next render are all applied, and each returns its item', async () => {
  const { result, children } = render(slots);
  const { onChildProductChange, onChildProductModifierChange } = result.current;
  const salted = aSelection('salt', 'salt');

  const entries = await act(() =>
    Promise.all([
      onChildProductChange(rings, 1),
      onChildProductModifierChange(1, salted),
      onChildProductModifierChange(2, salted),
      onChildProductChange(undefined, 0),
    ]),
  );
  expect(entries).toEqual([
    aComboItem('rings', { price: 2, modifierGroups: [] }),
    aComboItem('rings', { price: 2, modifierGroups: salted }),
    null,
    null,
  ]);
  expect(children()).toEqual([null, 'rings 2', null]);
});

test('the customer’s choices stay when the menu changes, even in another slot; all other items are the combo’s defaults', async () => {
  const { result, rerender, children } = render(slots);
  const withoutBacon = aSelection('top', aChoice('bacon', { quantity: 0 }));
  await act(() => result.current.onChildProductModifierChange(0, withoutBacon));

  const [mains, , drinks] = slots;
  const slaw = { products: [{ id: 'slaw', defaultPrice: 1 }] };
  const elsewhere: Record<string, [FilledChildSlot[], (string | null)[], number]> = {
    'other prices': [slotsWith({ id: 'fries', defaultPrice: 1.25 }, rings), ['burger 4', 'fries 1.25', null], 0],
    'another side': [slotsWith({ id: 'slaw', defaultPrice: 1 }), ['burger 4', 'slaw 1', null], 0],
    'the drink first': [[drinks, slaw, mains].filter((slot) => !!slot), [null, 'slaw 1', 'burger 4'], 2],
    'no burger': [[slaw], ['slaw 1'], -1],
    'the first restaurant': [slots, ['burger 4', 'fries 1', null], 0],
  };
  for (const [menu, expected, position] of Object.values(elsewhere)) {
    rerender([menu]);
    expect(children()).toEqual(expected);
    const [bacon] = getFlatModifiers(result.current.selectedChildProducts[position]?.modifierGroups);
    expect(bacon?.quantity).toBe(position < 0 ? undefined : 0);
  }
});

test('a saved combo stays on its page when the list from which it was opened is gone', () => {
  const { rerender, children } = render(slots, undefined, [aComboItem('burger'), aComboItem('rings')]);
  rerender([slots]);
  expect(children()).toEqual(['burger 4', 'rings 2', null]);
});

test('a drink that isn’t chosen yet doesn’t replace a burger, whichever slot it has', () => {
  const previous = [aComboItem('burger'), aComboItem('rings'), null];
  expect(render([...slots].reverse(), undefined, undefined, previous).children()).toEqual([
    null,
    'rings 2',
    'burger 4',
  ]);
});

test('a dish that was made a meal gets the default modifiers, except those that were taken off', () => {
  const burgerWith = (...toppings: string[]) => [
    {
      products: [
        {
          ...burger,
          modifiers: [
            aGroup(
              'top',
              toppings.map((id) => aModifier(id, { defaultQuantity: 1 })),
            ),
          ],
        },
      ],
    },
  ];
  const withoutBacon = aSelection('top', aChoice('bacon', { quantity: 0 }), 'tomato');
  const { result, rerender } = render(burgerWith('bacon', 'tomato'), withoutBacon);
  rerender([burgerWith('bacon', 'tomato', 'onion'), withoutBacon]);
  const toppings = getFlatModifiers(result.current.selectedChildProducts[0]?.modifierGroups);
  expect(toppings.filter(({ quantity }) => quantity > 0).map(({ productId }) => productId)).toEqual([
    'tomato',
    'onion',
  ]);
});
