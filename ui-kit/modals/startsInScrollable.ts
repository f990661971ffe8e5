import type { GestureResponderEvent } from 'react-native';

/**
 * True if the touch began in a list. On iPhones, a list claims a touch only after it has begun to scroll. If the sheet
 * claimed the touch before, the list couldn't scroll. Fields and buttons claim their touches at once.
 */
export function startsInScrollable({ target }: GestureResponderEvent) {
  for (let element: typeof target.parentElement = target; element; element = element.parentElement)
    if (element.tagName === 'RN:ScrollView') return true;
  return false;
}
