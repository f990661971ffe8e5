import { TurboModuleRegistry } from 'react-native';
import { clearWebData } from './clearWebData.ios';

test('an iPhone forgets the cookies of requests', async () => {
  const clearCookies = jest.fn((onDone: (hadCookies: boolean) => void) => onDone(true));
  const networking = { getConstants: () => ({}), clearCookies };
  jest.spyOn(TurboModuleRegistry, 'getEnforcing').mockReturnValue(networking);
  await clearWebData();
  expect(clearCookies).toHaveBeenCalledTimes(1);
});
