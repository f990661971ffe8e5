import { phone } from '@corvane/platform/testing';
import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';

const UPLOAD = 'POST /customer/account/avatar';
const LIMIT = 20 * 1024 * 1024;

test('a picture is refused above the size limit, uploaded at it, and removed again', async () => {
  const app = await openScreen('PROFILE', undefined, { brand: 'Nobix', signedIn: true });
  const uri = app.sandbox.catalog.picture('icon', '🍔');
  await app.fill('Enter First Name', 'Kim');

  for (const fileSize of [LIMIT + 1, LIMIT]) {
    phone.photos = [{ uri, fileSize }];
    await app.press('Change Avatar');
    expect(screen.queryByText('Remove Picture')).toBeNull();
    await app.press('Upload from Photo Library');
  }
  expect(app.sandbox.requests(UPLOAD)).toMatchObject([{ status: 200 }]);
  expect(screen.getByPlaceholderText('Enter First Name')).toHaveDisplayValue('Kim');

  await app.press('Change Avatar');
  await app.press('Remove Picture');
  await app.press('Yes');
  const { profileAvatarUrl, defaultProfileAvatarUrl } = app.read(app.select.user.userDetails);
  expect(profileAvatarUrl).toBe(defaultProfileAvatarUrl);
});

test('the shutter and a gallery cell take a double tap as one, and a page of photos loads once', async () => {
  const app = await openScreen('PROFILE', undefined, { brand: 'Nobix', signedIn: true, keys: { PLATFORM_OS: 'ios' } });
  const uri = app.sandbox.catalog.picture('icon', '🍔');
  async function doubleTap(testID: string) {
    const control = screen.getByTestId(testID);
    fireEvent.press(control);
    fireEvent.press(control);
    await app.idle();
  }

  await app.press('Change Avatar');
  await app.press('Take a New Photo');
  await app.press('shutter');
  expect(phone.toasts.at(-1)).toMatchObject({ type: 'error' });

  phone.photos = Array.from({ length: 150 }, (_, at) => ({ uri, filename: at % 2 ? 'a.HEIC' : 'b.JPG' }));
  await doubleTap('shutter');
  expect(app.sandbox.requests(UPLOAD)).toHaveLength(1);

  await app.press('Change Avatar');
  await app.press('Upload from Photo Library');
  fireEvent(screen.getByTestId('gallery'), 'endReached');
  fireEvent(screen.getByTestId('gallery'), 'endReached');
  await app.idle();
  expect(screen.getByTestId('gallery').props.data).toHaveLength(75);

  await doubleTap('galleryImage-2');
  expect(app.sandbox.requests(UPLOAD)).toHaveLength(2);
  expect(app.currentRoute()?.name).toBe('PROFILE');
});
