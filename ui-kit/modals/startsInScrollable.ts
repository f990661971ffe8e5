import type { GestureResponderEvent } from 'react-native';

/**
 * True if the touch began in a scroll view. The sheet must not become the touch's responder then: on iPhones, a scroll
 * view becomes the responder only once it scrolls, so the sheet would be dragged instead. Fields and buttons need no
 * check, because they become the responder at once.
 */
export function startsInScrollable({ target }: GestureResponderEvent) {
  for (let element: typeof target.parentElement = target; element; element = element.parentElement)
    if (element.tagName === 'RN:ScrollView') return true;
  return false;
}
