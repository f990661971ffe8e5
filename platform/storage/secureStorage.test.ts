import { deviceInfo } from '../device/deviceInfo';
import { phone } from '../testing';
import { secureStorage } from './secureStorage';

test('a new installation finds nothing of an earlier one in the keychain', async () => {
  phone.files.clear();
  phone.secrets.set('credentials', 'of Alex').set('deviceId', 'old');

  expect(await secureStorage.getItem('credentials')).toBeNull();
  expect(deviceInfo.uniqueId()).not.toBe('old');

  await secureStorage.setItem('credentials', 'of Sam');
  expect(await secureStorage.getItem('credentials')).toBe('of Sam');
});
