import { act, renderHook } from '@testing-library/react-native';
import type { AnyModifierGroup, FilledModifierItem } from '../rules/modifiers/fillModifiers';
import { useEditableModifiers } from './useEditableModifiers';
import { useModifierProducts } from './useModifierProducts';
import { useModifiersSections } from './useModifiersSections';
import { useDealProductModifiers, useProductModifiers } from './useProductModifiers';
import { useSauceStatus } from './useSauceStatus';

const item = (modifierProductId: string, fields?: Partial<FilledModifierItem>) => ({ modifierProductId, ...fields });
const group = (...modifierItems: FilledModifierItem[]): AnyModifierGroup => ({
  productGroupId: 'group',
  modifierItems,
});
const choice = (...ids: string[]) => [
  { productId: 'group', modifiers: ids.map((productId) => ({ productId, quantity: 1 })) },
];
const idsOf = (items: FilledModifierItem[] = []) => items.map((entry) => entry.modifierProductId);
const resultOf = async <Result>(useHook: () => Result) => (await renderHook(useHook)).result.current;

test.each([
  [[], ['a', 'plain', 'small']],
  [['b'], ['b', 'plain', 'small']],
  [
    ['a', 'large'],
    ['a', 'plain', 'large'],
  ],
])('with %j chosen, the alternatives shown are %j', async (chosen, shown) => {
  const sizes = { relatedProducts: ['small', 'large', 'elsewhere'] };
  const alternatives = group(
    item('a', { optionProducts: ['b'] }),
    item('b', { optionProducts: ['a'] }),
    item('plain'),
    item('small', sizes),
    item('large', sizes),
  );
  const { modifierItems } = await resultOf(() => useModifierProducts(alternatives, choice(...chosen)));
  expect(idsOf(modifierItems)).toEqual(shown);
});

test('sauces are sectioned by heat, those without any first', async () => {
  const hot = { heatIndex: 3, heatIndexName: 'Hot' };
  const sauces = group(
    item('chili', hot),
    item('bbq', { heatIndex: 0, heatIndexName: 'Mild' }),
    item('none'),
    item('fire', hot),
  );

  const sections = await resultOf(() => useModifiersSections(sauces));

  expect(sections.map(({ title, data }) => [title.heatIndexName, title.counter, idsOf(data)])).toEqual([
    ['', 1, ['none']],
    ['Mild', 1, ['bbq']],
    ['Hot', 2, ['chili', 'fire']],
  ]);
});

test.each([
  [1, false],
  [2, true],
])('an item of one unit that allows up to %i is editable: %s', async (maxQuantity, isEditable) => {
  const groups = [group(item('bun', { defaultQuantity: 1, minQuantity: 1, maxQuantity }))];
  expect(await resultOf(() => useEditableModifiers(groups))).toBe(isEditable);
});

test('sauce choices are kept if the statuses are equal, and reset if they differ, and other groups are ignored', async () => {
  const { result, rerender } = await renderHook((extraSauce: boolean) => useSauceStatus({ wings: { extraSauce } }), {
    initialProps: true,
  });
  const { setGroupSoSStatus } = result.current;
  await act(async () => {
    setGroupSoSStatus('wings', true);
    setGroupSoSStatus('unknown', true);
  });

  await rerender(true);
  const { getGroupSoSStatus, getGroupExtraStatus } = result.current;
  expect([getGroupSoSStatus('wings'), getGroupExtraStatus('wings'), getGroupSoSStatus('unknown')]).toEqual([
    true,
    true,
    undefined,
  ]);

  await rerender(false);
  expect(result.current.getGroupSoSStatus('wings')).toBeUndefined();
  expect(result.current.setGroupSoSStatus).toBe(setGroupSoSStatus);
});

test('the selected modifiers start with the saved ones, and are adapted when the groups change', async () => {
  const { result, rerender } = await renderHook(
    (ids: string[]) => useProductModifiers([group(...ids.map((id) => item(id)))], choice('cheese'), 'none'),
    { initialProps: ['cheese', 'bacon'] },
  );
  expect(result.current.selectedModifiers).toMatchObject(choice('cheese'));

  await act(async () => result.current.onModifiersChange(choice('cheese', 'bacon')));
  await rerender(['bacon']);

  expect(result.current.selectedModifiers).toMatchObject(choice('bacon'));
});

test("when the groups change, a product keeps its selection, and a deal's product gets its defaults", async () => {
  const groupsWith = (id: string) => [group(item('bacon'), item(id, { defaultQuantity: 1 }))];
  const { result, rerender } = await renderHook(
    (groups: AnyModifierGroup[]) => ({
      product: useProductModifiers(groups, undefined, 'none'),
      deal: useDealProductModifiers(groups),
    }),
    { initialProps: groupsWith('onion') },
  );
  const selections = () => Object.values(result.current).map(({ selectedModifiers }) => selectedModifiers);
  await act(async () => {
    for (const hook of Object.values(result.current)) hook.onModifiersChange(choice('bacon', 'onion'));
  });

  await rerender(groupsWith('onion'));
  expect(selections()).toEqual([choice('bacon', 'onion'), choice('bacon', 'onion')]);
  await rerender(groupsWith('leek'));
  expect(selections()).toEqual([choice('bacon', 'leek'), choice('leek')]);
  await act(async () => result.current.product.setToDefault());
  expect(result.current.product.selectedModifiers).toEqual(choice('leek'));
});
