import type { GestureResponderEvent } from 'react-native';

/**
 * Whether a touch began in a list. Fields and buttons take their touches themselves, but a list does so only once it
 * scrolls, and a sheet that had taken the touch by then would keep it from scrolling on iOS.
 */
export function startsOnOwnGesture({ target }: GestureResponderEvent) {
  for (let element: typeof target.parentElement = target; element; element = element.parentElement)
    if (element.tagName === 'RN:ScrollView') return true;
  return false;
}
