import type { ScrollView, View } from 'react-native';

/** Floating buttons may cover the rest of the scroll view. */
const FREE_SHARE = 0.75;

export function scrollIntoView(part: View | null, page: ScrollView | null): void {
  const scroller = page?.getNativeScrollRef();
  // In unit tests, `getBoundingClientRect` is missing.
  const own = part?.getBoundingClientRect?.();
  const window = scroller?.getBoundingClientRect?.();
  if (!scroller || !own || !window) return;

  const above = own.top - window.top;
  if (above >= 0 && above + own.height <= window.height * FREE_SHARE) return;
  page?.scrollTo({ y: scroller.scrollTop + above - window.height / 4, animated: true });
}
