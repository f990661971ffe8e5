/*
 * Opens pages after names were removed from the sandbox's data, and checks that neither texts nor
 * labels show `undefined` or `NaN`. Each test first finds an element that belongs to the nameless
 * thing, because a page that left it out would pass the check for nothing.
 */
import { phone } from '@corvane/platform/testing';
import { screen } from '@testing-library/react-native';
import { openScreen } from '../../testing/openScreen';

function expectNothingBroken() {
  const broken = /undefined|NaN/;
  // Comparing the texts themselves, not their number, makes a failure print what the customer
  // would read.
  expect(screen.queryAllByText(broken).map(({ children }) => children)).toEqual([]);
  expect(screen.queryAllByLabelText(broken).map(({ props }) => props.testID)).toEqual([]);
}

test('a restaurant without a name leaves no gap on its card', async () => {
  phone.permissions.location = 'granted';
  await openScreen(
    'LOCATIONS',
    {},
    {
      restaurant: true,
      before: ({ catalog }) => catalog.changeStore('1001', { displayName: undefined }),
    },
  );

  expect(screen.getByTestId('storeInfo - 1001')).toBeOnTheScreen();
  expectNothingBroken();
});

test("a combo's item and an offer without names leave no gap on the page or in the bag", async () => {
  const { open } = await openScreen(
    'COMBO_PRODUCT_DETAILS',
    { id: 'hearth-classic-meal-medium' },
    {
      signedIn: true,
      restaurant: true,
      before({ catalog, offers }) {
        catalog.changeProduct('corkscrew-fries-medium', { displayName: undefined });
        offers.set('MERVOS', 'alex@example.com', ['set-price']);
        offers.change('MERVOS', 'alex@example.com', 'set-price', { name: undefined });
      },
      arrange: ({ add }) => add('hearth-classic'),
    },
  );
  expect(screen.getByTestId('replace - Side')).toBeOnTheScreen();
  expectNothingBroken();

  await open('BAG_SCREEN', undefined);
  // The button shows that the offer is in the bag although it has no name.
  expect(screen.getByText('Apply Deal')).toBeOnTheScreen();
  expectNothingBroken();
});
