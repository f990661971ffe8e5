import type { GestureResponderEvent } from 'react-native';

/** A touch that begins in a scroll view must scroll it, and not drag the bottom sheet. */
export function startsInScrollable({ target }: GestureResponderEvent) {
  for (let element: typeof target.parentElement = target; element; element = element.parentElement)
    if (element.tagName === 'RN:ScrollView') return true;
  return false;
}
