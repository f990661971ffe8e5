import type { GestureResponderEvent } from 'react-native';

function scrolls(element: Element) {
  const { overflowX, overflowY } = getComputedStyle(element);
  const isScroller = (overflow: string) => overflow === 'auto' || overflow === 'scroll';
  return (
    (isScroller(overflowY) && element.scrollHeight > element.clientHeight) ||
    (isScroller(overflowX) && element.scrollWidth > element.clientWidth)
  );
}

/** True if the touch began in a field or a scrollable element. The touch must then not drag the bottom sheet. */
export function startsInScrollable({ target, currentTarget }: GestureResponderEvent) {
  const surface: unknown = currentTarget;
  let element: unknown = target;
  while (element instanceof Element && element !== surface) {
    // Check for fields, too. In browsers, a field doesn't take the touch for itself, so the touch would drag the sheet.
    if (element.matches('input, textarea, select') || scrolls(element)) return true;
    element = element.parentElement;
  }
  return false;
}
