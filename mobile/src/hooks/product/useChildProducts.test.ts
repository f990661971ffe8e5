import { EProductKinds, type FilledChildSlot } from '@corvane/core';
import { act, renderHook } from '@testing-library/react-native';
import { aChild, aGroup, anItem, chosen } from '../../../testing/menuBuilders';
import { useChildProducts } from './useChildProducts';

type Inputs = Parameters<typeof useChildProducts>;

const burger = { id: 'burger', defaultPrice: 4, modifiers: [aGroup('top', [anItem('bacon')])] };
const rings = { id: 'rings', defaultPrice: 2 };
const slotsWith = (...sides: FilledChildSlot['products']): FilledChildSlot[] => [
  { products: [burger] },
  { products: sides },
  { products: [{ id: 'drinks', kind: EProductKinds.GROUP, products: [{ id: 'cola' }] }] },
];
const slots = slotsWith({ id: 'fries', defaultPrice: 1 }, rings);

function render(...initialProps: Inputs) {
  const { result, rerender } = renderHook((inputs: Inputs) => useChildProducts(...inputs), {
    initialProps,
  });
  const children = () =>
    result.current.selectedChildProducts.map((child) => child && `${child.productId} ${child.price}`);
  return { result, rerender, children };
}

test.each<[string, Inputs, (string | null)[]]>([
  ['the defaults, with a group left to choose', [slots], ['burger 4', 'fries 1', null]],
  [
    "a bag line's children, each in its slot",
    [slots, undefined, [aChild('rings', { price: 9 })]],
    ['burger 4', 'rings 9', null],
  ],
  [
    'the choice made for another size',
    [slots, undefined, [aChild('fries')], [null, aChild('rings')]],
    [null, 'rings 2', null],
  ],
  ['nothing, without slots', [[], undefined, [aChild('rings')]], []],
])('a combo starts with %s', (_, inputs, expected) => {
  expect(render(...inputs).children()).toEqual(expected);
});

test('changes made in one turn all count, and each completes with its entry', async () => {
  const { result, children } = render(slots);
  const { onChildProductChange, onChildProductModifierChange } = result.current;
  const salted = chosen('salt', 'salt');

  const entries = await act(() =>
    Promise.all([
      onChildProductChange(rings, 1),
      onChildProductModifierChange(1, salted),
      onChildProductModifierChange(2, salted),
      onChildProductChange(undefined, 0),
    ]),
  );
  expect(entries).toEqual([
    aChild('rings', { price: 2, modifierGroups: [] }),
    aChild('rings', { price: 2, modifierGroups: salted }),
    null,
    null,
  ]);
  expect(children()).toEqual([null, 'rings 2', null]);
});

test("new prices keep the customer's choices; other products start the combo over", async () => {
  const { result, rerender, children } = render(slots);
  await act(() => result.current.onChildProductChange(rings, 1));

  rerender([slotsWith({ id: 'fries', defaultPrice: 1.25 }, { ...rings, defaultPrice: 2.5 })]);
  expect(children()).toEqual(['burger 4', 'rings 2.5', null]);
  rerender([slotsWith({ id: 'slaw', defaultPrice: 1 }, rings)]);
  expect(children()).toEqual(['burger 4', 'slaw 1', null]);
});
