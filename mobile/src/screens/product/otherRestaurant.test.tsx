import { act, screen, within } from '@testing-library/react-native';
import { textOf } from '../../../testing/openCheckout';
import { openScreen } from '../../../testing/openScreen';
import { chargedForBag, priceOnButton } from '../../../testing/productPage';

/** It sells some food differently. */
const OTHER = { Mervos: '1046', ZAQ: '2046', Nobix: '3046' };

const textsOnPage = () => screen.getAllByText(/./).map(textOf);

const sizesOnPage = () => {
  const row = screen.queryByTestId('productSizeContainer');
  return row
    ? within(row)
        .getAllByText(/^(?!size$)/i)
        .map(textOf)
    : [];
};

test.each([
  ['Mervos', 'corkscrew-fries-large', 'Corkscrew Fries', ['Small', 'Medium']],
  ['Mervos', 'pitmaster-brisket-meal-medium', 'Pitmaster Brisket Meal', []],
  ['ZAQ', 'sideline-fries-large', 'Sideline Fries', ['Small', 'Regular']],
  ['ZAQ', 'slam-dunk-bundle', 'Slam Dunk Bundle', []],
  ['Nobix', 'potato-pops-large', 'Potato Pops', ['Small', 'Medium']],
  ['Nobix', 'chili-hot-rod-combo-medium', 'Chili Hot Rod Combo', []],
] as const)('%s: where %s isn’t sold, its page still says “%s”, and offers %j', async (brand, id, name, sizes) => {
  const app = await openScreen('MENU', undefined, { brand, restaurant: true });
  await app.open(id.match(/meal|bundle|combo/) ? 'COMBO_PRODUCT_DETAILS' : 'SINGLE_PRODUCT_DETAILS', { id });
  const before = textsOnPage();

  await act(() => app.pickRestaurant(OTHER[brand]));
  await app.idle();
  expect([screen.getAllByTestId('productName').map(textOf), sizesOnPage()]).toEqual([[name], sizes]);
  expect(screen.queryByText(/^0 cal|discount/i)).toBeNull();
  expect(screen.queryByText(/^select a different location$/i) !== null).toBe(sizes.length === 0);

  await act(() => app.pickRestaurant());
  await app.idle();
  expect(textsOnPage()).toEqual(expect.arrayContaining(before));
  if (sizes.length === 0) return;

  await act(() => app.pickRestaurant(OTHER[brand]));
  await app.idle();
  await app.press(sizes[1]);
  const there = priceOnButton();
  await app.press(/^PDP .+ - \$/);
  expect(await chargedForBag(app)).toBe(there);
});
