import type { GestureResponderEvent } from 'react-native';

/** A touch that begins in a scroll view must scroll it, and not drag the bottom sheet, unless everything fits. */
export function startsInScrollable({ target }: GestureResponderEvent) {
  for (let element: typeof target.parentElement = target; element; element = element.parentElement) {
    // Don't use `scrollHeight`, because it includes `hitSlop`.
    const content = element.tagName === 'RN:ScrollView' ? element.firstElementChild : null;
    if (content && content.clientHeight > element.clientHeight) return true;
  }
  return false;
}
