import { screen } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';

test('the menu shows the dishes of the chosen category, and says which are sold out', async () => {
  const { press } = await openScreen('MENU', undefined, {
    restaurant: true,
    before: (sandbox) => sandbox.catalog.setUnavailable('corkscrew-fries-medium'),
  });

  await press('Fries & Sides');

  expect(screen.getByRole('heading', { name: 'Fries & Sides' })).toBeOnTheScreen();
  expect(screen.getByText(/unavailable/i)).toBeOnTheScreen();
});
