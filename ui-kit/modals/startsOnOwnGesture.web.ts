import type { GestureResponderEvent } from 'react-native';

function scrolls(element: Element) {
  const { overflowX, overflowY } = getComputedStyle(element);
  const isScroller = (overflow: string) => overflow === 'auto' || overflow === 'scroll';
  return (
    (isScroller(overflowY) && element.scrollHeight > element.clientHeight) ||
    (isScroller(overflowX) && element.scrollWidth > element.clientWidth)
  );
}

/** A browser's fields and lists claim no touch: scrolling back to a list's top would count as a closing swipe. */
export function startsOnOwnGesture({ target, currentTarget }: GestureResponderEvent) {
  const surface: unknown = currentTarget;
  let element: unknown = target;
  while (element instanceof Element && element !== surface) {
    if (element.matches('input, textarea, select') || scrolls(element)) return true;
    element = element.parentElement;
  }
  return false;
}
