/*
 * Renders `BagItemComponents` with a small theme and reads back the name and price cells of its
 * rows through their test IDs. The first test covers the props that hide prices, the second the
 * button that opens a shortened list.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { renderThemed } from '../testing/renderThemed';
import { BagItemComponents } from './BagItemComponents';

/**
 * The formatter puts a `+` only before prices of rows that aren't top level, so the expected texts
 * also show which rows received `topLevelRow`.
 */
const theme = {
  BagItemComponents: { baseProps: { renderExpandButtonText: (count: number) => `${count} more` } },
  BagItemComponentsRow: {
    baseProps: { formatPriceString: (price: string, isTopLevel: boolean) => (isTopLevel ? price : `+${price}`) },
  },
};

/**
 * Three items give four rows, because the size name "Large" gets a row of its own. 1.005 tests the
 * rounding: its binary value lies just below 1.005, so `toFixed(2)` would give 1.00.
 */
const items = [
  { string: 'Fries', price: 2.5, topLevelRow: true, sizeGroupName: 'Large' },
  // At ZAQ, the names of extra sauces begin with a space. The row must not show this space.
  { string: ' Cheese', price: 1.005 },
  { string: 'No salt', price: 0 },
];

/**
 * Takes the first child as it is, so a cell without a price counts as " " and differs from a cell
 * that isn't there.
 */
const cells = (kind: 'name' | 'price') =>
  screen.queryAllByTestId(new RegExp(`-${kind}$`)).map((cell) => cell.children[0]);

test.each([
  [{}, ['$2.50', ' ', '+$1.01', ' ']],
  [{ shouldHideEntryItemPrice: true }, ['$2.50', ' ', '+$1.01', ' ']],
  [{ shouldHideEntryItemPrice: true, isCombo: true }, [' ', '+$1.01', ' ']],
  [{ removePrice: true }, []],
])('with %j the price cells are %j', async (props, prices) => {
  await renderThemed(<BagItemComponents items={items} {...props} />, theme);
  expect(cells('name')).toEqual(['Fries', 'Large', 'Cheese', 'No salt']);
  expect(cells('price')).toEqual(prices);
});

test('a long list opens on request, and is shortened again only after having been short', async () => {
  const list = (count: number) => (
    <BagItemComponents items={items.slice(0, count)} shortenIngredientsList totalItemsToShow={1} />
  );
  await renderThemed(list(2), theme);
  expect(cells('name')).toEqual(['Fries', 'Large']);

  await userEvent.press(screen.getByText('1 more'));
  await screen.rerender(list(3));
  expect(cells('name')).toHaveLength(4);
  expect(screen.queryByRole('button')).toBeNull();

  // A single item fits `totalItemsToShow`, so the button goes. Having been short, the list starts
  // closed when it grows again: 3 items less 1 shown leaves "2 more".
  await screen.rerender(list(1));
  expect(screen.queryByRole('button')).toBeNull();
  await screen.rerender(list(3));
  expect(screen.getByRole('button')).toHaveTextContent('2 more');
});
