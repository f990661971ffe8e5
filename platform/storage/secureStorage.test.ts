import { loadAs } from '../../testing/loadAs';
import { phone } from '../testing';

test('an iPhone deletes the entries of a removed installation, and new entries can be read while it is locked', async () => {
  const load = () => ({ ...require('../device/deviceInfo'), ...require('./secureStorage') });
  type Loaded = typeof import('../device/deviceInfo') & typeof import('./secureStorage');
  const restart = () => loadAs<Loaded>('Mervos', load, { PLATFORM_OS: 'ios' });
  phone.files.clear();
  phone.secrets.set('credentials', 'of Alex').set('deviceId', 'old');

  const { deviceInfo, secureStorage } = restart();
  expect(deviceInfo.uniqueId()).not.toBe('old');
  expect(await secureStorage.getItem('credentials')).toBeNull();

  await secureStorage.setItem('credentials', 'of Sam');
  phone.isLocked = true;
  expect(await secureStorage.getItem('credentials')).toBe('of Sam');
  expect(await restart().secureStorage.getItem('credentials')).toBe('of Sam');
});
