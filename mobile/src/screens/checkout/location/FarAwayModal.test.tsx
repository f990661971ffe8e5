/*
 * Opens the far-away sheet through the app's navigation, presses each of its two buttons in turn,
 * and checks the callbacks, the routes and the logged event.
 */
import { screen } from '@testing-library/react-native';
import { eventsNamed } from '../../../../testing/checkout';
import { openScreen } from '../../../../testing/openScreen';

test('the far-away sheet names the distance, and only "Keep" goes on to checkout', async () => {
  const handleCheckout = jest.fn();
  const goToLocationScreen = jest.fn();
  const params = {
    store: { storeId: '1', contactDetails: { addressLine1: '1 Main St', latitude: 41.9, longitude: -87.6 } },
    userLatestCoordinates: { latitude: 41.9342, longitude: -87.6 },
    handleCheckout,
    goToLocationScreen,
  };
  const { press, open, rootRoutes } = await openScreen('FAR_AWAY_MODAL', params);
  // The longitudes are equal, so only latitude counts: 0.0342 degrees at about 69 miles each is
  // 2.36, shown as 2.4.
  expect(screen.getByText('2.4 mi away')).toBeOnTheScreen();

  await press('Change');
  expect([handleCheckout.mock.calls.length, goToLocationScreen.mock.calls.length]).toEqual([0, 1]);

  // "Change" has closed the sheet, so it must be opened again. The mocks keep their counts.
  await open('FAR_AWAY_MODAL', params);
  await press('Keep');
  expect(handleCheckout).toHaveBeenCalledTimes(1);
  expect(rootRoutes()).not.toContain('FAR_AWAY_MODAL');
  expect(eventsNamed('modal')).toContainEqual(expect.objectContaining({ modal_name: 'Far Away', link_text: 'Keep' }));
});
