import { phone } from '@corvane/platform/testing';
import { act, renderHook } from '@testing-library/react-native';
import { useAppState } from './useAppState';
import { usePrevious } from './usePrevious';
import { useThrottle } from './useThrottle';

afterEach(() => jest.useRealTimers());

test('a throttled function runs at once, drops calls for a second, and then calls the latest callback', () => {
  jest.useFakeTimers();
  const [first, second] = [jest.fn(), jest.fn()];
  const { result, rerender } = renderHook((callback: (step: number) => void) => useThrottle(callback), {
    initialProps: first,
  });

  result.current(1);
  rerender(second);
  jest.advanceTimersByTime(999);
  result.current(2);
  jest.advanceTimersByTime(1);
  result.current(3);
  jest.runAllTimers();

  expect(first.mock.calls).toEqual([[1]]);
  expect(second.mock.calls).toEqual([[3]]);
});

test('each return to the foreground is told once, for as long as the component is drawn', () => {
  const onForeground = jest.fn();
  const { result, unmount } = renderHook(() => useAppState({ onForeground }));

  act(() => phone.setAppState('background'));
  expect(result.current.appState).toBe('background');
  act(() => phone.setAppState('active'));
  act(() => phone.setAppState('active'));
  unmount();
  phone.setAppState('background');
  phone.setAppState('active');

  expect(onForeground).toHaveBeenCalledTimes(1);
});

test('the previous value is that of the drawing before, also when it has not changed', () => {
  const { result, rerender } = renderHook((value: string) => usePrevious(value), { initialProps: 'a' });
  rerender('b');
  expect(result.current).toBe('a');
  rerender('b');
  expect(result.current).toBe('b');
});
