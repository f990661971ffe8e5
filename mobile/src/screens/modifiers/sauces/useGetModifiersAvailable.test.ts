import { aGroup, aMenu, anItem } from '../../../../testing/menuBuilders';
import { renderHookWithMenu } from '../../../../testing/renderHookWithMenu';
import { useGetModifiersAvailable } from './useGetModifiersAvailable';

const menu = { products: aMenu({ ranch: {}, wings: { modifiers: [aGroup('dips', [anItem('ranch')])] } }) };

test.each([
  [[anItem('ranch'), anItem('wings')], true],
  [[anItem('ranch'), anItem('gone')], false],
  [undefined, undefined],
])('whether a modifier has modifiers of its own (%#)', (items, answer) => {
  expect(renderHookWithMenu(menu, () => useGetModifiersAvailable(items)).result.current).toBe(answer);
});
