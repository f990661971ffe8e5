import { aGroup, aMenu, aModifier } from '../../../../testing/menuBuilders';
import { renderHookWithMenu } from '../../../../testing/renderHookWithMenu';
import { useGetModifiersAvailable } from './useGetModifiersAvailable';

const menu = { products: aMenu({ ranch: {}, wings: { modifiers: [aGroup('dips', [aModifier('ranch')])] } }) };

test.each([
  [[aModifier('ranch'), aModifier('wings')], true],
  [[aModifier('ranch'), aModifier('gone')], false],
  [undefined, undefined],
])('whether a modifier has modifiers of its own (%#)', (items, answer) => {
  expect(renderHookWithMenu(menu, () => useGetModifiersAvailable(items)).result.current).toBe(answer);
});
