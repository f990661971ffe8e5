import { act, renderHook } from '@testing-library/react-native';
import { StableLinesProvider, useKeepLinesInPlace, useStableTextPresence } from './StableLinesProvider';

afterEach(() => jest.useRealTimers());

test('during presses a text changes at once, but appears and disappears only after them', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(
    ({ text }: { text?: string }) => ({ shown: useStableTextPresence(text), press: useKeepLinesInPlace() }),
    { initialProps: { text: '2 unavailable' }, wrapper: StableLinesProvider },
  );
  function shownAfterPress(text?: string) {
    act(() => result.current.press());
    rerender({ text });
    return result.current.shown;
  }
  const shownLater = () => {
    act(() => jest.advanceTimersByTime(1000));
    return result.current.shown;
  };

  expect(shownAfterPress('1 unavailable')).toBe('1 unavailable');
  expect(shownAfterPress(undefined)).toBe('1 unavailable');
  expect(shownLater()).toBeUndefined();

  expect(shownAfterPress('3 unavailable')).toBeUndefined();
  expect(shownLater()).toBe('3 unavailable');
});
