import { renderHook } from '@testing-library/react-native';
import { ASAP } from '../domain/constants/fulfillment';
import { useDatesBoundaries } from './useDatesBoundaries';

const [FIRST, LAST] = ['2030-01-01T12:00:00Z', '2030-01-03T12:00:00Z'];

test.each([
  [[ASAP, LAST, '', FIRST], { minimumDate: new Date(FIRST), maximumDate: new Date(LAST) }],
  [[ASAP], {}],
])('the boundaries of %j ignore values that are no times, and stay the same objects', async (times, bounds) => {
  const { result, rerender } = await renderHook(() => useDatesBoundaries(times));
  const first = result.current;
  expect(first).toEqual(bounds);

  await rerender(undefined);
  expect(result.current).toBe(first);
});
