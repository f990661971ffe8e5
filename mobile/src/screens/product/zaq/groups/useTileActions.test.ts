import { act } from '@testing-library/react-native';
import { aChoice, aGroup, aMenu, aModifier, aSelection } from '../../../../../testing/menuBuilders';
import { renderHookWithMenu } from '../../../../../testing/renderHookWithMenu';
import { useModifiersHandler } from '../../../../hooks/product/useModifiersHandler';
import { useTileActions } from './useTileActions';

test('in a full group, a pressed item replaces the sold-out one, and not the one that was chosen first', () => {
  const bacon = { ...aModifier('bacon'), isAvailable: true };
  const items = [bacon, { ...aModifier('egg'), isAvailable: true }, { ...aModifier('ham'), isAvailable: false }];
  const group = aGroup('top', items, { minQuantity: 2, maxQuantity: 2 });
  const { result } = renderHookWithMenu({ products: aMenu({ bacon: {} }) }, () => {
    const handler = useModifiersHandler(aSelection('top', 'egg', 'ham'));
    return { handler, tiles: useTileActions(group, handler) };
  });

  act(() => result.current.tiles.onTap(bacon));
  expect(result.current.handler.modifiers).toMatchObject(
    aSelection('top', 'egg', aChoice('ham', { quantity: 0 }), 'bacon'),
  );
});
