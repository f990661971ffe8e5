/*
 * Tests the way of a picture from the sheet to the server and back to the default, including the
 * size limit and the lock of the shutter.
 */
import { phone } from '@corvane/platform/testing';
import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';

const UPLOAD = 'POST /customer/account/avatar';
/**
 * The same number of bytes as the limit in `AvatarButton`, so the loop below tests both sides of
 * the boundary.
 */
const LIMIT = 20 * 1024 * 1024;

test('a picture above the size limit is rejected; one at the limit is uploaded and removed', async () => {
  const app = await openScreen('PROFILE', undefined, { brand: 'Nobix', signedIn: true });
  const uri = app.sandbox.catalog.picture('icon', '🍔');
  await app.fill('Enter First Name', 'Kim');

  for (const compressedSize of [LIMIT + 1, LIMIT]) {
    // The original is twice the limit in both rounds, and only the compressed size differs. The
    // second upload succeeds, so the compressed size is the one that counts.
    phone.photos = [{ uri, fileSize: 2 * LIMIT, compressedSize }];
    await app.press('Change Avatar');
    expect(screen.queryByText('Remove Picture')).toBeNull();
    await app.press('Upload from Photo Library');
  }
  expect(app.sandbox.requests(UPLOAD)).toMatchObject([{ status: 200 }]);
  // The cached file is deleted in both rounds, after the rejection and after the upload.
  expect(phone.deletedPhotos).toEqual([uri, uri]);
  // The first name typed earlier was never saved, and the new picture must not reset the form.
  expect(screen.getByPlaceholderText('Enter First Name')).toHaveDisplayValue('Kim');

  await app.press('Change Avatar');
  await app.press('Remove Picture');
  await app.press('Yes');
  const { profileAvatarUrl, defaultProfileAvatarUrl } = app.read(app.select.user.userDetails);
  expect(profileAvatarUrl).toBe(defaultProfileAvatarUrl);
});

test('a double tap on the shutter takes one photo, and after a failure the next press takes it', async () => {
  const app = await openScreen('PROFILE', undefined, { brand: 'Nobix', signedIn: true });
  await app.press('Change Avatar');
  await app.press('Take a New Photo');
  // No photo has been set on the phone yet, so this attempt fails and the screen stays open.
  await app.press('shutter');
  expect(phone.toasts.at(-1)).toMatchObject({ type: 'error' });

  phone.photos = [{ uri: app.sandbox.catalog.picture('icon', '🍔') }];
  const shutter = screen.getByTestId('shutter');
  // No waiting between the two presses, so the second arrives while the first photo is still being
  // taken.
  fireEvent.press(shutter);
  fireEvent.press(shutter);
  await app.idle();
  expect(app.sandbox.requests(UPLOAD)).toHaveLength(1);
  expect(app.currentRoute()?.name).toBe('PROFILE');
});
