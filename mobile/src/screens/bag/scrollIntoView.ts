import type { ScrollView, View } from 'react-native';

/** How much of the scroll view's height counts as visible. Floating buttons may cover the rest. */
const FREE_SHARE = 0.75;

/** Scrolls the page to this part, unless the part is already in view. */
export function scrollIntoView(part: View | null, page: ScrollView | null): void {
  const scroller = page?.getNativeScrollRef();
  // In unit tests, views have no `getBoundingClientRect`. Call it with `?.`, so that tests skip the scrolling instead
  // of failing.
  const own = part?.getBoundingClientRect?.();
  const window = scroller?.getBoundingClientRect?.();
  if (!scroller || !own || !window) return;

  const above = own.top - window.top;
  if (above >= 0 && above + own.height <= window.height * FREE_SHARE) return;
  page?.scrollTo({ y: scroller.scrollTop + above - window.height / 4, animated: true });
}
