import { createClock } from './clock';

test('the clock stands still once it is set, and goes on from there when told to', () => {
  jest.useFakeTimers({ now: 0 });
  const clock = createClock();
  clock.set(5000);
  jest.advanceTimersByTime(10);
  expect(clock.now()).toBe(5000);

  clock.run();
  jest.advanceTimersByTime(10);
  expect(clock.now()).toBe(5010);
});
