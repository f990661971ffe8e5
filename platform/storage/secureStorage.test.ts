import { loadAs } from '../../testing/loadAs';
import { phone } from '../testing';

afterEach(() => jest.restoreAllMocks());

function restart() {
  const load = () => ({ ...require('../device/deviceInfo'), ...require('./secureStorage') });
  type Loaded = typeof import('../device/deviceInfo') & typeof import('./secureStorage');
  return loadAs<Loaded>('Mervos', load, { PLATFORM_OS: 'ios' });
}

/** The first start of this version on an iPhone whose keychain holds Alex's credentials. */
function start() {
  phone.files.clear();
  phone.secrets.set('credentials', 'of Alex').set('deviceId', 'old');
  return restart();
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

describe('an update of the app', () => {
  test('keeps its customer signed in, from then on also while the iPhone is locked', async () => {
    const { secureStorage } = start();
    phone.isLocked = true;
    await expect(secureStorage.getItem('credentials')).rejects.toThrow();

    phone.isLocked = false;
    expect(await secureStorage.getItem('credentials')).toBe('of Alex');
    phone.isLocked = true;
    expect(await secureStorage.getItem('credentials')).toBe('of Alex');
  });

  test.each(['set', 'delete'] as const)('keeps them signed in if the app ends before "%s"', async (step) => {
    const { secureStorage } = start();
    jest.spyOn(phone.secrets, step).mockImplementationOnce(() => {
      throw new Error('The app has ended');
    });
    await expect(secureStorage.getItem('credentials')).rejects.toThrow('ended');

    expect(await restart().secureStorage.getItem('credentials')).toBe('of Alex');
    expect([...phone.secrets.values()].filter((text) => text === 'of Alex')).toHaveLength(1);
  });

  test('keeps whoever has signed in since under an earlier release that was taken back', async () => {
    await start().secureStorage.getItem('credentials');
    phone.secrets.set('credentials', 'of Sam');
    expect(await restart().secureStorage.getItem('credentials')).toBe('of Sam');
  });

  test('brings back nothing that has been replaced or removed', async () => {
    const { secureStorage } = start();
    phone.isLocked = true;
    await secureStorage.setItem('credentials', 'of Sam');
    phone.isLocked = false;
    expect(await restart().secureStorage.getItem('credentials')).toBe('of Sam');

    const next = start().secureStorage;
    await Promise.all([next.getItem('credentials'), next.removeItem('credentials')]);
    expect(await restart().secureStorage.getItem('credentials')).toBeNull();
  });
});
