import type { GestureResponderEvent } from 'react-native';

function scrolls(element: Element) {
  const { overflowX, overflowY } = getComputedStyle(element);
  const isScroller = (overflow: string) => overflow === 'auto' || overflow === 'scroll';
  return (
    (isScroller(overflowY) && element.scrollHeight > element.clientHeight) ||
    (isScroller(overflowX) && element.scrollWidth > element.clientWidth)
  );
}

/** A touch that begins in a field or a scrollable element must not drag the bottom sheet. */
export function startsInScrollable({ target, currentTarget }: GestureResponderEvent) {
  const surface: unknown = currentTarget;
  let element: unknown = target;
  while (element instanceof Element && element !== surface) {
    // Check for fields, because browsers also pass a touch in a field on to the sheet.
    if (element.matches('input, textarea, select') || scrolls(element)) return true;
    element = element.parentElement;
  }
  return false;
}
