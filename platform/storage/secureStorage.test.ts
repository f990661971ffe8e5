import { loadAs } from '../../testing/loadAs';
import { phone } from '../testing';

/** The first start of this version on an iPhone whose keychain holds Alex's credentials. */
function start() {
  phone.files.clear();
  phone.secrets.set('credentials', 'of Alex').set('deviceId', 'old');
  const load = () => ({ ...require('../device/deviceInfo'), ...require('./secureStorage') });
  type Loaded = typeof import('../device/deviceInfo') & typeof import('./secureStorage');
  return loadAs<Loaded>('Mervos', load, { PLATFORM_OS: 'ios' });
}

test('a new installation finds nothing of an earlier one in the keychain', async () => {
  phone.keyValues.clear();
  const { deviceInfo, secureStorage } = start();

  expect(deviceInfo.uniqueId()).not.toBe('old');
  phone.keyValues.set('consent', '{}');
  expect(await secureStorage.getItem('credentials')).toBeNull();

  await secureStorage.setItem('credentials', 'of Sam');
  expect(await secureStorage.getItem('credentials')).toBe('of Sam');
});

test('an update of the app keeps its customer signed in', async () => {
  expect(await start().secureStorage.getItem('credentials')).toBe('of Alex');
});
