import { screen } from '@testing-library/react-native';
import { figure } from '../../../../bench/bench';
import { openScreen } from '../../../testing/openScreen';

/** React gives a component a new list of hooks whenever it renders, and keeps the old one when it skips it. */
const hookListsOf = (component: string): unknown[] =>
  screen.UNSAFE_root.findAll(({ type }) => typeof type === 'function' && type.name === component).map(
    (tile) => Reflect.get(tile, '_fiber').memoizedState,
  );

async function countRenders(component: string, press: () => Promise<void>) {
  const before = hookListsOf(component);
  await press();
  const rendered = hookListsOf(component).filter((hooks) => !before.includes(hooks));
  return `${rendered.length} of ${before.length} tiles (target 1 at most)`;
}

figure('tiles rendered by a quick add', async () => {
  const { press } = await openScreen('MENU', undefined, { restaurant: true });
  await press('Category Slow Roasts Container');
  return countRenders('MenuProductTile', () => press('Hearth Classic - add to bag'));
});

figure('tiles rendered by a press on a sauce', async () => {
  const visit = { brand: 'ZAQ', restaurant: true } as const;
  const { press } = await openScreen('SINGLE_PRODUCT_DETAILS', { id: 'bone-in-wings-10' }, visit);
  return countRenders('ModifierTile', () => press('modifierProductContainer - Honey Ember'));
});
