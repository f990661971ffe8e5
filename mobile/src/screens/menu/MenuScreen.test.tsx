import { screen } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';

test('the menu shows the dishes of the chosen category, and says which are sold out', async () => {
  const { press } = await openScreen('MENU', undefined, {
    restaurant: true,
    before({ catalog }) {
      // While one size is left, the list shows that one.
      for (const size of ['small', 'medium', 'large']) catalog.setUnavailable(`corkscrew-fries-${size}`);
    },
  });

  await press('Fries & Sides');

  expect(screen.getByRole('heading', { name: 'Fries & Sides' })).toBeOnTheScreen();
  expect(screen.getByText(/unavailable/i)).toBeOnTheScreen();
});
