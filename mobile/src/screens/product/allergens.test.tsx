import { screen } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';

const withItsLines = { normalizer: (text: string) => text };
const SAUCED = {
  Mervos: {
    dish: 'hearth-classic',
    name: 'Hearth Classic',
    presses: ['PDP Modify Button', 'Garlic Mayo-modifierProductContainer', 'Save'],
    toReview: ['PDP Make It A Meal'],
    allergens: 'Contains: Sesame, Wheat\nGarlic Mayo: Contains: Egg\nSesame Bun: Contains: Sesame, Wheat',
  },
  Nobix: {
    dish: 'bacon-roadster',
    name: 'Bacon Roadster',
    presses: ['container - Mayo', 'container - Onions'],
    toReview: ['Combo It', /Next/, 'container - Onion Hoops', /Next/, 'container - Zero Cola', /Next/],
    allergens:
      'Contains: Milk, Sesame, Wheat\nCheese: Contains: Milk\nMayo: Contains: Egg\nToasted Bun: Contains: Sesame, Wheat',
  },
};

test.each(['Mervos', 'Nobix'] as const)('%s lists the allergens of an added sauce, even in a combo', async (brand) => {
  const { dish, name, presses, toReview, allergens } = SAUCED[brand];
  const app = await openScreen('MENU', undefined, { brand, restaurant: true });
  await app.open('SINGLE_PRODUCT_DETAILS', { id: dish });
  for (const control of [...presses, 'View Nutrition Information']) await app.press(control);
  expect(screen.getByText(/^Contains/)).toHaveTextContent(allergens, withItsLines);

  for (const control of [...toReview, 'View Nutrition Information']) await app.press(control);
  await app.press(name);
  expect(screen.getByText(/^Contains/)).toHaveTextContent(allergens, withItsLines);
});

test('the allergens of a default choice are listed', async () => {
  const app = await openScreen(
    'REDEEM_DEAL',
    { id: 'percent-off' },
    { brand: 'ZAQ', restaurant: true, signedIn: true },
  );
  for (const control of ['Pickle Chips', 'View Nutrition Information']) await app.press(control);
  expect(screen.getByText(/^Contains/)).toHaveTextContent(
    'Contains: Milk, Wheat\nRanch: Contains: Egg, Milk',
    withItsLines,
  );
});
