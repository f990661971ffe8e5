import { act, screen } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';

const at = (time: string) => `2026-06-10T${time}:00-05:00`;
const addButton = () => screen.getAllByText(/add to bag/i).at(-1);

test.each([
  ['Mervos', 'early-bird-croissant', '09:00', '10:31'],
  ['ZAQ', 'time-out-salad', '12:30', '14:01'],
  ['Nobix', 'sunrise-burrito', '09:00', '11:01'],
] as const)(
  '%s sells a dish only during its hours, even if a link opened the page, but a dish in the bag can always be edited',
  async (brand, id, during, after) => {
    const app = await openScreen('MENU', undefined, {
      brand,
      restaurant: true,
      now: at(during),
      arrange: ({ add }) => add(id),
    });
    await app.open('SINGLE_PRODUCT_DETAILS', { id });
    expect(addButton()).toBeEnabled();

    app.setNow(at(after));
    // The page checks the clock once a minute, and after every action. This action changes nothing else.
    await act(async () => void app.dispatch(app.core.clearChangeLocationError()));
    expect(addButton()).toBeDisabled();

    await app.open('PRODUCT_SINGLE_MODIFY', { id, lineItemId: 101 });
    expect(screen.getAllByText(/update bag/i).at(-1)).toBeEnabled();
  },
);
