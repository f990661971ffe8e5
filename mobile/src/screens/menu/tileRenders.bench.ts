import { printMeasurement } from '../../../../bench/bench';
import { countRenders } from '../../../testing/countRenders';
import { openScreen } from '../../../testing/openScreen';

printMeasurement('tiles rendered by a quick add', async () => {
  const { press } = await openScreen('MENU', undefined, { restaurant: true });
  await press('Category Slow Roasts Container');
  return countRenders('MenuProductTile', () => press('Hearth Classic - add to bag'));
});

printMeasurement('tiles rendered by a press on a sauce', async () => {
  const visit = { brand: 'ZAQ', restaurant: true } as const;
  const { press } = await openScreen('SINGLE_PRODUCT_DETAILS', { id: 'bone-in-wings-10' }, visit);
  return countRenders('ModifierTile', () => press('modifierProductContainer - Honey Ember'));
});
