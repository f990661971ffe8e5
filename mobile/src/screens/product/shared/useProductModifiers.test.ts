import type { AnyModifierGroup } from '@corvane/core';
import { act, renderHook } from '@testing-library/react-native';
import { aGroup, anItem, chosen } from '../../../../testing/menuBuilders';
import { useDealProductModifiers, useProductModifiers } from './useProductModifiers';

test("new groups carry a product's choices over, and start a deal item's over", () => {
  const groupsWith = (id: string) => [aGroup('top', [anItem('bacon'), anItem(id, { defaultQuantity: 1 })])];
  const { result, rerender } = renderHook(
    (groups: AnyModifierGroup[]) => ({
      product: useProductModifiers(groups, undefined, 'none'),
      deal: useDealProductModifiers(groups),
    }),
    { initialProps: groupsWith('onion') },
  );
  const selections = () => Object.values(result.current).map(({ selectedModifiers }) => selectedModifiers);
  act(() => {
    for (const choice of Object.values(result.current)) choice.onModifiersChange(chosen('top', 'bacon', 'onion'));
  });

  rerender(groupsWith('onion'));
  expect(selections()).toEqual([chosen('top', 'bacon', 'onion'), chosen('top', 'bacon', 'onion')]);
  rerender(groupsWith('leek'));
  expect(selections()).toEqual([chosen('top', 'bacon', 'leek'), chosen('top', 'leek')]);
  act(() => result.current.product.setToDefault());
  expect(result.current.product.selectedModifiers).toEqual(chosen('top', 'leek'));
});
