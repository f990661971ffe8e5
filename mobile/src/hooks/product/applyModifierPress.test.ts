import { act } from '@testing-library/react-native';
import { aGroup, aMenu, aModifier, aSelection } from '../../../testing/menuBuilders';
import { renderHookWithMenu } from '../../../testing/renderHookWithMenu';
import { chosenModifiersOf } from '../../utils/product/changeSelection';
import { outcomeOfPressCheckingMinimum } from '../../utils/product/groupPress';
import { applyModifierPress } from './applyModifierPress';
import { useModifiersHandler } from './useModifiersHandler';

const sides = ['potatoes', 'corn', 'beans', 'slaw'].map((id) => aModifier(id));
const group = aGroup('sides', sides, { minQuantity: 2, maxQuantity: 2 });

test.each`
  why                                                 | presses                       | left
  ${'a third side replaces the first'}                | ${'beans'}                    | ${'corn beans'}
  ${'a fourth replaces the second'}                   | ${'beans slaw'}               | ${'beans slaw'}
  ${'a swap is taken back'}                           | ${'beans potatoes'}           | ${'corn potatoes'}
  ${'and made again'}                                 | ${'beans potatoes beans'}     | ${'corn beans'}
  ${'after it, the next choice replaces what it had'} | ${'beans potatoes slaw'}      | ${'corn slaw'}
  ${'two swaps are taken back'}                       | ${'beans slaw corn potatoes'} | ${'corn potatoes'}
  ${'an earlier one is over'}                         | ${'beans slaw potatoes'}      | ${'potatoes slaw'}
  ${'a press on a chosen side says what goes next'}   | ${'beans corn potatoes'}      | ${'beans potatoes'}
`('with room for two sides, potatoes and corn, $why', ({ presses, left }) => {
  const { result } = renderHookWithMenu(
    { products: aMenu({}) },
    useModifiersHandler,
    aSelection('sides', 'potatoes', 'corn'),
  );
  for (const id of presses.split(' ')) {
    const side = aModifier(id);
    act(() =>
      applyModifierPress(
        result.current,
        outcomeOfPressCheckingMinimum(result.current.modifiers, group, side),
        group,
        side,
      ),
    );
  }
  const ids = chosenModifiersOf(result.current.modifiers, 'sides').map(({ productId }) => productId);
  expect(ids.sort()).toEqual(left.split(' ').sort());
});
