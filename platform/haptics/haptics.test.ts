import { Platform, Vibration } from 'react-native';

test.each([
  ['android', 'begins with a pause', [0, 100, 200, 300]],
  ['web', 'begins with a vibration', [0, 0, 100, 200, 300]],
] as const)('on %s, where a pattern %s, the phone vibrates for 100 and then for 300 ms', (system, _, expected) => {
  jest.resetModules();
  jest.replaceProperty(Platform, 'OS', system);
  const vibrate = jest.spyOn(Vibration, 'vibrate').mockImplementation();
  const { haptics }: typeof import('./haptics') = require('./haptics');

  haptics.vibrate([0, 100, 200, 300]);

  expect(vibrate).toHaveBeenCalledWith(expected);
});
