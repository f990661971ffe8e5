import { act, renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useBackToTop } from './useBackToTop';

/** Scrolls a list that ends at 1000 through these places, and says whether the button shows at the last one. */
function showsAfter(places: number[]) {
  const { result } = renderHook(() => useBackToTop({ maxScrollOffset: 140 }));
  for (const y of places) {
    const nativeEvent = { contentOffset: { y }, contentSize: { height: 1600 }, layoutMeasurement: { height: 600 } };
    act(() => result.current.onScroll({ nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>));
  }
  return result.current.isShowToTopButton;
}

test.each([
  ['on the way down', [300, 800], false],
  ['after a small step up', [800, 700], false],
  ['on the way up', [800, 700, 600], true],
  ['once it goes down again', [800, 400, 450], false],
  ['near the top', [800, 400, 140], false],
  ['when an iPhone’s list bounces back from its end', [1000, 1200, 1000], false],
])('the back-to-top button shows only when the customer scrolls up: %s', (_, places, isShown) => {
  expect(showsAfter(places)).toBe(isShown);
});
