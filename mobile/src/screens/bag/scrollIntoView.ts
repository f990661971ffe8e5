import type { ScrollView, View } from 'react-native';

/** Buttons may float over the rest of the page. */
const FREE_SHARE = 0.75;

/** Scrolls a page to one of its parts, unless that can be seen already. */
export function scrollIntoView(part: View | null, page: ScrollView | null): void {
  const scroller = page?.getNativeScrollRef();
  // The test phone's views have no place on a screen.
  const own = part?.getBoundingClientRect?.();
  const window = scroller?.getBoundingClientRect?.();
  if (!scroller || !own || !window) return;

  const above = own.top - window.top;
  if (above >= 0 && above + own.height <= window.height * FREE_SHARE) return;
  page?.scrollTo({ y: scroller.scrollTop + above - window.height / 4, animated: true });
}
