import { timedMemoize } from './timedMemoize';

afterEach(() => jest.useRealTimers());

// The clock starts 100 ms before noon, so advancing it by 200 ms reaches the next minute. The
// third computation shows that "a" was dropped, although it was far less than a minute old.
test("a result is kept by key until the clock's minute changes", () => {
  jest.useFakeTimers({ now: new Date('2026-06-10T11:59:59.900Z') });
  let calls = 0;
  const count = timedMemoize(
    (_key: string) => ++calls,
    (key) => key,
  );

  expect([count('a'), count('a'), count('b')]).toEqual([1, 1, 2]);
  jest.advanceTimersByTime(200);
  expect(count('a')).toBe(3);
});
