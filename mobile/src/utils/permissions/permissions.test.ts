import { phone } from '@corvane/platform/testing';
import { loadAs } from '../../../../testing/loadAs';

const loadOn = (PLATFORM_OS: string) =>
  loadAs<typeof import('./permissions')>('Nobix', () => require('./permissions'), { PLATFORM_OS });

test('an approximate position counts as denied if the exact one is needed, and as blocked after a request', async () => {
  const { checkLocationPermissions, requestLocationPermissions } = loadOn('android');
  phone.isLocationPrecise = false;

  expect(await requestLocationPermissions()).toBe('granted');
  expect(await checkLocationPermissions(true)).toBe('denied');
  expect(await requestLocationPermissions(true)).toBe('blocked');
});

test('location is unavailable while it is switched off on the phone, and the customer isn’t asked', async () => {
  const { checkLocationPermissions, requestLocationPermissions } = loadOn('android');
  phone.isLocationOn = false;
  expect([await checkLocationPermissions(), await requestLocationPermissions()]).toEqual([
    'unavailable',
    'unavailable',
  ]);

  phone.isLocationOn = true;
  expect(await checkLocationPermissions()).toBe('denied');
});

test('the settings dialog resolves with the pressed button, or with the permission after it has closed', async () => {
  const { requestPermissionSettings, requestPermissionSettingsWithResult } = loadOn('android');
  const texts = {
    title: 'Location',
    description: 'Allow it',
    cancelButtonText: 'Not now',
    actionButtonText: 'Settings',
  };

  for (const [button, result] of Object.entries({ 'Not now': 'Cancel', Settings: 'Ok' })) {
    const answer = requestPermissionSettingsWithResult(texts);
    phone.pressAlertButton(button);
    expect(await answer).toBe(result);
  }

  const status = requestPermissionSettings(texts);
  phone.permissions.location = 'granted';
  phone.pressAlertButton('Settings');
  expect(await status).toBe('granted');
});
