import type { GestureResponderEvent } from 'react-native';

/** True if the touch began in a scroll view. The touch must then scroll this view, and not drag the bottom sheet. */
export function startsInScrollable({ target }: GestureResponderEvent) {
  for (let element: typeof target.parentElement = target; element; element = element.parentElement)
    if (element.tagName === 'RN:ScrollView') return true;
  return false;
}
